/*
 * Asks whether to buy one more attempt at a mode, showing the price of the next purchase and how
 * many are left. onOpen keeps the offer, and buy either runs the offer's callback or sends the
 * purchase to the server, then closes the window.
 */
import { MsgSrvBuy } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { ItemText } from '#game/play/notice/ItemText'
import { type AttemptOffer, BuyNumToFunctionMan } from './BuyNumToFunctionMan'

const TEXT =
  '是否花费<color=#31BF21>{s0}</c><color=#373737>购买一次次数\n当前可购买次数剩余</c><color=#31BF21>{s1}</c>次'

export class BuyNumToFunctionView extends UIView<AttemptOffer> {
  tip!: ItemText
  yes!: ScaleBtn
  no!: ScaleBtn
  private offer!: AttemptOffer

  override getActions(): ClickActions {
    return [
      [this.yes, () => this.buy()],
      [this.no, () => this.emitClose()],
    ]
  }

  override onOpen(offer: AttemptOffer): void {
    this.offer = offer
    const { funId, canBuyNum } = offer
    // When hasBuyNum is missing, the first row's end stands for the total: an end of 5 with 3 left
    // makes 2 bought, and never less than 0.
    const [first] = Game.tpl.getInfo(TplType.BuyCostToFinction, null, { funId })
    // Whoever doesn't count the purchases sells all that the mode offers.
    const bought = offer.hasBuyNum ?? Math.max(0, (first?.end ?? 0) - canBuyNum)
    const [price] = ItemTool.splitStr2Arr(first?.cost)
    // The kind of item comes from the first row, its count from the number bought so far.
    const data = price && { ...price, num: BuyNumToFunctionMan.getIns().getCostNum(funId, bought) }
    this.tip.write(LangTool.getStr(TEXT, ['param0', canBuyNum]), [{ type: 0, data }])
  }

  private buy(): void {
    const { funId, callback } = this.offer
    // Removed from the offer before it runs, so a second click can't run it again.
    this.offer.callback = null
    if (callback) callback.run()
    else Game.msg.sendSrv(MsgSrvBuy.butNumToFinctionReq, { funcId: funId, num: 1 })
    this.emitClose()
  }
}
