/*
 * Fills a list with one offer per recharge row when the panel opens, and a click on an offer
 * starts a payment with that row's pay id.
 */
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { type CurrencyOffer, shown } from './STOShopPannelListCell'

/** Diamonds for real money. */
export class STOShopDiamondPannel extends TabPanelView {
  list!: List<CurrencyOffer>

  override onOpen(): void {
    // No costItem or iconPayUrl is set, so the cell hides its cost icon.
    this.list.datas = Game.tpl.getInfo(TplType.StoreRechargeable).map(({ icon, item, price, pay }) => ({
      ...shown(icon, ItemTool.toData(String(item))),
      iconPayStr: LangTool.getStr('￥{s0}', [price]),
      isFirst: false,
      onClick: () => Game.play.pay.payReq(pay),
    }))
    this.list.appearCell()
  }
}
