import type { Node } from '#engine'
import type { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { GuideDefaultComp } from './GuideDefaultComp'

/** The button that turns the bottom bar to its other row. */
const SWITCH = 'd_zhandou'

/** Points at something in one row of the bottom bar: `scriptParam` 0 the lobby's, 1 the battle's. */
export class GuideBottomBarComp extends GuideDefaultComp {
  override getTarget(man: UIMan): Node | null {
    const { scriptParam, targetComponent } = this.guideTpl
    if (Game.play.bottomBar.ui?.mainType === (scriptParam ?? 0)) return super.getTarget(man)
    // The player has turned it already.
    if (targetComponent === SWITCH) this.complete()
    return null
  }
}
