/*
 * Finds rows of the content tables by id, through one map per table that findRow builds at the
 * first lookup and rowOf, globalOf and textOf share.
 */
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import { rowsIn, type TableName } from '../content/table'
import '../content/tables/globals'

const keyed = new Map<TableName, Map<unknown, unknown>>()

/** A row of the world's tables. */
export function findRow<T extends TableName>(table: T, id: number): TplRow<T> | undefined {
  const rows = rowsIn(table)
  let rowsById = keyed.get(table)
  // A table that grew since the last lookup differs in size from its map and is indexed again. Ids
  // must differ within a table: a repeated one keeps the sizes unequal, so each lookup would build
  // the map anew.
  if (rowsById?.size !== rows.length) keyed.set(table, (rowsById = new Map(rows.map(row => [row.id, row]))))
  return rowsById.get(id) as TplRow<T> | undefined
}

export const rowsOf = <T extends TableName>(table: T) => rowsIn(table) as unknown as TplRow<T>[]

export function rowOf<T extends TableName>(table: T, id: number): TplRow<T> {
  const row = findRow(table, id)
  if (!row) throw new Error(`${table} has no row ${id}`)
  return row
}

/** A global parameter, as text; most are numbers. */
export const globalOf = (id: number): string => String(rowOf(TplType.Global, id).param)
export const globalNumber = (id: number): number => Number(globalOf(id))

/** The words of a table's text cell. */
export const textOf = (id: string | number): string => String(rowOf(TplType.LangText, Number(id)).text)
