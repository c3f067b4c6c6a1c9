import { Component, type Node, TouchType } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { emFundItemCellState, type FundState } from '#game/base/data/store/StoreSetting'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { ItemGrid } from '#game/base/util/grid/ItemGrid'

/** A reward of a fund: a touch claims it, or tells about it as long as it can't be claimed. */
export class FundSlot extends Component {
  ctx!: Node
  gotted!: Node
  private grid!: ItemGrid
  private claim: (() => void) | null = null

  onLoad(): void {
    this.node.on(TouchType.End, () => (this.claim ? this.claim() : this.grid.clickHandle()), this)
  }

  show(item: ItemData, state: FundState, claim: () => void): void {
    const ready = state === emFundItemCellState.canReceive
    this.grid = GridTool.addItemGrid(item, this.ctx)
    this.grid.touchEnabled = false
    this.grid.showRwdEffect = ready
    this.gotted.active = state === emFundItemCellState.received
    this.claim = ready ? claim : null
  }
}
