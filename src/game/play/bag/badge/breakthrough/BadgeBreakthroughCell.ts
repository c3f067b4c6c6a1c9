import type { Node } from '#engine'
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import { showIcon } from '../../ItemTipView'

/** A badge that can be given away for the breakthrough. */
export interface BreakMaterial {
  badgeData: BadgeData
  select: boolean
  updateListTip(): void
  /** Whether one more may be chosen. */
  getIsClick(): boolean
}

export class BadgeBreakthroughCell extends ListCell<BreakMaterial> {
  icon!: Node
  mask!: Node

  onLoad(): void {
    this.node.on(UIEventType.UIHoldDownClick, this.tap, this)
    this.node.on(UIEventType.UIHoldDown, () => GridTool.getChildGrid(this.icon)?.clickHandle())
  }

  private tap(): void {
    const { select, getIsClick, updateListTip } = this.data
    MusicTool.playSound('btn_base')
    if (!select && !getIsClick()) {
      Game.play.notice.showToast({ text: '已达到对应数量' })
      return
    }
    this.data.select = this.mask.active = !select
    updateListTip()
  }

  override updateData(): void {
    showIcon(this.data.badgeData, this.icon)
    this.mask.active = this.data.select
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
