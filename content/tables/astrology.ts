/*
 * Lays out two boards of weighted prizes, with the wishes, star exchanges, prices and texts that
 * go with them. `boards` feeds two tables: one pass writes the groups with their weights, another
 * the prizes with their quality, and both get the group's key from groupOf. Ids come from
 * positions in the lists, so moving an entry changes its id. The exchange rows reuse `standIn`,
 * which also makes prizes on the second board: three-star props of camp 5 give row 53, whose
 * reward is 3:101345:1.
 */
import { TplType } from '#game/base/tpl/TplType'
import { heroes } from '../cast'
import { essence, gain, heroItem, prop } from '../goods'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'

opens(890, '占星屋', level(18), 'moon_purple', 1300)
opens(891, '高级占星', level(30), 'moon_gold', 1301)

// Rows 1 and 2 are one and ten draws' worth of star sand, rows 3 and 4 the same in star candy.
defineTable(
  TplType.AstrologyType,
  [prop.starSand(1), prop.starSand(10), prop.starCandy(1), prop.starCandy(10)].map((cost, index) => ({
    id: index + 1,
    cost,
  })),
  { cost: 'items' },
)
defineTable(
  TplType.AstrologyBasis,
  [
    { id: 1, consumption: gain({ shards: 30 }) },
    { id: 2, consumption: gain({ shards: 60 }) },
  ],
  { consumption: 'items' },
)

/** A prop that stands in for a hero of that star and camp. */
const standIn = (star: number, camp: number) => `3:${101300 + star * 10 + camp}:1`

/**
 * The weight belongs to the whole group, not to a single prize. `only` marks the groups that the
 * texts below describe as having one helping a round.
 */
type Group = [name: string, weight: number, quality: number, prizes: string[], only?: boolean]

/** Eight groups around the wish; a deal takes one prize of each. */
const boards: Group[][] = [
  [
    ['五星万能碎片', 2, 4, ['4:300005:30', '4:300005:20'], true],
    ['烫金请柬', 5, 4, [prop.grandInvitation(2), prop.grandInvitation(3)], true],
    ['四星万能碎片', 8, 3, ['4:300004:10', '4:300004:15']],
    ['手写请柬', 13, 2, [prop.invitation(2), prop.invitation(3)]],
    ['灶心火种', 18, 4, [prop.flame(20), prop.flame(30)]],
    ['员工餐', 20, 2, [prop.expBento(5), prop.expBento(8)]],
    ['腌钱罐', 20, 2, [prop.goldJar(5), prop.goldJar(8)]],
    ['星星盐', 12, 4, [prop.starSand(1), prop.starSand(2)]],
  ],
  [
    ['五星替身', 2, 4, [standIn(5, 5), standIn(5, 6)], true],
    ['烫金请柬', 5, 4, [prop.grandInvitation(5), prop.grandInvitation(8)], true],
    ['四星替身', 8, 3, [standIn(4, 5), standIn(4, 6)]],
    ['三星替身', 15, 2, [standIn(3, 5), standIn(3, 6)]],
    ['糖霜与夜色', 18, 5, [essence(5, 20), essence(6, 20)]],
    ['同乡会请柬', 20, 4, [prop.campInvitation(1), prop.campInvitation(2)]],
    ['灶心火种', 20, 4, [prop.flame(50), prop.flame(60)]],
    ['流星糖', 10, 5, [prop.starCandy(1), prop.starCandy(2)]],
  ],
]
/**
 * The eight groups of either board weigh 98 together, so this brings the sum to 100 and each
 * weight can be read as a percentage. Keep the sum when changing a weight.
 */
const WISH_WEIGHT = 2

