/*
 * Shows one quick source in one of two forms. A held prop gets its grid and a use button, which
 * goes through PropTipMan. A supply pack gets its contents and a pay button, set up from its
 * template row and the number bought so far.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { PropData } from '#game/base/data/bag/items'
import { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { packOffer } from '#game/play/dailyResource/DailyResourceCell'
import type { STOPayBtn } from '#game/play/store/STOPayBtn'
import { PropTipMan } from '../prop/PropTipMan'
import { FastType, type QuickSource } from './quickSources'

/** Something that settles a need on the spot: a prop to use, or a supply pack to buy. */
export class GetWayFastCell extends ListCell<QuickSource> {
  /** A held prop. */
  ctn!: Node
  /** What a pack holds. */
  ctns!: Node[]
  labTitle!: Label
  btnUse!: Node
  btnBuy!: STOPayBtn

  onLoad(): void {
    this.btnUse.on(TouchType.End, this.use, this)
  }

  /**
   * The button shows only for held props, which is what the cast relies on.
   */
  private use(): void {
    PropTipMan.getIns().useProp(this.data.item as PropData)
  }

  /**
   * Sets each part on or off by type, so a cell given new data keeps no parts of its former form.
   */
  override updateData(): void {
    const { type, item, shopId } = this.data
    const { ctn, ctns, btnUse, btnBuy } = this
    const sold = type === FastType.DailyResource
    ctn.active = btnUse.active = type === FastType.Held
    btnBuy.node.active = sold
    for (const place of ctns) place.active = sold
    this.labTitle.string = item ? LangTool.getStr(item.name) : ''
    if (item) GridTool.addItemGrid(item, ctn)
    if (sold && shopId) this.showPack(shopId)
  }

  /**
   * Runs last, so the pack's name replaces the title set before. Rewards beyond the number of
   * places are not drawn, and a pack without a purchase record counts as bought 0 times.
   */
  private showPack(id: number): void {
    const row = Game.tpl.getInfo(TplType.DailyResource, id)
    if (!row) return
    ItemTool.splitStr2Arr(row.reward).forEach(
      (item, i) => void (this.ctns[i] && GridTool.addItemGrid(item, this.ctns[i])),
    )
    this.labTitle.string = LangTool.getStr(row.itemName)
    this.btnBuy.init(packOffer(row, Game.data.dailyResource.resourceData[id]?.buyNum ?? 0))
  }
}
