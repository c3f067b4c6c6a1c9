/*
 * Gathers what a draw in the workshop costs and what the player has to pay for it. The grade picks
 * the price row, and the prices in turn decide what is affordable. Everything is computed anew at
 * each call, so callers see the data as it stands.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import { type DrawMeans, workshopSlots } from '#game/base/rules/workshop'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { ShopTool } from '#game/play/shop/ShopTool'

export interface Prices {
  material: ItemRecord
  gold: ItemRecord
}

/** Of the player's workshop. */
export const workshopGrade = (): number => Game.data.SpicesMaking.data.pos ?? 1

/** Of one draw: it is paid with the material or with gold. */
export function pricesOfDraw(): Prices {
  // A grade without a row in the table would throw here.
  const { cost1, cost2 } = Game.tpl.getInfo(TplType.SpicesMaking, workshopGrade())!
  return { material: ItemTool.parseItemStr(cost1), gold: ItemTool.parseItemStr(cost2) }
}

/** As the server last told. */
export function meansToDraw(): DrawMeans {
  const { SpicesMaking } = Game.data
  const { material, gold } = pricesOfDraw()
  return {
    empty: workshopSlots(Game.tpl) - (SpicesMaking.data.tempItems?.length ?? 0),
    free: SpicesMaking.getFreeUpdateNum(),
    gold: SpicesMaking.getGoldUpdateNum(),
    byMaterial: ShopTool.affordable(material),
    byGold: ShopTool.affordable(gold),
  }
}
