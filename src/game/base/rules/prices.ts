import type { ItemsCell } from '#game/base/data/rows/items'

/** The entries of a price, which may say "0" for none. */
export const entriesOf = (cell: ItemsCell | undefined): string[] =>
  !cell || cell === '0' ? [] : String(cell).split('#')
