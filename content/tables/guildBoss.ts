/*
 * Turns the list of guild bosses into table rows, in the order in which they are met. Each row
 * joins a line-up of one enemy at the given level with its health, place and rewards.
 */
import { TplType } from '#game/base/tpl/TplType'
import { lineUp, memberOf } from '../enemies'
import { gain, prop } from '../goods'
import type { PlaceName } from '../looks'
import { defineTable, text } from '../table'

/** Who comes to dinner uninvited: the next one after the one before was sent home. */
const bosses: [protoId: number, level: number, health: number, place: PlaceName, name: string][] = [
  [90400, 15, 54000, 'larder', '冰箱第三层的剩饭王'],
  [90100, 25, 160000, 'ember', '三代单传的焦锅底'],
  [90200, 35, 400000, 'dough', '发霉面包的姑奶奶'],
  [90300, 45, 700000, 'jar', '不认日期的罐头司令'],
  [90500, 55, 1000000, 'night', '没人敢开的油烟机'],
  [90400, 65, 1300000, 'icelake', '冻了十年的剩饭王'],
  [90100, 75, 1700000, 'chili', '烧穿灶台的焦锅底'],
  [90200, 85, 2100000, 'kelp', '长出小花园的面包'],
  [90300, 95, 2600000, 'soy', '鼓起来的罐头司令'],
  [90500, 105, 3200000, 'arena', '吞过三个厨师的油烟机'],
]

// Ids come from the position, because the same `protoId` appears twice in the list. Rewards grow
// with it too: the first boss gives 200 honour, 20000 gold and 20 flames, the tenth 560, 200000
// and 65. The two skill books stay the same.
defineTable(
  TplType.GuildBoss,
  bosses.map(([protoId, level, maxHp, bg, name], index) => ({
    id: index + 1,
    bg,
    bossName: text(name),
    protoId,
    maxHp,
    monst: lineUp([{ member: memberOf(protoId), level }]),
    rwd: gain(
      { guildHonour: 200 + 40 * index, gold: 20000 * (index + 1) },
      prop.flame(20 + 5 * index),
      prop.skillBook(2),
    ),
  })),
  { bossName: 'text', rwd: 'items' },
)
