/*
 * Defines the spice mills: what a draw costs, how likely the next mill is, and what can fall out
 * of each. All three tables are built from `mills`, and a mill's position there gives its id and
 * group, so its order must stay as it is. The refusals at the end are texts for other modules to
 * import.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop } from '../goods'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'
import { SWEEPINGS, spiceTid } from './spices'

opens(3100, '香料制坊', level(40), 'mortar_orange', 1900)

/** The mills, with what each grinds of every quality, in percent of all draws, and the chance of the next mill. */
const mills: [name: string, spices: [quality: number, share: number][], up: number][] = [
  ['小石臼', [[1, 40], [2, 8]], 55],
  ['手推磨', [[2, 36], [3, 5]], 45],
  ['毛驴磨', [[3, 30], [4, 4]], 35],
  ['水车磨', [[4, 24], [3, 12], [5, 2]], 25],
  ['风车磨', [[5, 10], [4, 26]], 0],
] // biome-ignore format: a table

/** What falls out beside spices shares the rest. */
const others: [item: string, share: number][] = [
  [prop.clingFilm(1), 6],
  [prop.spiceExtract(2), 14],
  [prop.flavourJar(1), 2],
  [prop.flavourVial(1), 8],
  [prop.flavourDrop(2), 20],
  [`6:${SWEEPINGS}:2`, 20],
  [prop.spiceDregs(1), 30],
]
const PLACES = [1, 2, 3, 4, 5, 6, 7, 8]

defineTable(
  TplType.SpicesMaking,
  mills.map(([name], index) => ({
    id: index + 1,
    name: text(name),
    group: index + 1,
    cost1: prop.spicePaste(2),
    cost2: gain({ gold: 4000 }),
  })),
  { name: 'text', cost1: 'items', cost2: 'items' },
)
defineTable(
  TplType.SpicesMakingQuaChange,
  mills.map(([, , up], index) => ({ id: index + 1, up })),
)
// The weights of one group add up to 100,000, that is 1000 for each percent, as long as the shares
// in `others` add up to 100.
defineTable(
  TplType.SpicesMakingReward,
  mills.flatMap(([, spices], index) => {
    // The first mill grinds 40 + 8 percent spices, which leaves 52 for the rest.
    const rest = 100 - spices.reduce((sum, [, share]) => sum + share, 0)
    // A quality's share is split evenly over the eight places: 40 percent becomes 5000 for each.
    const ground = spices.flatMap(([quality, share]) =>
      PLACES.map(place => ({ reward: `6:${spiceTid(place, quality)}:1`, showweight: (share * 1000) / PLACES.length })),
    )
    // A share of a share: with 52 left, an item with share 6 weighs 52 * 6 * 10 = 3120.
    const fallen = others.map(([reward, share]) => ({ reward, showweight: rest * share * 10 }))
    // Ids leave room for 99 entries a mill: the second one starts at 201.
    return [...ground, ...fallen].map((entry, sort) => ({
      id: (index + 1) * 100 + sort + 1,
      group: index + 1,
      sort: sort + 1,
      ...entry,
    }))
  }),
  { reward: 'items' },
)

text(
  '每研制一次，香料就落进制坊的小口袋，装满了要先取出。<br/>磨得好，下一次换更大的磨；磨得一般，就从小石臼重新来。<br/>免费次数和金币研制次数每天0点恢复。',
  750130,
)

export const workshopRefusals = {
  workshopFull: text('制坊的小口袋装满了，先取出来吧'),
  workshopEmpty: text('小口袋里空空的，先磨一点'),
  noDregs: text('这一轮没有料渣，手艺见长'),
}
