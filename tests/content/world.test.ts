/*
 * Runs `brokenLinks` over the tables that ship, where it must find nothing, and over a small
 * made-up world, where it must report each planted fault. The shipped tables must also come out of
 * `writeTables` under two expected names.
 */
import { describe, expect, it } from 'vitest'
import { TplType } from '#game/base/tpl/TplType'
import { brokenLinks } from '../../content/links'
import type { Table } from '../../content/table'
import { loadTables, writeTables } from '../../content/write-tables'

describe('the world that ships', () => {
  it('has no cell that leads nowhere', async () => {
    expect(brokenLinks(await loadTables())).toEqual([])
  })

  it('can be written', async () => {
    expect(Object.keys(await writeTables())).toEqual(['template/templates', 'template/lang_cn'])
  })
})

it('finds texts, items, attributes and rows that are not there', () => {
  // Row 3 must stay silent: plain text as a name, '0' as a cost, null and a zero id are no links.
  const rows = [
    { id: 1, name: 5, cost: '3:7:1', attr: '1:50#2:10', nextId: 20 },
    { id: 2, name: 6, cost: '3:7:1#3:8:1', attr: '1:50', nextId: 10 },
    { id: 3, name: '糖', cost: '0', attr: null, nextId: 0 },
    { id: 4, cost: '11:5:2' },
    { id: 5, cost: '99:1:1' },
  ]
  const table = (...ids: number[]): Table => ({ rows: ids.map(id => ({ id })), links: {} })
  const world = new Map<string, Table>([
    [TplType.LangText, table(5)],
    [TplType.Prop, table(7)],
    [TplType.Attr, table(1)],
    [TplType.HeroLevel, table(10)],
    [TplType.Hero, { rows, links: { name: 'text', cost: 'items', attr: 'attrs', nextId: TplType.HeroLevel } }],
  ])
  // Messages follow the rows, then the order of `links`. Kind 11 is reported by the prop 999050,
  // not by its own id 5.
  expect(brokenLinks(world)).toEqual([
    '英雄.基础 1 attr "1:50#2:10": no 2 in 属性.枚举',
    '英雄.基础 1 nextId "20": no 20 in 英雄.升级',
    '英雄.基础 2 name "6": no 6 in lang.文本',
    '英雄.基础 2 cost "3:7:1#3:8:1": no 8 in 物品.基础物品',
    '英雄.基础 4 cost "11:5:2": no 999050 in 物品.基础物品',
    '英雄.基础 5 cost "99:1:1": no 1 in 物品种类99',
  ])
})
