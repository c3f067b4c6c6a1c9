import type { Tables } from '#game/base/rules/tables'
import type { TplCell, TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'

export type TableName = (typeof TplType)[keyof typeof TplType]

type NullableColumns<R> = { [C in keyof R]-?: null extends R[C] ? C : never }[keyof R]

/** Rows as content writes them: an empty cell may be left out. The first column is the key. */
export type TableRows<T extends string> = readonly (Omit<TplRow<T>, NullableColumns<TplRow<T>>> &
  Partial<Pick<TplRow<T>, NullableColumns<TplRow<T>>>>)[]

/**
 * What the cells of a column point to; empty cells and 0 point nowhere.
 * 'text': a language text. 'items': an item string. 'attrs': an attribute string. A table's name: a row's key there.
 * Anything else: a function that answers the rows a cell needs.
 */
export type Link = 'text' | 'items' | 'attrs' | TableName | ((cell: string | number) => Target[])

export interface Target {
  table: TableName
  key: string | number
}

export interface Table {
  rows: Record<string, TplCell | undefined>[]
  links: Record<string, Link>
}

/** Every table that was defined so far. */
export const tables = new Map<TableName, Table>()

/** The rows of a table, some of which may come with files that are loaded later. Whoever asks imports what fills it. */
export function rowsIn(name: TableName): Table['rows'] {
  const table = tables.get(name)
  if (!table) throw new Error(`nobody has loaded the table ${name}`)
  return table.rows
}

/**
 * Adds rows to a table and answers them. Several files may add to one table, so that each feature keeps its own rows.
 * A test refuses rows whose `links` lead nowhere.
 */
export function defineTable<T extends TableName>(
  name: T,
  rows: TableRows<T>,
  links: { [C in keyof TplRow<T>]?: Link } = {},
): TableRows<T> {
  let table = tables.get(name)
  if (!table) tables.set(name, (table = { rows: [], links: {} }))
  table.rows.push(...(rows as unknown as Table['rows']))
  Object.assign(table.links, links)
  return rows
}

/** The world's tables as the game's rules read them: rows in the order of their keys, as the client has them. */
export const worldTables: Tables = { getInfo: readWorld as Tables['getInfo'] }

const sorted = new Map<string, { byKey: Map<string, object>; rows: object[] }>()

function readWorld(name: TableName, key?: string | number): object | object[] | null {
  const all = rowsIn(name)
  let known = sorted.get(name)
  // Files that are loaded later may add rows.
  if (known?.rows.length !== all.length) {
    const keyOf = (row: object) => Object.values(row)[0] as number
    const rows = all.toSorted((a, b) => keyOf(a) - keyOf(b))
    known = { rows, byKey: new Map(rows.map(row => [String(keyOf(row)), row])) }
    sorted.set(name, known)
  }
  return key === undefined ? known.rows : (known.byKey.get(String(key)) ?? null)
}

const texts = new Map<number, string>()

/**
 * Puts a text into the language table and answers its id, for the cell that needs it. The id comes from the text
 * itself, so it never changes while the text stays; give one only where the code names it.
 */
export function text(chinese: string, id = idOf(chinese)): number {
  const known = texts.get(id)
  if (known === chinese) return id
  if (known !== undefined) throw new Error(`Text ${id} is "${known}" already, not "${chinese}": give one an id`)
  texts.set(id, chinese)
  defineTable(TplType.LangText, [{ id, text: chinese }])
  return id
}

/** FNV-1a, moved above the ids that code names. */
function idOf(chinese: string): number {
  let hash = 0x811c9dc5
  for (let i = 0; i < chinese.length; i++) hash = Math.imul(hash ^ chinese.charCodeAt(i), 0x01000193)
  return 1e9 + ((hash >>> 0) % 3e9)
}
