import type { ItemData } from '#game/base/data/bag/ItemData'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'

/** Offers go by the feature that sells them. */
export const FastType = { Held: 1, DailyResource: FuncId.DailyResource } as const

export interface QuickSource {
  type: number
  /** A prop to use; its `num` is what the player holds in all. */
  item?: ItemData
  /** An offer's row. */
  shopId?: number
}

/** The row that names what settles the need of an item on the spot. */
export const quickRowOf = ({ type, tid }: ItemData) =>
  Game.tpl.getInfo(TplType.PropGetwayFast, null, { showItem: `${type}:${tid}` })[0]

/** What the player can do for an item at once: use props that hold it, then buy some. */
export function quickSourcesOf(item: ItemData): QuickSource[] {
  const { bagItem, shopId } = quickRowOf(item) ?? {}
  const held = ItemTool.splitStr2Arr(isSet(bagItem) ? bagItem : null).flatMap(({ type, tid }) => {
    const num = ItemTool.getNumByType(type, tid)
    const uid = Game.data.bag.getItemList(type)?.find(stack => stack.tid === tid)?.uid
    return num > 0 ? [{ type: FastType.Held, item: ItemTool.getData({ type, tid, num, uid }) }] : []
  })
  const offers = StrTool.parseStringArr(isSet(shopId) ? String(shopId) : null)
  return [...held, ...offers.map(([type, id]) => ({ type: Number(type), shopId: Number(id) }))]
}
