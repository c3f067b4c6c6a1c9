/*
 * Shows a fragment's tip with buttons for previewing and merging. Either button leads onward and
 * closes the tip. The merge itself runs through FragTipMan, directly or by way of the windows that
 * ask for a result or a count.
 */
import type { Node } from '#engine'
import type { FragData } from '#game/base/data/bag/items'
import { isSet } from '#game/base/tpl/cells'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemTipView } from '../ItemTipView'
import { FragBatchUseMan } from './FragBatchUseMan'
import { FragGiftViewMan } from './FragGiftViewMan'
import { FragGiftZxMan } from './FragGiftZxMan'
import { FragTipMan, UNIVERSAL } from './FragTipMan'
import { mergesOf } from './merges'

export class FragTipView extends ItemTipView<{ propData: FragData }> {
  declare protected item: FragData
  actions!: Node
  btnPreview!: ScaleBtn
  btnMerge!: ScaleBtn

  override getActions(): ClickActions {
    return [...super.getActions(), [this.btnPreview, () => this.preview()], [this.btnMerge, () => this.heCheng()]]
  }

  override onOpen({ propData }: { propData: FragData }): void {
    this.showItem(propData)
    const { btnMerge, btnPreview, actions } = this
    btnMerge.node.active = !!propData.uid
    btnPreview.node.active = isSet(propData.tpl.showItem)
    // The row goes away when neither button has a use.
    actions.active = btnMerge.node.active || btnPreview.node.active
  }

  private preview(): void {
    FragGiftViewMan.getIns().open(this.item)
    this.emitClose()
  }

  /**
   * A universal fragment needs a choice first, so its type is tested before the count. For others,
   * 15 held at 10 each send one merge at once, while 25 allow two and open the count window.
   */
  private heCheng(): void {
    const { item } = this
    if (item.tpl.type === UNIVERSAL) FragGiftZxMan.getIns().open({ fragData: item })
    else if (mergesOf(item) < 2) FragTipMan.getIns().useReq(item)
    else FragBatchUseMan.getIns().open({ fragData: item })
    this.emitClose()
  }
}
