import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../cast'
import { attrs, gain } from '../goods'
import { heroTid, topStar } from '../stars'
import { defineTable, text } from '../table'

/** Every spirit that can be met, with a little thank-you for the first time. */
defineTable(
  TplType.Tujian,
  heroes.map(member => ({
    id: member.protoId,
    type: member.bornStar - 1,
    cardId: heroTid(member, member.bornStar),
    infoId: heroTid(member, topStar(member)),
    offset: '0:0',
    fullImg: String(member.protoId),
    reward: gain({ shards: 10 * (member.bornStar - 2) }),
    desc: text(member.personality),
  })),
  { cardId: TplType.Hero, infoId: TplType.Hero, reward: 'items', desc: 'text' },
)

/** Who has a story together; each that the player brings in makes everybody a little stronger. */
const bonds: [name: string, members: number[], bonus: Record<number, number>][] = [
  ['天亮就开摊', [40070, 50200, 40200], { 1: 6, 2: 60 }],
  ['消夏三人组', [10100, 30500, 60400], { 2: 90 }],
  ['夜市最后一盏灯', [20300, 60100, 20500], { 1: 10 }],
  ['江湖救急', [40400, 20100, 40300], { 2: 60, 3: 3 }],
  ['睡不着的理由', [60200, 10400, 50400], { 1: 8, 3: 2 }],
  ['团圆饭的主桌', [50100, 60500, 40400, 50500], { 1: 8, 2: 80 }],
]

defineTable(
  TplType.TujianYoke,
  bonds.map(([name, members, bonus], index) => ({
    id: index + 1,
    sort: index + 1,
    name: text(name),
    heroIds: members.join('#'),
    attrUp: attrs(bonus),
  })),
  {
    name: 'text',
    attrUp: 'attrs',
    heroIds: cell =>
      String(cell)
        .split('#')
        .map(key => ({ table: TplType.Tujian, key })),
  },
)
