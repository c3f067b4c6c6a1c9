/*
 * Draws one currency offer and routes touches on it. A touch anywhere on the cell runs the offer's
 * onClick, except on the two item icons, which open item details instead. The offers come from
 * panels that build them with the help of shown() and smallIcon(), so the cell itself knows
 * nothing about how a purchase is made.
 */
import { type Label, type Node, type TouchEvent, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ItemTool } from '#game/base/util/tool/ItemTool'

/** Something that is sold for money or shards. */
export interface CurrencyOffer {
  iconUrl: string
  iconGotUrl: string
  iconGotStr: string
  /** Nothing: it costs real money. */
  iconPayUrl?: string
  iconPayStr: string
  /** Never bought before. */
  isFirst: boolean
  gotItem: ItemData
  costItem?: ItemData
  onClick: () => void
}

/** The pictures of an offer and what it gives. */
export const shown = (icon: string, gotItem: ItemData) => ({
  iconUrl: `img/store/icon/${icon}`,
  iconGotUrl: smallIcon(gotItem),
  iconGotStr: String(gotItem.num),
  gotItem,
})
export const smallIcon = ({ tpl }: ItemData) => `img/icon/item${tpl.icon}S`

/**
 * The listeners are attached once in onLoad and read this.data at the moment of the touch, so they
 * follow the cell when it is given another offer.
 */
export class STOShopPannelListCell extends ListCell<CurrencyOffer> {
  first!: Node
  icon!: NativeImg
  gotIcon!: NativeImg
  gotNum!: Label
  costIcon!: NativeImg
  costNum!: Label

  onLoad(): void {
    this.node.on(TouchType.End, () => this.data.onClick(), this)
    this.tipOn(this.gotIcon, () => this.data.gotItem)
    this.tipOn(this.costIcon, () => this.data.costItem)
  }

  /**
   * Takes a function rather than an item because the offer in the cell can change after the
   * listener is attached. Without an item the touch is not stopped and goes on to the cell, which
   * buys.
   */
  private tipOn(icon: NativeImg, item: () => ItemData | undefined): void {
    const look = (event: TouchEvent) => {
      const shown = item()
      if (!shown) return
      // The cell would buy.
      event.stopPropagation()
      ItemTool.itemClick(shown)
    }
    icon.node.on(TouchType.End, look, this)
  }

  override updateData(): void {
    const { isFirst, iconUrl, iconGotUrl, iconGotStr, iconPayUrl, iconPayStr } = this.data
    this.first.active = isFirst
    this.icon.url = iconUrl
    this.gotIcon.url = iconGotUrl
    this.gotNum.string = iconGotStr
    // An offer for real money has no iconPayUrl, so the icon is hidden and its url emptied, which
    // keeps the picture of an earlier offer from staying behind.
    this.costIcon.node.active = !!iconPayUrl
    this.costIcon.url = iconPayUrl ?? ''
    this.costNum.string = iconPayStr
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
