/*
 * Adds the points line to the common victory window as its tip.
 */
import type { BattleResultArgs } from '#game/play/battle/over/ResultView'
import { BattleWinView } from '#game/play/battle/win/BattleWinView'
import { pointsText } from './pointsText'

export type PointResultArgs = BattleResultArgs & { add: number; points: number }

/** Also tells the points that it brought. */
export class PointWinView extends BattleWinView<PointResultArgs> {
  override onOpen(args: PointResultArgs): void {
    // The tip follows the spread and so replaces one in args, which itself stays unchanged.
    super.onOpen({ ...args, tip: pointsText(args) })
  }
}
