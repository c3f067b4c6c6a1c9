/*
 * Offers the pass in up to two cards and starts the payment for the one touched. Opening reads the
 * current pass and what was bought so far: without a pass both cards can show, afterwards only the
 * luxury one. Titles, prices and the experience gained come from the charge table by pay id. One
 * getter picks the luxury id for the card as well as its button, so the price shown belongs to the
 * charge that is requested.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { PassRow } from '#game/base/data/warorder/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { mergedItems } from '../levels/steps'

/** The pass for real money: the normal one, and the luxury one at once or later. */
export class WarorderBuyView extends UIView {
  btnClose!: Node
  baseOrder!: Node
  labBaseTitle!: Label
  labBasePrice!: Label
  /** Says how many levels come at once. */
  baseLevel!: Node
  labBaseLevel!: Label
  baseList!: List<ItemRecord>
  btnBase!: Node
  adOrder!: Node
  labAdTitle!: Label
  labAdPrice!: Label
  labAdLevel!: Label
  adList!: List<ItemRecord>
  /** The luxury pass holds the normal one. */
  adUnlockLab!: Label
  btnAd!: Node

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnBase, () => this.buy(Game.data.warOrder.row?.basePayId)],
      [this.btnAd, () => this.buy(this.luxuryId)],
    ]
  }

  private buy(payId: number | null | undefined): void {
    // Null, undefined and 0 all mean that there is nothing to pay for; the window closes in either
    // case.
    if (payId) Game.play.pay.payReq(payId)
    this.emitClose()
  }

  /** Whoever has the normal pass pays the difference. */
  private get luxuryId(): number | null | undefined {
    const { row, activeType } = Game.data.warOrder
    // A pass without an adPayId has no luxury version, and that empty value is handed on.
    // Otherwise activeType 0 gives adPayId and any other value gives balanceId.
    return row?.adPayId && (activeType ? row.balanceId : row.adPayId)
  }

  override onOpen(): void {
    const { row, activeType } = Game.data.warOrder
    if (!row) return
    this.baseOrder.active = this.adUnlockLab.node.active = !activeType
    if (!activeType) this.showNormal(row)
    this.showLuxury(row)
  }

  private showNormal(row: PassRow): void {
    const charge = Game.tpl.getInfo(TplType.WarOrderCharge, row.basePayId)
    if (!charge) return
    const { level, maxLevel, levelRows } = Game.data.warOrder
    // The experience of the charge told in levels: 1000 at 200 a level gives 5. Nothing is
    // rounded, so the text shows whole levels only if the table holds multiples of expPerLevel.
    const levels = (charge.exp ?? 0) / row.expPerLevel
    // Capped at the last level: 28 plus 5 with a maximum of 30 gives 30. The list below holds the
    // paid rewards of each level up to here, including those the player has already passed.
    const reached = Math.min(maxLevel, level + levels)
    // Turned into text first, so the test works for a number as well as a string; a missing value
    // holds no 1 and hides the list.
    const told = String(row.showRwd).includes('1')
    this.labBaseTitle.string = LangTool.getStr(charge.title)
    this.labBasePrice.string = `￥${charge.price}`
    this.baseLevel.active = levels > 0
    this.labBaseLevel.string = LangTool.getStr('战令直升{s0}级', [levels])
    this.baseList.node.active = told
    if (told)
      this.baseList.datas = mergedItems(
        levelRows.filter(({ level }) => level <= reached).map(({ adReward }) => adReward),
      )
  }

  private showLuxury(row: PassRow): void {
    // Without an id no lookup is made, and the card is hidden just as when the table has no such
    // charge.
    const charge = this.luxuryId ? Game.tpl.getInfo(TplType.WarOrderCharge, this.luxuryId) : null
    this.adOrder.active = !!charge
    if (!charge) return
    this.labAdTitle.string = LangTool.getStr(charge.title)
    this.labAdPrice.string = `￥${charge.price}`
    this.labAdLevel.string = LangTool.getStr('战令直升{s0}级', [(charge.exp ?? 0) / row.expPerLevel])
    this.adList.datas = ItemTool.splitStr2Arr(charge.rwd)
  }
}
