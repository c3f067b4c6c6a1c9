import type { ItemsCell } from '#game/base/data/rows/cells'

/** The entries of a price, which may say "0" for none. */
export const entriesOf = (cell: ItemsCell | undefined): string[] =>
  !cell || cell === '0' ? [] : String(cell).split('#')

export interface Amount {
  type: number
  tid: number
  num: number
}

/** The records of a price, kinds as it writes them. */
export const amountsOf = (cell: ItemsCell | undefined): Amount[] =>
  entriesOf(cell).map(entry => {
    const [type = 0, tid = 0, num = 1] = entry.split(':').map(Number)
    return { type, tid, num }
  })

/** One record for each kind and number, where it was first named; what came to nothing is left out. */
export function mergeAmounts(amounts: readonly Amount[]): Amount[] {
  const sums = new Map<string, Amount>()
  for (const { type, tid, num } of amounts) {
    const sum = sums.get(`${type}:${tid}`)
    if (sum) sum.num += num
    else sums.set(`${type}:${tid}`, { type, tid, num })
  }
  return [...sums.values()].filter(({ num }) => num !== 0)
}
