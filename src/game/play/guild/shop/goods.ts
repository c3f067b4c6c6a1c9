import type { GuildGoods } from '#game/base/data/guild/records'
import type { GuildShopGoodsRow } from '#game/base/data/guild/rows'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

export interface GuildShopEntry {
  tpl: GuildShopGoodsRow
  data: GuildGoods
  /** The shop. */
  type: number
  /** The guild's level is too low. */
  lock: boolean
  soldOut: boolean
}

/** What a shop has, in the order of its shelves. */
export function goodsIn(shopId: number): GuildShopEntry[] {
  const { level, myGuildData } = Game.data.guild
  return (myGuildData.mall?.list[shopId - 1]?.itemList ?? []).flatMap(data => {
    const tpl = Game.tpl.getInfo(TplType.GuildShopInfo, data.tid)
    if (!tpl) return []
    const soldOut = !!tpl.limitTimes && data.purchaseNum >= tpl.limitTimes
    return { tpl, data, type: shopId, lock: !!tpl.guildLv && tpl.guildLv > level, soldOut }
  })
}

const rank = ({ soldOut, lock }: GuildShopEntry) => (soldOut ? 2 : lock ? 1 : 0)

/** What can be bought comes first. */
export const sortGoods = (goods: GuildShopEntry[]): GuildShopEntry[] =>
  goods.sort((a, b) => rank(a) - rank(b) || a.tpl.sort - b.tpl.sort)

/** By the kind of a limit's period: in the treasury, and where there is less room. */
const limits: readonly (readonly [string, string])[] = [
  ['永久限购:{s0}/{s1}', '永限:{s0}'],
  ['时限购:{s0}/{s1}', '时限:{s0}'],
  ['日限购:{s0}/{s1}', '日限:{s0}'],
  ['周限购:{s0}/{s1}', '周限:{s0}'],
  ['月限购:{s0}/{s1}', '月限:{s0}'],
]

export function limitText({ tpl: { limitType, limitTimes }, data: { purchaseNum }, type }: GuildShopEntry): string {
  if (!limitType) return '不限购'
  const texts = limits[Number(String(limitType).split(':')[0])]
  const limit = limitTimes ?? 0
  if (!texts) return ''
  return type === 1 ? LangTool.getStr(texts[0], [purchaseNum, limit]) : LangTool.getStr(texts[1], [limit - purchaseNum])
}
