import { TplType } from '#game/base/tpl/TplType'
import { attrs, gain, prop, round } from '../goods'
import { pictureNames } from '../looks'
import { isHaloMove, leaderMoves, ownMove } from '../moves/leader'
import { tellMove } from '../moves/tell'
import { defineTable, text } from '../table'
import { buffIds, dishShow } from './skills'

const topLevel = 200

/** A new player rises with every other stage; from level 20 on each level takes more patience, up to a steady climb. */
const expOf = (level: number) =>
  Math.min(60 * level ** 1.75 + 40, Math.max(50 + 30 * level, 650 * 1.29 ** (level - 20)))

/** What each leader level brings, and what it costs to get past it. */
defineTable(
  TplType.MasterUpGrade,
  Array.from({ length: topLevel }, (_, index) => {
    const level = index + 1
    return {
      id: level,
      // Nobody begins as a weakling: the first level counts for many.
      upAttr: attrs(
        level > 1 ? { 1: 6 + level * 0.4, 2: 60 + level * 4, 3: 2 + level * 0.1 } : { 1: 90, 2: 900, 3: 30 },
      ),
      exp: level < topLevel ? round(expOf(level)) : -1,
      upRwd: gain({ shards: level % 10 ? 10 : 100 }),
    }
  }),
  { upAttr: 'attrs', upRwd: 'items' },
)

/** A career in the kitchen: [title, level cap]. */
const careers: [string, number][] = [
  ['洗碗工', 20],
  ['切配学徒', 35],
  ['二灶', 50],
  ['掌勺', 70],
  ['主厨', 95],
  ['一代宗师', 130],
  ['食神', topLevel],
]
defineTable(
  TplType.MasterGrade,
  careers.map(([name, nextLV], index) => ({
    id: index + 1,
    name: text(name),
    nextLV,
    needLv: index ? careers[index - 1]![1] : 1,
    upAttr: index ? attrs({ 1: 50 * index, 2: 500 * index, 16: 200, 17: 200 }) : null,
    cost: index ? prop.flame(50 * index) : null,
    reward: index ? gain({ shards: 200 * index }, prop.grandInvitation(2 * index)) : null,
  })),
  { name: 'text', upAttr: 'attrs', cost: 'items', reward: 'items' },
)

const skinLine = (id: number, model: number, gender: number, name: string, first: boolean) => ({
  id,
  name: text(name),
  gender,
  default: first ? 1 : 0,
  model: pictureNames(model).model,
  bbd: pictureNames(model).bbd,
  bbx: pictureNames(model).bbx,
  modelPos: '0:0',
  shadePos: '0:0',
  attr: first ? null : '1:100#2:1000',
})

defineTable(
  TplType.skin,
  [
    skinLine(1001, 70100, 0, '开张围裙', true),
    skinLine(1002, 70200, 1, '开张围裙', true),
    skinLine(1003, 70300, 0, '夜市霓虹', false),
    skinLine(1004, 70400, 1, '夜市霓虹', false),
  ],
  { name: 'text', attr: 'attrs' },
)

/** All that leaders do in fights. */
defineTable(
  TplType.Skill,
  leaderMoves.map(move => ({
    id: move.id,
    protoId: move.id,
    level: 1,
    name: text(move.name),
    icon: move.icon,
    desc: text(tellMove(move)),
    type: move.cd ? 1 : 2,
    srcType: isHaloMove(move) ? 101 : 100,
    cd: move.cd ?? null,
    unlockRound: move.from ?? null,
    showBuff: buffIds(move),
    // From a distance, and without waiting for a hand in the game.
    ...dishShow(move.deed!, 2, 4, move === ownMove || move.deed!.fixed ? 'gold' : 'orange'),
    jnbb: 2,
  })),
)
defineTable(
  TplType.SkillProtoLevel,
  leaderMoves.map(({ id }) => ({ id, level1: id })),
)
