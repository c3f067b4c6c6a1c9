/*
 * Draws one login day as a card with its number, name, picture and state. The row's `icon` is used
 * if there is one; otherwise an item grid is built from `icon1`, and with neither the place stays
 * without a new picture. The panel that owns the cards listens for touches on their nodes.
 */
import { Component, type Label, type Node } from '#engine'
import { LoginDayState } from '#game/base/data/activity/ACTLOData'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { SevenDayLoginRow } from './messages'

/** A day's card. */
export class ACTLoDay extends Component {
  labDay!: Label
  labName!: Label
  icon!: NativeImg
  /** Receives an item where there is no picture. */
  ctn!: Node
  mask!: Node
  /** It waits to be taken. */
  shouchong!: Node
  /**
   * Marks the selected day. The panel sets it, `show` leaves it alone.
   */
  xuanzhong!: Node

  show({ day, awardName, icon, icon1 }: SevenDayLoginRow, state: number): void {
    this.labDay.string = LangTool.getStr('第{s0}天', [day])
    this.labName.string = LangTool.getStr(awardName)
    this.icon.node.active = !!icon
    this.ctn.active = !icon
    if (icon) this.icon.url = `img/activity/sevenlogin/${icon}`
    else if (icon1) {
      const grid = GridTool.addItemGrid(ItemTool.toData(String(icon1)), this.ctn)
      // The grid only stands in for a picture, so touches are left to the card.
      grid.touchEnabled = false
      grid.hideBg()
    }
    this.mask.active = state === LoginDayState.Claimed
    this.shouchong.active = state === LoginDayState.Ready
  }
}
