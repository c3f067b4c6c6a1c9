import { Game } from '#game/Game'
import type { TplRow } from './rows'
import type { TplModule } from './TplModule'

const known = new WeakMap<TplModule, Map<string, Map<string, unknown[]>>>()

/**
 * The rows whose columns hold these values, in table order. Unlike a filter it walks the table once a run, so rules
 * may ask for every hero of a long list. The list is shared: not to be changed.
 */
export function rowsWhere<T extends string>(table: T, match: Partial<TplRow<T>>): readonly TplRow<T>[] {
  const columns = Object.keys(match) as (keyof TplRow<T>)[]
  let groups = known.get(Game.tpl)
  if (!groups) known.set(Game.tpl, (groups = new Map()))
  const name = [table, ...columns].join()
  let byKey = groups.get(name)
  if (!byKey) {
    groups.set(name, (byKey = new Map()))
    for (const row of Game.tpl.getInfo(table)) {
      const key = columns.map(column => row[column]).join()
      const group = byKey.get(key)
      if (group) group.push(row)
      else byKey.set(key, [row])
    }
  }
  return (byKey.get(columns.map(column => match[column]).join()) ?? []) as TplRow<T>[]
}