// The groups take places 1 to 8 of their board and the wish takes the ninth, since `groups.length`
// is the next free index. That gives 101 to 109 for the first board and 201 to 209 for the second.
defineTable(
  TplType.AstrologyGrouping,
  boards.flatMap((groups, board) => [
    ...groups.map(([name, weight, , , only], index) => ({
      id: groupOf(board, index),
      pos: groupOf(board, index),
      shopid: board + 1,
      type: text(name),
      weight1: weight,
      weight2: weight,
      only: only ? 1 : null,
    })),
    {
      id: groupOf(board, groups.length),
      pos: groupOf(board, groups.length),
      shopid: board + 1,
      type: text('心愿食灵'),
      weight1: WISH_WEIGHT,
      weight2: WISH_WEIGHT,
    },
  ]),
  { type: 'text' },
)

/**
 * The first group of the first board is 101, the last of the second 208. It has to remain a
 * function declaration: the table above calls it while the module loads, and a const defined here
 * would not be ready yet.
 */
function groupOf(board: number, index: number): number {
  return (board + 1) * 100 + index + 1
}

// Adds one digit to the group's id, so the two prizes of group 101 are 1010 and 1011. A group
// can't hold more than ten prizes without running into the ids of the next.
defineTable(
  TplType.AstrologyOrdinaryItems,
  boards.flatMap((groups, board) =>
    groups.flatMap(([, , qut, prizes], index) =>
      prizes.map((items, place) => ({
        id: groupOf(board, index) * 10 + place,
        qut,
        groupId: groupOf(board, index),
        items,
      })),
    ),
  ),
  { items: 'items' },
)

/** Wishes are heroes: of the four camps on the first board, of light and dark on the other. */
defineTable(
  TplType.AstrologyWishThings,
  heroes
    .filter(({ camp, bornStar }) => bornStar === 5 || (bornStar === 4 && camp <= 4))
    .map(({ protoId, camp, bornStar }) => ({
      id: protoId,
      num: bornStar === 5 ? (camp <= 4 ? 200 : 150) : 80,
      groupId: camp <= 4 ? 8 : 18,
      items: heroItem(protoId + 1),
    })),
  { items: 'items' },
)

/** Four props of one star, of whatever camp, for one of the next, of light or dark. */
defineTable(
  TplType.AstrologyHunJing,
  [5, 6].flatMap(camp =>
    [3, 4, 5].map(star => ({
      id: camp * 10 + star,
      camp,
      cost: `3:${999000 + star * 10}:4`,
      rwd: standIn(star + 1, camp),
    })),
  ),
  { cost: 'items', rwd: 'items' },
)

/** What is dealt before anybody chooses. */
export const firstWishes = [10200, 50500]

const words: Record<number, string> = {
  750128:
    '把<color=#A24F19>星星盐</color>撒向夜空，掉下来什么就是什么。<br/>每撒一次攒1点愿力，愿力攒满后，下一次必定实现心愿。<br/>带光圈的奖品每轮只有一份，拿走就没了；刷新会重新摆一桌。<br/>下面是刚摆好时的概率：',
  750129:
    '含一颗<color=#A24F19>流星糖</color>，光系和暗系的食灵也听得见你许愿。<br/>每次攒1点愿力，愿力攒满后，下一次必定实现心愿。<br/>带光圈的奖品每轮只有一份；刷新会重新摆一桌。<br/>下面是刚摆好时的概率：',
  900211: '这一桌带光圈的奖品都被你拿走啦，要不要重新摆一桌？',
  904033: '每次占星都会累积愿力，愿力足够时愿望就会实现',
  904034: '每次高级占星都会累积愿力，愿力足够时愿望就会实现',
  904035: '星星都点头了，下一次占星愿望就会实现！',
  904036: '星星都点头了，下一次高级占星愿望就会实现！',
}
for (const [id, chinese] of Object.entries(words)) text(chinese, Number(id))

/**
 * Exported as the results of text(), so that whoever refuses a request can name the reason.
 */
export const astrologyRefusals = {
  wrongWish: text('星星没听懂这个愿望'),
  wrongMaterials: text('替身的星级或数量不对，捏好了再来'),
}
