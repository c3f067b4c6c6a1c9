import { beforeAll, expect, it } from 'vitest'
import type { FuncOpenRow } from '#game/base/data/rows/functions'
import { TplType } from '#game/base/tpl/TplType'
import { PropType } from '#game/base/util/def/Type'
import type { FlashGiftRow } from '#game/play/flashGift/messages'
import type { Table } from '../../content/table'
import { sources } from '../../content/tables/sources'
import { loadTables } from '../../content/write-tables'
import { kinds } from '../../server/goods/kinds'
import { gear, givers, reachable } from './reach'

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

/** They fall everywhere while their fair is on. */
const fairMaterials = [100085, 100086]

/** Which tables belong to a place that things come from. */
const places: Record<keyof typeof sources, RegExp> = {
  story: /^主线|^新手引导/,
  idle: /^主线/,
  summon: /召唤/,
  dungeons: /^日常副本/,
  shop: /^商城/,
  store: /^交易坊|^每日资源|^首充|^每日充值|^VIP|^限时礼包|^食灵特惠|^招财喵喵/,
  tasks: /^任务/,
  arena: /^积分赛|^精英赛/,
  guild: /^协会/,
  manor: /^庄园|^掉落配置|^情报任务/,
  wild: /^美食神殿|^寻香之旅|^试炼之都|^种族禁地/,
  spiceWorkshop: /^香料制坊/,
  astrology: /^占星屋/,
  friends: /^好友/,
  timeHouse: /^英雄献祭|^英雄回退/,
  worldBoss: /^种族禁地/,
  tree: /^世界之树/,
  pass: /^战令/,
}

it('names no source that a thing does not come from', () => {
  const known = givers(world)
  const names = Object.fromEntries(Object.entries(sources).map(([name, id]) => [id, name as keyof typeof sources]))
  const wrong = [TplType.Prop, TplType.Fragment].flatMap((table, index) =>
    rowsOf<{ id: number; type: number; getWay?: string }>(table).flatMap(({ id, type, getWay }) => {
      if (!getWay || type === PropType.AnyHero || fairMaterials.includes(id)) return []
      const from = known.get(`${[3, 4][index]}:${id}`) ?? []
      const told = String(getWay)
        .split('#')
        .map(entry => names[Number.parseInt(entry, 10)]!)
      const lies = told.filter(name => !from.some(giver => places[name].test(giver)))
      return lies.length ? [`${table} ${id}: ${lies}; it comes from ${from}`] : []
    }),
  )
  expect(wrong).toEqual([])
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
