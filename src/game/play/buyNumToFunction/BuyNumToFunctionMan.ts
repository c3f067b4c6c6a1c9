import { attemptCost } from '#game/base/rules/attempts'
import { TplType } from '#game/base/tpl/TplType'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import type { BuyNumToFunctionView } from './BuyNumToFunctionView'

export interface AttemptOffer {
  /** The mode. */
  funId: number
  /** Purchases left today. */
  canBuyNum: number
  /** Purchases made today. */
  hasBuyNum?: number
  /** Runs in place of the purchase, when what follows pays for itself. */
  callback?: Handler | null
}

/** Sells attempts at modes that give only a few a day. */
export class BuyNumToFunctionMan extends SingleUIMan<BuyNumToFunctionView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'buy/BuyNumToFunction',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }

  override open(offer: AttemptOffer): void {
    if (offer.canBuyNum > 0) super.open(offer)
    else Game.play.notice.showToast({ text: '购买次数已达上限' })
  }

  /** The count of the next purchase's price. */
  getCostNum(funId: number, bought: number): number {
    return attemptCost(Game.tpl.getInfo(TplType.BuyCostToFinction, null, { funId }), bought)
  }
}
