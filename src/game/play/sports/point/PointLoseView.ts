/*
 * Adds the points line to the common defeat window.
 */
import type { Label } from '#engine'
import type { BattleResultArgs } from '#game/play/battle/over/ResultView'
import { BattleLoseView } from '../../battle/lose/BattleLoseView'
import type { PointResultArgs } from './PointWinView'
import { pointsText } from './pointsText'

/** Also tells the points that it cost. */
export class PointLoseView extends BattleLoseView {
  labPoints!: Label

  override onOpen(args: BattleResultArgs): void {
    super.onOpen(args)
    // The inherited signature knows no points, hence the cast; PointMan spreads add and points
    // from the server's result into args.
    this.labPoints.string = pointsText(args as PointResultArgs)
  }
}
