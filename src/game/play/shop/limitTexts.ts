import { TIMETYPE_DAY, TIMETYPE_HOUR, TIMETYPE_MONTH, TIMETYPE_WEEK } from '#game/base/rules/refresh'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { ShopGoodsRow } from './rows'

/** By what a reset period counts in: for every single one, and for every so many. */
const texts: Readonly<Record<number, readonly [single: number | null, several: number]>> = {
  [TIMETYPE_HOUR]: [null, 903012],
  [TIMETYPE_DAY]: [903013, 903014],
  [TIMETYPE_WEEK]: [903015, 903016],
  [TIMETYPE_MONTH]: [903017, 903018],
}
const FOR_GOOD = 903020

/** How many of a limited goods were bought, of how many; nothing for unlimited ones. */
export function limitText({ limit, resetPeriod }: Pick<ShopGoodsRow, 'limit' | 'resetPeriod'>, bought: number): string {
  if (!limit || String(resetPeriod) === '0') return ''
  if (!resetPeriod) return LangTool.getStr(FOR_GOOD, [bought, limit])
  const [type, n] = resetPeriod.split(':').map(Number)
  const [single, several] = texts[type!]!
  return n === 1 && single ? LangTool.getStr(single, [bought, limit]) : LangTool.getStr(several, [n, bought, limit])
}
