/*
 * Defines the notes that are hung on the tree: their price, the prizes they may bring, the levels
 * that open branches, and the shop offers for them. `notes` is the source for both the table and
 * `prayerHours`. The hours don't go into the table, so other modules get them from that export.
 */
import { TplType } from '#game/base/tpl/TplType'
import { gain, prop, standIn } from '../../goods'
import { nameOf } from '../../links'
import { defineTable, text } from '../../table'
import '../money'
import '../props'

/** Thousandths, as the client shows them. */
const chances = (list: readonly (readonly [string, number])[]) =>
  list.map(([prize, chance]) => `${prize}%${chance}`).join('#')

/**
 * The chances of each note add up to 1000; whoever raises one must lower another. The order gives
 * the ids: note 1 has its hours at `prayerHours[0]`.
 */
const notes = [
  {
    hours: 2,
    prop: prop.plainNote(1),
    consume: gain({ shards: 30 }),
    reward: chances([
      [gain({ gold: 10000 }), 400],
      [gain({ heroExp: 5000 }), 300],
      [prop.flame(10), 250],
      [prop.invitation(1), 50],
    ]),
  },
  {
    hours: 4,
    prop: prop.scentedNote(1),
    consume: gain({ shards: 80 }),
    reward: chances([
      [gain({ treeDew: 60 }), 350],
      [prop.growthRing(30), 350],
      [prop.flame(25), 200],
      [prop.invitation(2), 100],
    ]),
  },
  {
    hours: 8,
    prop: prop.goldenNote(1),
    consume: gain({ shards: 200 }),
    reward: chances([
      [gain({ treeDew: 200 }), 350],
      [prop.growthRing(100), 300],
      [prop.grandInvitation(1), 200],
      [standIn(0, 4, 1), 100],
      [prop.starCandy(1), 50],
    ]),
  },
]

/** How long a prayer takes, by note. */
export const prayerHours = notes.map(({ hours }) => hours)

// Inside the callback `prop` is the note's own field and hides the imported helper. `reward` isn't
// linked as items, since its entries carry a chance after the `%`.
defineTable(
  TplType.TreePray,
  notes.map(({ prop, consume, reward }, index) => ({ id: index + 1, prop, consume, reward })),
  { prop: 'items', consume: 'items' },
)
// Eight rows, the first two open from level 1 and the last from level 100.
defineTable(
  TplType.TreePrayBasics,
  [1, 1, 20, 30, 40, 60, 80, 100].map((openLv, index) => ({ id: index + 1, openLv })),
)

/** Paper is sold in the market, too. */
const ware = (id: number, shopId: number, goods: string, cost: string, resetPeriod: string, limit: number) => ({
  id,
  name: nameOf(goods),
  shopId,
  sort: 50,
  goods,
  cost,
  resetPeriod,
  limit,
})
// Ids begin with the number of the shop: 13051 stands in shop 13.
defineTable(TplType.ShopGoods, [
  ware(10050, 10, prop.plainNote(1), gain({ gold: 6000 }), '2:1:0', 4),
  ware(13050, 13, prop.scentedNote(1), gain({ shards: 60 }), '2:1:0', 3),
  ware(13051, 13, prop.goldenNote(1), gain({ shards: 150 }), '3:1:1', 5),
])

text(
  '把便签挂上空着的枝头，过些时候就能来取心愿，便签不同，心愿也不同。<br/>世界之树越高，能挂便签的枝头越多。<br/>树下的收益随时间慢慢攒，攒满就停，记得常来收。',
  750004,
)
