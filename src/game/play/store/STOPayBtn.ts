import { Component, type Label, type Node, TouchType } from '#engine'
import { ItemData } from '#game/base/data/bag/ItemData'
import { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { GetWayMan, type ShortageOptions } from '#game/play/bag/getWay/GetWayMan'
import type { MsgBoxRequest } from '#game/play/notice/messages'
import { askCost, costWords } from './askCost'
import { STOTool } from './STOTool'

/** How an offer is paid for. */
export const BuyType = { Free: 0, Items: 1, Money: 2 } as const

export interface PayOffer<Tags = unknown> {
  /** A member of `BuyType`. */
  buyType: number
  canBuy: boolean
  /** For real money: the row of the payment items. */
  payID?: number | null
  /** For items: the price. */
  cost?: ItemData | null
  /** Handed back to the callbacks. */
  tags?: Tags
  /** Sends the request, for what is free or paid with items. Real money needs none: the server tells when it came. */
  onItemBuy?: (tags: Tags) => void
  /** On a touch while the offer can't be bought. Without it, a price in items leads to where the items come from. */
  onCantBuy?: (tags: Tags) => void
  /** Laid over the question before items are spent; as a rule a `notAgain`. */
  msgBoxOpts?: Partial<MsgBoxRequest>
  /** Grey while the offer can't be bought. */
  beGray?: boolean
}

/** The one button that buys: it shows the price, asks before it spends, and leads on when something is missing. */
export class STOPayBtn extends Component {
  labCost!: Label
  costCell!: CostCell1
  ndDot!: Node
  data: PayOffer<never> | null = null
  /** The price in words. */
  btnStr = ''

  onLoad(): void {
    this.costCell.clickEnabled = false
    this.node.on(TouchType.End, this.tap, this)
  }

  init<Tags>(offer: PayOffer<Tags>): void {
    this.data = { msgBoxOpts: {}, ...offer } as PayOffer<never>
    this.refBtn()
  }

  refBtn(): void {
    const { labCost, costCell, ndDot } = this
    const { buyType, canBuy, cost, payID, beGray } = this.data!
    const paysItems = buyType === BuyType.Items && !!cost
    ndDot.active = buyType === BuyType.Free && canBuy
    labCost.node.active = !paysItems
    costCell.node.active = paysItems
    if (paysItems) {
      this.btnStr = costWords(cost)
      costCell.data = cost
    } else if (buyType === BuyType.Money) {
      this.btnStr = LangTool.getStr('￥{s0}', [StrTool.num2Str(STOTool.getPriceBuyPayID(payID ?? 0))])
    } else this.btnStr = '免费领取'
    labCost.string = this.btnStr
    const button = this.getComponent(ScaleBtn)
    if (button) button.disabled = !!beGray && !canBuy
  }

  private tap(): void {
    const { data } = this
    if (!data) return
    if (data.canBuy) this.buy(data)
    else if (data.onCantBuy) data.onCantBuy(data.tags as never)
    else if (data.buyType === BuyType.Items) this.toFrom()
  }

  private buy({ buyType, payID, cost, tags, onItemBuy, msgBoxOpts }: PayOffer<never>): void {
    if (buyType === BuyType.Money) Game.play.pay.payReq(payID!)
    else if (buyType === BuyType.Free) onItemBuy?.(tags as never)
    else if (cost && STOPayBtn.checkPayEnouth(cost))
      askCost(this.btnStr, () => onItemBuy?.(tags as never), { caller: this, ...msgBoxOpts })
  }

  /** Where the price comes from. */
  toFrom(): void {
    const cost = this.data?.cost
    if (cost) GetWayMan.getIns().toGetWay(cost)
  }

  /** Whether the bag holds a price; if not, the player is shown where to get it. */
  static checkPayEnouth(
    cost: ItemData | string,
    { onClickJump, onFail }: ShortageOptions & { onFail?: () => void } = {},
  ): boolean {
    const item = cost instanceof ItemData ? cost : ItemTool.toData(cost)
    if (ItemTool.getNumByType(item.type, item.tid) >= (item.num ?? 0)) return true
    GetWayMan.getIns().toGetWay(item, { onClickJump })
    onFail?.()
    return false
  }
}
