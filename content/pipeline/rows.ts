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
  ['Vehicle', 'icon', 'img/icon/zj*'],
  ['Furniture', 'icon', 'img/icon/jj*'],
  ['Wealth', 'icon', 'img/icon/item*', 'img/icon/item*S'],
  ['Prop', 'icon', 'img/icon/item*', 'img/icon/item*S'],
  ['Title', 'icon', 'img/icon/*'],
  ['Frame', 'icon', 'img/icon/*'],
  ['Head', 'icon', 'img/icon/*'],
  ['Avatar', 'icon', 'img/icon/*'],
  ['EnterBase', 'icon', 'img/enter/icon/*'],
  ['FuncOpen', 'icon', 'img/master/attr/uplevel/atlas/gn*'],
  ['Attr', 'id', 'img/base/atlas/attr/attr*'],
  ['PositionBase', 'icon', 'img/position/set/atlas/lineup_icon_*', 'img/position/set/atlas/lineup*'],
  ['Billboard', 'pic', 'img/city/公告/*'],
  ['Treasure', 'icon', 'img/icon/head/100*'],
]

/** Every picture that the world's rows ask for. */
export function picturesOfRows(world: ReadonlyMap<string, Table>): Set<string> {
  const found = new Set<string>()
  for (const [table, column, ...paths] of forms) {
    for (const row of world.get(TplType[table])?.rows ?? []) {
      const cell = row[column]
      if (cell === undefined || cell === null || cell === '' || cell === 0) continue
      for (const path of paths)
        found.add(
          path.includes('/100*') ? path.replace('/100*', String(Number(cell) / 100)) : path.replace('*', String(cell)),
        )
    }
  }
  return found
}
