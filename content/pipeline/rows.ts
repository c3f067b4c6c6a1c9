/*
 * Turns table rows into the picture paths that the game will ask for. Most come from setting a
 * cell into the path forms of its column; two further loops serve paths that need arithmetic or
 * are drawn under another name. `buildWorld` joins the result with the paths spelled out in code,
 * has them drawn, and reports those that no bundle holds.
 */
import { TplType } from '#game/base/tpl/TplType'
import type { Table } from '../table'

/** Which pictures the cells of a column name; "*" stands for the cell. */
const forms: [table: keyof typeof TplType, column: string, ...paths: string[]][] = [
  ['Hero', 'icon', 'img/icon/*', 'img/icon/head*'],
  ['Skill', 'icon', 'img/icon/skill*'],
  ['Buff', 'icon', 'img/icon/buff*'],
  ['Equip', 'icon', 'img/icon/equip*'],
  ['Badge', 'icon', 'img/icon/badge*'],
  ['Spices', 'icon', 'img/icon/xl*'],
  ['Spirit', 'icon', 'img/icon/lq*', 'img/icon/head*'],
  ['Vehicle', 'icon', 'img/icon/zj*', 'img/icon/item*'],
  ['Furniture', 'icon', 'img/icon/jj*'],
  ['Wealth', 'icon', 'img/icon/item*', 'img/icon/item*S'],
  ['Prop', 'icon', 'img/icon/item*', 'img/icon/item*S'],
  ['Title', 'icon', 'img/icon/*'],
  ['Frame', 'icon', 'img/icon/*'],
  ['Head', 'icon', 'img/icon/*'],
  ['Avatar', 'icon', 'img/icon/*'],
  ['Honor', 'icon', 'img/icon/*'],
  ['Rank', 'pic', 'img/rank/atlas/*'],
  ['EnterBase', 'icon', 'img/enter/icon/*'],
  ['SportClassicHelpLv', 'icon', 'img/enter/icon/*'],
  ['SportStageBase', 'icon', 'img/enter/icon/*'],
  ['FuncOpen', 'icon', 'img/master/attr/uplevel/atlas/gn*'],
  ['Attr', 'id', 'img/base/atlas/attr/attr*'],
  ['PositionBase', 'icon', 'img/position/set/atlas/lineup_icon_*', 'img/position/set/atlas/lineup*'],
  ['Billboard', 'pic', 'img/city/公告/*'],
  ['StorePrivilege', 'icon', 'img/store/icon/*'],
  ['StoreRechargeable', 'icon', 'img/store/icon/*'],
  ['StoreConversion', 'icon', 'img/store/icon/*'],
  ['StoreActivitiesGiftBag', 'bg', 'img/store/spree/*'],
  [
    'timeLimitBase',
    'icon',
    'img/activity/icon/*0',
    'img/activity/icon/*1',
    'img/activity/icon/*Bg',
    'img/activity/icon/*Di',
  ],
  ['Halo', 'id', 'img/master/halo/atlas/haloIcon*_1', 'img/master/halo/atlas/haloIcon*_2'],
]

/** Every picture that the world's rows ask for, and the path whose recipe draws it. */
export function picturesOfRows(world: ReadonlyMap<string, Table>): Map<string, string> {
  // Key is the path asked for, value the path that a recipe knows. They differ only for items in
  // rich texts: a Prop with id 7 and icon 31 gives `img/notice/items/3-7`, drawn as
  // `img/icon/item31S`. A path named by several rows is kept once.
  const found = new Map<string, string>()
  // A table that the world doesn't hold counts as empty, so its forms ask for nothing.
  const rowsOf = (table: keyof typeof TplType) => world.get(TplType[table])?.rows ?? []
  for (const [table, column, ...paths] of forms) {
    for (const row of rowsOf(table)) {
      const cell = row[column]
      // An empty cell or a 0 means that the row has no picture; without this, paths such as
      // `img/icon/skill0` would be asked for.
      if (cell === undefined || cell === null || cell === '' || cell === 0) continue
      for (const form of paths) {
        // `replace` changes the first star only, so a form may hold just one. A Wealth icon of 5
        // gives `item5` and `item5S`.
        const path = form.replace('*', String(cell))
        found.set(path, path)
      }
    }
  }
  for (const { icon } of rowsOf('Treasure')) {
    // These icons are numbered in hundreds of the head's number: 1200 asks for `head12`.
    const path = `img/icon/head${Number(icon) / 100}`
    found.set(path, path)
  }
  // Rich texts show items by kind and id.
  for (const [table, kind] of [
    ['Wealth', 0],
    ['Prop', 3],
  ] as const)
    for (const { id, icon } of rowsOf(table)) found.set(`img/notice/items/${kind}-${id}`, `img/icon/item${icon}S`)
  return found
}
