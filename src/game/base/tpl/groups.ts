/*
 * Lets client code look up rows by column values without passing the tables itself.
 */
import { rowsBy as lookup } from '#game/base/rules/tables'
import type { TplRow } from '#game/base/tpl/rows'
import { Game } from '#game/Game'

/** The rules' lookup, in the client's tables. */
export function rowsBy<T extends string>(
  table: T,
  ...columns: (keyof TplRow<T>)[]
): (...values: (string | number)[]) => readonly TplRow<T>[] {
  const find = lookup(table, ...columns)
  // `Game.tpl` is read at each call, so a lookup can be made before it is set.
  return (...values) => find(Game.tpl, ...values)
}
