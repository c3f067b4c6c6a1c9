/*
 * Puts the icon of one reward into its container, without the scaling under a finger, and covers
 * it with a mask once it was received.
 */
import type { Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { Cell } from '#game/base/ui/comp/Cell'
import { GridTool } from '#game/base/util/grid/GridTool'

/** Something that a checkpoint brings, or has brought. */
export class FsmCheckpointTipCell extends Cell<{ item: ItemRecord; got: boolean }> {
  ctn!: Node
  mask!: Node

  override updateData(): void {
    const { item, got } = this.data
    GridTool.addItemGrid(item, this.ctn).touchScale = false
    this.mask.active = got
  }
}
