/*
 * Sets up BoardView for mall 1 with draw types 1 and 2, and canTen follows getXYDot.
 */
import { Game } from '#game/Game'
import { type BoardKind, BoardView } from './BoardView'

/** The ordinary board. */
export class MakeAWishView extends BoardView {
  protected override readonly kind: BoardKind = { mallId: 1, draws: [1, 2], hints: [904033, 904035] }

  protected override canTen(): boolean {
    return Game.play.astrology.getXYDot()
  }
}
