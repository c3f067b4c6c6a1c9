import type { ItemRecord } from '#game/base/data/bag/records'

/** An item string, a cell that may hold one, or the records themselves. */
export type Items = string | number | null | undefined | readonly ItemRecord[]

/** "0:0:500#3:100001:3"; nothing and "0" are no items. `times` multiplies every count. */
export function parseItems(items: Items, times = 1): ItemRecord[] {
  const records =
    typeof items === 'object' && items
      ? items
      : !items || items === '0'
        ? []
        : String(items)
            .split('#')
            .map(entry => {
              const [type = 0, tid = 0, num = 1] = entry.split(':').map(Number)
              return { type, tid, num }
            })
  return records.map(item => ({ ...item, num: (item.num ?? 1) * times }))
}

/** Whether a number from a request counts something: whole, and at least 1. */
export const isCount = (num: unknown): num is number => Number.isSafeInteger(num) && (num as number) > 0

/** One record for each kind and row, in the order of their first mention. */
export function sumItems(items: readonly ItemRecord[]): Required<Omit<ItemRecord, 'uid'>>[] {
  const sums = new Map<string, Required<Omit<ItemRecord, 'uid'>>>()
  for (const { type, tid, num = 1 } of items) {
    const sum = sums.get(`${type}:${tid}`)
    if (sum) sum.num += num
    else sums.set(`${type}:${tid}`, { type, tid, num })
  }
  return [...sums.values()]
}
