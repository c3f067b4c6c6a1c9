/*
 * Shows one entry of the mass sale and changes how much of it is picked. The count lives in the
 * entry, which the view also writes when it picks all, so the cell keeps no copy. After each step
 * the cell redraws itself and the view sums up again.
 */
import type { Label, Node } from '#engine'
import type { HoldRepeat } from '#game/base/ui/comp/HoldRepeat'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { viewAround } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { SellEntry } from './batches'
import type { PropsellView } from './PropsellView'

/** Something to sell: its icon adds one, the minus takes one back. */
export class PropsellCell extends ListCell<SellEntry> {
  ctn!: Node
  number!: Label
  /** Covers what was picked. */
  mask!: Node
  sub!: Node
  more!: HoldRepeat
  less!: HoldRepeat

  onLoad(): void {
    this.more.step = () => this.pick(1)
    this.less.step = () => this.pick(-1)
  }

  private get total(): number {
    return this.data.itemData.num ?? 1
  }

  private pick(by: number): void {
    const num = this.data.selectNum + by
    // A step out of range is dropped before anything changes: with 3 of 3 picked, one more would
    // be 4.
    if (num < 0 || num > this.total) return
    this.data.selectNum = num
    this.updateNum()
    ;(viewAround(this.node) as PropsellView).updateView()
  }

  override updateData(): void {
    const { type, tid } = this.data.itemData
    // The icon takes no touches itself, which leaves them to the hold button that adds one.
    GridTool.addItemGrid({ type, tid }, this.ctn).touchEnabled = false
    this.updateNum()
  }

  private updateNum(): void {
    const { selectNum } = this.data
    this.number.string = `${selectNum}/${this.total}`
    this.mask.active = this.sub.active = selectNum > 0
  }
}
