/*
 * Builds the daily dungeons and ten stages for each. The player level that opens a stage sets the
 * level of its enemies, and rewards grow with the stage number.
 */
import { TplType } from '#game/base/tpl/TplType'
import { dungeons } from '../dungeons'
import { crowd, lineUp, memberOf, powerOfTeam } from '../enemies'
import { gain, round } from '../goods'
import { level, opens } from '../opening'
import { enemiesFor } from '../pace'
import { defineTable, text } from '../table'

opens(5400, '日常副本', level(8), 'hot-meal_orange', 900)

/**
 * Must match the length of levels, and each dungeon needs a room name for every two stages.
 */
const STAGES = 10
/** What it takes to get to each stage, in levels above the dungeon's own. */
const levels = [0, 2, 4, 8, 12, 18, 26, 36, 50, 70]

defineTable(
  TplType.DailyCopyFun,
  dungeons.map(({ name, openLv, picture }, index) => ({
    id: index + 1,
    name: text(name),
    isOpen: 1,
    openLv,
    icon: picture,
  })),
  { name: 'text' },
)

defineTable(
  TplType.DailyCopy,
  dungeons.flatMap(({ openLv: from, place, keeper, pests, rooms, prize }, index) =>
    Array.from({ length: STAGES }, (_, at) => {
      const [layer, openLv] = [at + 1, from + levels[at]!]
      const level = enemiesFor(openLv)
      const team = crowd(pests, 2 + Math.ceil(layer / 2.5), level, at)
      // Taken before the keeper steps in, so the required power is 40% of the pests' team; the
      // first stage asks for none.
      const openPower = at ? round(powerOfTeam(team) * 0.4) : 0
      const last = layer % 2 === 0
      // The second stage of a room is the keeper's.
      if (last) team[0] = { member: memberOf(keeper), level: level + 1 }
      // Stage 8 of the second dungeon has id 208, lies in the fourth room with difficulty 4, and
      // faces a team of 2 + ceil(8 / 2.5) = 6.
      return {
        id: (index + 1) * 100 + layer,
        type: index + 1,
        layer,
        name: text(`${rooms[Math.floor(at / 2)]}·${last ? '里间' : '外间'}`),
        difficulty: Math.floor(at / 2) + 1,
        fiestReward: `${gain({ shards: 10 + 5 * layer })}#${prize(layer * 1.5)}`,
        sweepingReward: prize(layer),
        cost: gain({ shards: 30 }),
        openLv,
        openPower,
        bg: place,
        monst: lineUp(team),
        nodeName: text(last ? memberOf(keeper).title : '一群捣蛋的'),
      }
    }),
  ),
  {
    type: TplType.DailyCopyFun,
    name: 'text',
    nodeName: 'text',
    fiestReward: 'items',
    sweepingReward: 'items',
    cost: 'items',
  },
)
