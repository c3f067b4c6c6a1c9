import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

export class STOTool {
  /** The price of a payment item in yuan. */
  static getPriceBuyPayID(payId: number): number {
    return (Game.tpl.getInfo(TplType.StorePay, payId)?.price ?? 0) / 100
  }
}
