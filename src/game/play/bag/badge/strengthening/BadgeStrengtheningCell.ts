/*
 * Picks or returns one unit of a badge material per call, and refuses more with a toast once the
 * material's handler reports no room.
 */
import { Game } from '#game/Game'
import { MaterialCell } from '../../MaterialCell'
import { leftOf } from '../../materials'
import type { BadgeMaterial } from './materials'

export const WASTE = '已满级，不可添加，再加就浪费了'

export class BadgeStrengtheningCell extends MaterialCell<BadgeMaterial> {
  protected more(): void {
    if (!this.data.getChangeLvNum().isUp) Game.play.notice.showToast({ text: WASTE })
    else if (leftOf(this.data)) this.pick(1)
  }

  protected putBack(): void {
    this.pick(-1)
  }

  private pick(by: number): void {
    // The count changes first, so the handler and the redrawn number both see the new amount.
    this.data.selectNum += by
    this.data.updateLvUp(by)
    this.updateNum()
  }
}
