import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'

/** Frames in which a tutorial or a celebration begins that follows the same event. */
const FOLLOW_UPS = 3

/** Popups, fights and stories; bars, toasts and the pages behind them don't count. */
const holdsAttention = (man: UIMan) =>
  man === Game.play.guide || [UIZindex.Z2, UIZindex.MsgBox].some(layer => layer === man.uiInfo.zIndex)

/** Lets an offer open by itself, unless the player is busy with something else. */
export function offerWhenFree(caller: object, offer: () => void): void {
  const show = () => {
    if (!UIMan.doOpenList.some(holdsAttention)) offer()
  }
  TimerTool.frameOnce(FOLLOW_UPS, caller, show)
}
