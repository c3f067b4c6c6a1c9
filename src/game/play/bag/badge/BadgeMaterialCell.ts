/*
 * Shows a badge as a material with a mask over it when chosen. The touch events of the node lead
 * either to `choose`, which a subclass defines, or to the click handler of the icon's grid.
 */
import type { Node } from '#engine'
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool } from '#game/base/util/MusicTool'
import { showIcon } from '../ItemTipView'

export interface Giveable {
  badgeData: BadgeData
  /**
   * `updateData` copies this to the mask, so after a change the cell must be drawn again.
   */
  select: boolean
}

/** A badge that can be given away: a tap chooses it, a long press tells about it. */
export abstract class BadgeMaterialCell<Item extends Giveable> extends ListCell<Item> {
  icon!: Node
  mask!: Node

  onLoad(): void {
    this.node.on(UIEventType.UIHoldDownClick, this.tap, this)
    this.node.on(UIEventType.UIHoldDown, () => GridTool.getChildGrid(this.icon)?.clickHandle())
  }

  private tap(): void {
    MusicTool.playSound('btn_base')
    this.choose()
  }

  /**
   * Runs after the click sound; the cell changes nothing by itself.
   */
  protected abstract choose(): void

  override updateData(): void {
    showIcon(this.data.badgeData, this.icon)
    this.mask.active = this.data.select
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
