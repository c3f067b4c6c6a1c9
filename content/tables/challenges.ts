/*
 * Defines the ten wishes as literal rows of one table. Each row states a rule in type, param,
 * target and detection, and the tip says the same in words, so a changed number needs a changed
 * tip.
 */
import { ChallengeKind as Kind } from '#game/base/rules/challenge'
import { TplType } from '#game/base/tpl/TplType'
import { defineTable, text } from '../table'

/**
 * How a count is held against target: two or more of camp 2 is target 2 with AT_LEAST, nobody
 * fallen is target 0 with EXACTLY.
 */
const [EXACTLY, AT_MOST, AT_LEAST] = [0, 1, 2]

/** What guests wish for beside a victory. */
defineTable(
  TplType.MissionChallenge,
  [
    { id: 1, type: Kind.Camp, param: 2, target: 2, detection: AT_LEAST, tip: text('客人想吃辣：至少上阵2名火系食灵') },
    { id: 2, type: Kind.Job, param: 4, target: 1, detection: AT_MOST, tip: text('过道太窄：最多上阵1名坦克') },
    { id: 3, type: Kind.Layout, param: 2, tip: text('摆成“流水席”') },
    { id: 4, type: Kind.Fallen, target: 0, detection: EXACTLY, tip: text('没有食灵倒下') },
    { id: 5, type: Kind.Health, target: 50, detection: AT_LEAST, tip: text('剩余生命不低于50%') },
    { id: 6, type: Kind.Camp, param: 1, target: 1, detection: AT_LEAST, tip: text('想喝口汤：至少上阵1名水系食灵') },
    { id: 7, type: Kind.Job, param: 2, target: 1, detection: AT_LEAST, tip: text('人多菜少：至少上阵1名法师') },
    { id: 8, type: Kind.Camp, param: 3, target: 1, detection: AT_LEAST, tip: text('来点青菜：至少上阵1名木系食灵') },
    { id: 9, type: Kind.Job, param: 4, target: 1, detection: AT_LEAST, tip: text('锅太烫：至少上阵1名坦克') },
    { id: 10, type: Kind.Camp, param: 4, target: 1, detection: AT_LEAST, tip: text('没主食不行：至少上阵1名土系食灵') },
  ],
  { tip: 'text' },
)
