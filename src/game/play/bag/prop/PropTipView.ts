/*
 * Shows the general tip of a prop with its time limits and up to three buttons. onOpen decides
 * which buttons the prop gets from its template and from where the tip was opened. A press on
 * sell, use or preview goes through leave, which hands the prop to another manager and then closes
 * this tip.
 */
import type { Label, Node } from '#engine'
import type { PropData } from '#game/base/data/bag/items'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import { PropType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { ItemTipView } from '../ItemTipView'
import { PropOneSellMan } from '../propsell/PropOneSellMan'
import { PropEquiptZxMan } from './PropEquiptZxMan'
import { PropGiftViewMan } from './PropGiftViewMan'
import { PropTipMan, type PropTipParam } from './PropTipMan'

const FROM_BAG = 1
/** Of the row of buttons, with one and with more. */
const ROW_WIDTH = { one: 291, more: 650 }

export class PropTipView extends ItemTipView<PropTipParam> {
  declare protected item: PropData
  /** How long a timed prop lasts. */
  labCD!: LabelCountDown
  /** The last valid day of all props of the kind. */
  expiry!: Node
  labExpiry!: Label
  actions!: Node
  btnSell!: ScaleBtn
  btnPreview!: ScaleBtn
  btnUse!: ScaleBtn

  override getActions(): ClickActions {
    return [
      ...super.getActions(),
      [this.btnUse, () => this.leave(() => PropTipMan.getIns().useProp(this.item))],
      [this.btnSell, () => this.leave(() => PropOneSellMan.getIns().open({ propData: this.item }))],
      [this.btnPreview, () => this.leave(() => this.preview())],
    ]
  }

  /**
   * The action runs while the tip is still open, and the tip closes afterwards whether or not the
   * action opened anything.
   */
  private leave(action: () => void): void {
    action()
    this.emitClose()
  }

  private preview(): void {
    if (this.item.tpl.type === PropType.EquipBox) PropEquiptZxMan.getIns().open({ propData: this.item, isLook: true })
    else PropGiftViewMan.getIns().open(this.item)
  }

  override onOpen({ propData, from }: PropTipParam): void {
    this.showItem(propData)
    this.showEnd(propData)
    const { type, sell, canUse, useWay } = propData.tpl
    const inBag = from === FROM_BAG
    // A preview needs a GiftPack row, or an equip box without a uid; an equip box that has a uid
    // doesn't get one by its type alone.
    const preview = !!Game.tpl.getInfo(TplType.GiftPack, propData.tid) || (type === PropType.EquipBox && !propData.uid)
    // Each pair is a button and whether it shows. A prop that can't be used still gets the use
    // button in the bag if it has a useWay, because useProp then leads there. Without from, both
    // sell and use stay hidden.
    const buttons = [
      [this.btnSell, inBag && isSet(sell)],
      [this.btnPreview, preview],
      [this.btnUse, inBag && (!!canUse || isSet(useWay))],
    ] as const
    this.showButtons(this.actions, buttons, ROW_WIDTH)
  }

  private showEnd({ expireTime, tpl }: PropData): void {
    this.labCD.node.active = !!expireTime
    // A prop without an end time passes 0 here, while the countdown's node is already hidden.
    this.labCD.updateEndTime('限时:[hh]:[mm]:[ss]', expireTime ?? 0)
    this.expiry.active = isSet(tpl.expiryTime)
    this.labExpiry.string = LangTool.getStr(tpl.expiryTime)
  }
}
