import type { Node } from '#engine'
import type { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { GuideDefaultComp } from './GuideDefaultComp'

/** A step of the leader's road that is needless once the stage is finished. */
export class GuideMasterLuComp extends GuideDefaultComp {
  override getTarget(man: UIMan): Node | null {
    if (!Game.play.masterLu.srvData?.finish) return super.getTarget(man)
    const { ui } = this
    // The next step may wait for the same window, which is open already.
    ui.openUIName = this.guideTpl.openUIName ?? ''
    this.complete()
    ui.openUIName = ''
    return null
  }
}
