import { Game } from '#game/Game'
import type { TplRow } from './rows'
import type { TplModule } from './TplModule'

type Cell = string | number

/**
 * A lookup of the rows whose columns hold given values, in table order; without columns, of all rows. Unlike a filter
 * it walks the table once a run, so rules may ask for every hero of a long list. The lists are shared: not to be
 * changed.
 */
export function rowsBy<T extends string>(
  table: T,
  ...columns: (keyof TplRow<T>)[]
): (...values: Cell[]) => readonly TplRow<T>[] {
  let readFrom: TplModule | null = null
  let groups = new Map<string, TplRow<T>[]>()

  const read = () => {
    readFrom = Game.tpl
    groups = new Map()
    for (const row of Game.tpl.getInfo(table)) {
      const key = columns.map(column => row[column]).join()
      const group = groups.get(key)
      if (group) group.push(row)
      else groups.set(key, [row])
    }
  }
  return (...values) => {
    if (readFrom !== Game.tpl) read()
    return groups.get(values.length === 1 ? String(values[0]) : values.join()) ?? []
  }
}
