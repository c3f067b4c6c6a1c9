/*
 * Checks the loaded content tables against each other: what is given must be wanted somewhere,
 * limited packs must not be sold beyond what can be opened, and tickets must not cost more than
 * they save. One load before the tests fills `world`, which they read through `rows` or hand to
 * `takers` and `givers`. The first and last tests gather offending rows into a list and compare it
 * with an empty one, so a failure names the rows.
 */
import { beforeAll, expect, it } from 'vitest'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, PropType, WealthType } from '#game/base/util/def/Type'
import type { Table } from '../../content/table'
import { loadTables } from '../../content/write-tables'
import { parseItems } from '../../server/goods/items'
import { givers, takers } from './reach'

let world: ReadonlyMap<string, Table>
const rows = (table: string) => world.get(table)!.rows

beforeAll(async () => {
  world = await loadTables()
})

/** What grows there grows to its end, and then asks for nothing more. */
const ending: string[] = [
  TplType.HallowUpgrade,
  TplType.HallowSkill,
  TplType.MasterHalo,
  TplType.VehicleUpgrade,
  TplType.VehicleForge,
  TplType.Talent,
  TplType.Treasure,
  TplType.TreeCampBl,
  TplType.TreeReUp,
]

it('gives nothing that has no use, and nothing that one day has none and can’t be sold', () => {
  const wanted = takers(world)
  const useless = rows(TplType.Prop).filter(({ id, canUse, sell, type }) => {
    if (canUse || sell || type === PropType.AnyHero) return false
    // A prop with no takers gives an empty list, for which `every` is true, so it counts as
    // useless just like one taken only by the tables in `ending`.
    return (wanted.get(`${ItemType.Prop}:${id}`) ?? []).every(table => ending.includes(table))
  })
  expect(useless.map(({ id }) => id)).toEqual([])
})

it('gives a limited pack no more often than it can be opened', () => {
  const known = givers(world)
  for (const { id, times } of rows(TplType.PropGiftTimes)) {
    const thing = `${ItemType.Prop}:${id}`
    // The colon behind the id keeps "3:10" from also matching "3:100:1".
    const sold = rows(TplType.ShopGoods).filter(({ goods }) => String(goods).startsWith(`${thing}:`))
    // A row without a limit, or with one that resets, adds Infinity and so can't match a finite
    // `times`. A limit of 2 on "3:10:1" adds 2.
    const most = sold.reduce((sum, { goods, limit, resetPeriod }) => {
      return sum + (limit && !resetPeriod ? Number(limit) * parseItems(String(goods))[0]!.num! : Infinity)
    }, 0)
    expect([known.get(thing), most]).toEqual([[TplType.ShopGoods], times])
  }
})

/** Columns that take a ticket, and those that take money in its place. */
const replaced: [table: string, ticket: string, money: string][] = [
  [TplType.TreeReUp, 'unlock1', 'unlock2'],
  [TplType.TreeReUp, 're1', 're2'],
  [TplType.TreePray, 'prop', 'consume'],
]
const [REFRESH, REFRESH_TICKET] = [80000, 80001]

it('sells no ticket for more than what it replaces', () => {
  const item = (cell: unknown) => parseItems(String(cell))[0]!
  const global = (id: number) => rows(TplType.Global).find(row => row.id === id)!.param
  const pairs = [
    ...replaced.flatMap(([table, ticket, money]) => rows(table).map(row => [item(row[ticket]), item(row[money])])),
    ...[TplType.HeroCall, TplType.heroUpHeroCall].flatMap(table =>
      rows(table).flatMap(({ costId, costCount, costDia }) =>
        costId && costDia ? [[{ tid: Number(costId), num: Number(costCount) }, item(costDia)]] : [],
      ),
    ),
    [item(global(REFRESH_TICKET)), item(global(REFRESH))],
  ]
  /** Shards that one ticket saves at least. */
  const worth = new Map<number, number>()
  // The lowest ratio counts: 100 for 2 tickets gives 50, and another row with 30 for 1 brings it
  // down to 30.
  for (const [ticket, money] of pairs)
    worth.set(ticket!.tid, Math.min(worth.get(ticket!.tid) ?? Infinity, money!.num! / ticket!.num!))

  const rates = rows(TplType.StoreConversion).map(({ item: shards, cost }) => item(shards).num! / item(cost).num!)
  const inShards: Record<number, number> = { [WealthType.W1]: 1, [WealthType.W88]: Math.max(...rates) }
  const dear = [...world].flatMap(([name, table]) =>
    // What comes with a privilege is no more than a gift.
    (name === TplType.StorePrivilege ? [] : table.rows).flatMap(row => {
      const price = parseItems(String(row.cost ?? 0))
      const rate = price.length === 1 && price[0]!.type === ItemType.Wealth && inShards[price[0]!.tid]
      const [good, more] = parseItems(String(row.goods ?? row.reward ?? row.item ?? row.award ?? 0))
      if (!rate || !good || more || good.type !== ItemType.Prop || !worth.has(good.tid)) return []
      // If a ticket is worth 30, 4 for 100 pass at 25 each, while 3 for 100 are reported at 33.3.
      return (price[0]!.num! * rate) / good.num! > worth.get(good.tid)! ? [`${name} ${row.id}`] : []
    }),
  )
  // With an empty `worth` each row would be skipped and the next check would pass without
  // comparing anything.
  expect(worth.size).toBeGreaterThan(5)
  expect(dear).toEqual([])
})
