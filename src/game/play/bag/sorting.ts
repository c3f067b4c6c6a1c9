import type { FragData, PropData } from '#game/base/data/bag/items'
import { mergesOf } from './frag/merges'

const canMerge = (frag: FragData) => mergesOf(frag) > 0

type End = string | number | null | undefined

/** What ends comes before what lasts, and what ends sooner before what ends later. */
function soonerFirst(a: End, b: End): number {
  if ((a || null) === (b || null)) return 0
  if (!a || !b) return a ? -1 : 1
  return a < b ? -1 : 1
}

/** As the bag shows props: what can be used, what won't last, the best, the most. */
export function sortProps(props: readonly PropData[]): PropData[] {
  return [...props].sort(
    (a, b) =>
      (b.tpl.canUse ?? 0) - (a.tpl.canUse ?? 0) ||
      soonerFirst(a.expireTime, b.expireTime) ||
      soonerFirst(a.tpl.expiryTime, b.tpl.expiryTime) ||
      b.tpl.quality - a.tpl.quality ||
      (b.num ?? 0) - (a.num ?? 0) ||
      b.tid - a.tid,
  )
}

/** As the bag shows fragments: what can be merged, then the best. */
export function sortFrags(frags: readonly FragData[]): FragData[] {
  return [...frags].sort(
    (a, b) => Number(canMerge(b)) - Number(canMerge(a)) || b.tpl.quality - a.tpl.quality || b.tid - a.tid,
  )
}
