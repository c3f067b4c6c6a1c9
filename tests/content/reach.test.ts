import { beforeAll, expect, it } from 'vitest'
import type { FuncOpenRow } from '#game/base/data/rows/shell'
import { TplType } from '#game/base/tpl/TplType'
import { PropType } from '#game/base/util/def/Type'
import type { FlashGiftRow } from '#game/play/flashGift/messages'
import type { Table } from '../../content/table'
import { loadTables } from '../../content/write-tables'
import { kinds } from '../../server/goods/kinds'
import { gear, reachable } from './reach'

let world: ReadonlyMap<string, Table>
const rowsOf = <R>(table: string) => world.get(table)!.rows as unknown as R[]

beforeAll(async () => {
  world = await loadTables()
})

/** Enemies, and the props that only stand for a price in heroes. */
const nobodyOwns = (type: string, row: Table['rows'][number]) =>
  (type === '1' && Number(row.id) >= 90000) || (type === '3' && row.type === PropType.AnyHero)

it('has nothing that a new player can never get', () => {
  const got = reachable(world)
  const missing = Object.entries(kinds).flatMap(([type, { table }]) =>
    rowsOf<Table['rows'][number]>(table).flatMap(row =>
      got.has(`${type}:${row.id}`) || nobodyOwns(type, row) ? [] : `${table} ${row.id}`,
    ),
  )
  // Marks and grades are for gear that comes without a mark.
  for (const quality of [4, 5, 6]) if (!got.has(gear(false, quality))) missing.push(gear(false, quality))
  expect(missing).toEqual([])
})

it('opens every feature to whoever goes on', () => {
  const last = (table: string) => Math.max(...rowsOf<{ id: number }>(table).map(({ id }) => id))
  const [level, stage, vip] = [TplType.MasterUpGrade, TplType.ZhuXian, TplType.StoreVip].map(last) as [
    number,
    number,
    number,
  ]
  const closed = rowsOf<FuncOpenRow>(TplType.FuncOpen).filter(
    row => (row.level ?? 0) > level || (row.zhuXianId ?? 0) > stage || (row.vip ?? 0) > vip,
  )
  expect(closed.map(({ id }) => id)).toEqual([])
})

it('offers flash gifts of every kind', () => {
  const gifts = rowsOf<FlashGiftRow>(TplType.flashGift)
  expect([new Set(gifts.map(({ type }) => type)).size, new Set(gifts.map(({ pop }) => pop)).size]).toEqual([2, 2])
  expect(gifts.some(({ funcId }) => funcId)).toBe(true)
})
