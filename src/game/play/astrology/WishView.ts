/*
 * Sets up BoardView for mall 2 with draw types 3 and 4, and adds a button with its own dot that
 * opens the exchange window.
 */
import type { Node } from '#engine'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { type BoardKind, BoardView } from './BoardView'
import { HunJingHeChengMan } from './hunjing/HunJingHeChengMan'

/** The advanced board, and the way to the exchange of star-up props. */
export class WishView extends BoardView {
  hecheng!: Node
  dotHecheng!: Node
  protected override readonly kind: BoardKind = { mallId: 2, draws: [3, 4], hints: [904034, 904036] }

  override getActions(): ClickActions {
    // The inherited actions are spread in first; without them the board's own buttons would lose
    // their clicks.
    return [...super.getActions(), [this.hecheng, () => HunJingHeChengMan.getIns().open()]]
  }

  protected override canTen(): boolean {
    return Game.play.astrology.getisCanTen()
  }

  protected override showDots(): void {
    super.showDots()
    this.dotHecheng.active = Game.play.astrology.getIsCanHecheng()
  }
}
