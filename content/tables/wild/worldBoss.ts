/*
 * Sets up the weekly boss fight: its opening entry and rule text, then the bosses, the chests by
 * damage, the boosts and the prizes by rank. The calls register their rows while the module loads,
 * so nothing is exported. The bosses and the damage chests are tied together by the `group: 1`
 * that both tables carry.
 */
import { TplType } from '#game/base/tpl/TplType'
import { crowd, lineUp } from '../../enemies'
import { attrs, gain, prop } from '../../goods'
import type { PlaceName } from '../../looks'
import { level, opens } from '../../opening'
import { defineTable, text } from '../../table'
import { byPlace } from '../sports/point'

opens(3000, '世界首领', level(26), 'fanged-skull_purple', 1803)

text(
  '每周一换一位首领，它的肚子没有底：打满15回合，看谁伤得最重。<br/>每天有两场免费，打完了敲开饭锣。伤害越高，宝箱越多。<br/>鼓舞能让食灵更有力气，管到这位首领离开。一周结束，按最高伤害的名次发奖励。',
  300011,
)

/** They come for a week each, by turns. */
const bosses: [name: string, protoId: number, place: PlaceName][] = [
  ['油烟大王', 90500, 'ember'],
  ['饕餮老祖', 90600, 'night'],
  ['过期将军', 90300, 'dough'],
]
/** No team can use up its health. */
const LIFE = 99_990_000

// Ids count up from 1 in the order of `bosses`, so moving a row there gives a boss another id.
defineTable(
  TplType.WorldBossID,
  bosses.map(([name, protoId, map], index) => ({
    id: index + 1,
    name: text(name),
    map,
    proId: protoId,
    enemy: lineUp(crowd([protoId], 1, 45)),
    att: attrs({ 17: LIFE }),
    group: 1,
    ticket: prop.dinnerGong(1),
  })),
  { name: 'text', ticket: 'items', att: 'attrs' },
)

// Thresholds must rise from row to row: 100,000 damage has passed the third (80,000) but not the
// fourth (150,000). The casts are there because TypeScript infers mixed arrays here, not pairs.
defineTable(
  TplType.WorldBossReward,
  [
    [1, gain({ gold: 5000 })],
    [30_000, gain({ gold: 8000, shards: 20 })],
    [80_000, gain({ gold: 12000, shards: 30 }, prop.flame(10))],
    [150_000, gain({ gold: 18000, shards: 40 }, prop.flame(15))],
    [300_000, gain({ gold: 25000, shards: 50 }, prop.flame(20), prop.invitation(1))],
    [600_000, gain({ gold: 35000, shards: 60 }, prop.flame(30), prop.invitation(1))],
    [1_200_000, gain({ gold: 50000, shards: 80 }, prop.flame(40), prop.invitation(2))],
    [2_500_000, gain({ gold: 80000, shards: 100 }, prop.flame(60), prop.grandInvitation(1))],
  ].map(([damage, reward], index) => ({
    id: index + 1,
    group: 1,
    damage: damage as number,
    reward: reward as string,
  })),
  { reward: 'items' },
)

// Price and strength both grow with `times`: row 3 costs 60 shards and holds 3000 of attribute 16.
defineTable(
  TplType.WorldBossBuff,
  [1, 2, 3, 4, 5].map(times => ({ id: times, cost: gain({ shards: 20 * times }), att: attrs({ 16: 1000 * times }) })),
  { cost: 'items', att: 'attrs' },
)

defineTable(
  TplType.TopReward,
  byPlace([
    [1, gain({ shards: 600 }, prop.grandInvitation(5))],
    [3, gain({ shards: 450 }, prop.grandInvitation(3))],
    [10, gain({ shards: 300 }, prop.grandInvitation(2))],
    [30, gain({ shards: 200 }, prop.grandInvitation(1))],
    [null, gain({ shards: 100 }, prop.invitation(2))],
  ]),
  { reward: 'items' },
)
