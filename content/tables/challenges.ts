import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/position/rows'
import { defineTable, text } from '../table'

const Kind = { Layout: 102, Job: 103, Camp: 104, Fallen: 200, Health: 201 } as const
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
  ],
  { tip: 'text' },
)
