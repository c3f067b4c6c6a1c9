import type { TplRow } from '#game/base/tpl/rows'
import { type TableName, tables } from '../content/table'

/** A row of the world's tables. Whoever asks imports the file that fills the table. */
export function findRow<T extends TableName>(table: T, id: number): TplRow<T> | undefined {
  return tables.get(table)?.rows.find(row => row.id === id) as TplRow<T> | undefined
}

export function rowOf<T extends TableName>(table: T, id: number): TplRow<T> {
  const row = findRow(table, id)
  if (!row) throw new Error(`${table} has no row ${id}`)
  return row
}
