/*
 * Turns a privilege row plus the player's current state for it into what an offer displays. The
 * state is looked up by row id on each call and nothing is kept here, so showPrice has to be
 * called again once the state changes.
 */
import type { PrivilegeRow } from '#game/base/data/store/rows'
import { PrivilegeState } from '#game/base/data/store/StorePrivilegeData'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { daily, type OfferItem } from '../OfferItemCell'
import { STOTool } from '../STOTool'

/** How a privilege is paid for. */
export const PrivilegeType = { Item: 1, Money: 2 } as const

export const stateOf = ({ id }: PrivilegeRow): PrivilegeState => Game.data.store.privilegeData.getState(id)

/** What it brings once, then what it brings daily. */
export const privilegeItems = ({ award, awardDay }: PrivilegeRow): OfferItem[] => [
  ...ItemTool.toDatas(award).map(item => ({ item })),
  ...daily(ItemTool.toDatas(awardDay)),
]

/** Writes the price and what it buys on a button. */
export function showPrice(row: PrivilegeRow, button: ScaleBtn, price: CostCell1, words: { string: string }): void {
  const state = stateOf(row)
  const active = state === PrivilegeState.Active
  // Expiring only changes the verb and still allows a purchase; Active alone disables the button.
  const verb = state === PrivilegeState.Expiring ? '续费' : '购买'
  button.disabled = active
  // The cost cell shows only for an item price that can still be paid. A money price goes into the
  // words instead: a pay id priced at 30 reads ￥30购买, or ￥30续费 while expiring.
  price.node.active = !active && row.type === PrivilegeType.Item
  if (active) words.string = '已激活'
  else if (row.type === PrivilegeType.Item) {
    price.data = String(row.cost)
    words.string = verb
  } else {
    const yuan = StrTool.num2Str(STOTool.getPriceBuyPayID(row.pay ?? 0))
    words.string = `${LangTool.getStr('￥{s0}', [yuan])}${verb}`
  }
}
