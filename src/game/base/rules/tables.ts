import type { TplRow } from '#game/base/tpl/rows'

type Cell = string | number

/** Where rules read the tables: the client's files, or the world's content on a server. */
export interface Tables {
  getInfo<T extends string>(table: T, key: Cell): TplRow<T> | null
  getInfo<T extends string>(table: T): TplRow<T>[]
}

/** Something worked out from the tables, once for each set of them. */
export function once<V>(make: (tables: Tables) => V): (tables: Tables) => V {
  const known = new WeakMap<Tables, { value: V }>()
  return tables => {
    let found = known.get(tables)
    if (!found) known.set(tables, (found = { value: make(tables) }))
    return found.value
  }
}

/**
 * A lookup of the rows whose columns hold given values, in table order; without columns, of all rows. It walks the
 * table once, so rules may ask for every hero of a long list. The lists are shared: not to be changed.
 */
export function rowsBy<T extends string>(
  table: T,
  ...columns: (keyof TplRow<T>)[]
): (tables: Tables, ...values: Cell[]) => readonly TplRow<T>[] {
  const groupsOf = once(tables => {
    const groups = new Map<string, TplRow<T>[]>()
    for (const row of tables.getInfo(table)) {
      const key = columns.map(column => row[column]).join()
      const group = groups.get(key)
      if (group) group.push(row)
      else groups.set(key, [row])
    }
    return groups
  })
  return (tables, ...values) => groupsOf(tables).get(values.length === 1 ? String(values[0]) : values.join()) ?? []
}
