/*
 * Resolves the cells of table rows to the rows they refer to. `brokenLinks` walks all tables and
 * reports references that lead nowhere; `nameOf` follows a single item string to its name. Both
 * read item strings through `itemTarget`.
 */
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { type Link, rowsIn, type Table, type TableName, type Target } from './table'

const itemTables: Record<number, TableName> = {
  [ItemType.Wealth]: TplType.Wealth,
  [ItemType.Hero]: TplType.Hero,
  [ItemType.Equip]: TplType.Equip,
  [ItemType.Prop]: TplType.Prop,
  [ItemType.Frag]: TplType.Fragment,
  [ItemType.Badge]: TplType.Badge,
  [ItemType.Spices]: TplType.Spices,
  [ItemType.Spirit]: TplType.Spirit,
  [ItemType.Furniture]: TplType.Furniture,
  [ItemType.Treasure]: TplType.Treasure,
  [ItemType.Vehicle]: TplType.Vehicle,
}

/** Kinds that stand for a class of heroes or props; each shows as the prop with this id. */
const classProps: Record<number, (n: number) => number> = {
  // An item of kind 12 carries star * 10 + camp: "12:52:1", five stars of camp 2, shows as prop
  // 999052. Kind 11 carries the star alone, so "11:5:1" gives 999050.
  11: n => 999000 + 10 * n,
  12: n => 999000 + n,
  15: n => 9000056 + 10000 * n,
  17: n => 9001234 + 10000 * n,
  18: n => 9100056 + 10000 * n,
}

/** Every cell that leads to a row that isn't there, as a line to read. */
export function brokenLinks(world: ReadonlyMap<string, Table>): string[] {
  // Collected for all tables beforehand, since a link may point to a table that comes later.
  const keys = new Map([...world].map(([name, table]) => [name, keysOf(table)]))
  const broken: string[] = []
  for (const [name, { rows, links }] of world) {
    for (const row of rows) {
      for (const [column, link] of Object.entries(links)) {
        const cell = row[column]
        // Empty cells and zeros mean that there is no link.
        if (!cell || cell === '0') continue
        const place = `${name} ${Object.values(row)[0]} ${column}`
        for (const { table, key } of targets(link, cell)) {
          // A table missing from `world` counts as broken too. Keys are compared as strings,
          // because cells may hold either type.
          if (!keys.get(table)?.has(String(key))) broken.push(`${place} "${cell}": no ${key} in ${table}`)
        }
      }
    }
  }
  return broken
}

function keysOf({ rows }: Table): Set<string> {
  // The first column of the first row is taken as the key of all rows.
  const column = Object.keys(rows[0] ?? {})[0]
  return new Set(rows.map(row => String(row[column])))
}

function targets(link: Link, cell: string | number): Target[] {
  if (typeof link === 'function') return link(cell)
  // A string here is the text itself; only numbers refer to a row.
  if (link === 'text') return typeof cell === 'number' ? [{ table: TplType.LangText, key: cell }] : []
  if (link === 'items') return String(cell).split('#').map(itemTarget)
  if (link === 'attrs') {
    const pairs = String(cell).split('#')
    return pairs.map(pair => ({ table: TplType.Attr, key: pair.split(':')[0] }))
  }
  return [{ table: link, key: cell }]
}

function itemTarget(entry: string): Target {
  const [kind, tid] = entry.split(':').map(Number)
  const prop = classProps[kind]
  if (prop) return { table: TplType.Prop, key: prop(tid) }
  // An unknown kind gets a made-up table name, so that `brokenLinks` reports it instead of
  // failing.
  return { table: itemTables[kind] ?? (`物品种类${kind}` as TableName), key: tid }
}

/** The name cell of an item, for rows about it. Its own table must be loaded. */
export function nameOf(item: string): string | number {
  const { table, key } = itemTarget(item)
  const row = rowsIn(table).find(({ id }) => String(id) === String(key))
  if (!row?.name) throw new Error(`${item} has no name in ${table}`)
  return row.name
}
