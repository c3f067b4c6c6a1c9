import { Game } from '#game/Game'
import { BadgeMaterialCell, type Giveable } from '../BadgeMaterialCell'

/** A badge that can be given away for the breakthrough. */
export interface BreakMaterial extends Giveable {
  updateListTip(): void
  /** Whether one more may be chosen. */
  getIsClick(): boolean
}

export class BadgeBreakthroughCell extends BadgeMaterialCell<BreakMaterial> {
  protected override choose(): void {
    const { select, getIsClick, updateListTip } = this.data
    if (!select && !getIsClick()) {
      Game.play.notice.showToast({ text: '已达到对应数量' })
      return
    }
    this.data.select = this.mask.active = !select
    updateListTip()
  }
}
