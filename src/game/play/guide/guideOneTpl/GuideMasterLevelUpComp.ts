/*
 * Adds two endings to the default tap step: the level-up window closes, or the step's own window
 * is found away too often. Both lead to `complete`, which ends the subscription made in
 * `updateGuide`.
 */
import type { Node } from '#engine'
import type { Message } from '#game/base/msg/message'
import { UIEventType } from '#game/base/ui/UIDef'
import type { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { GuideDefaultComp } from './GuideDefaultComp'

const LEVEL_UP = 'master/MasterLevelUp'
/** So many looks for a window that does not come end the step. */
const MOST_LOOKS = 3

/** Lasts until the leader's level-up window closes. */
export class GuideMasterLevelUpComp extends GuideDefaultComp {
  private touchLooks = 0
  private targetLooks = 0

  override updateGuide(): void {
    Game.msg.regMsg(UIEventType.UIManClose, this, this.windowClosed)
    super.updateGuide()
  }

  private windowClosed({ body }: Message<typeof UIEventType.UIManClose>): void {
    if (body.prefab === LEVEL_UP) this.complete()
  }

  override checkUiCanTouch(man: UIMan): boolean {
    // Only looks that find the window neither open nor opening count, and the count is never set
    // back. With 80 ms between looks, the third comes about 160 ms after the first.
    if (isAway(man) && ++this.touchLooks >= MOST_LOOKS) {
      this.complete()
      return false
    }
    return super.checkUiCanTouch(man)
  }

  override getTarget(man: UIMan): Node | null {
    if (isAway(man) && ++this.targetLooks >= MOST_LOOKS) {
      this.complete()
      return null
    }
    return super.getTarget(man)
  }

  override complete(): void {
    // Comes first, so that a later close of the window can't complete the step twice.
    this.unsubscribe()
    super.complete()
  }

  override onDestroy(): void {
    this.unsubscribe()
    super.onDestroy()
  }

  private unsubscribe(): void {
    Game.msg.unregMsg(UIEventType.UIManClose, this, this.windowClosed)
  }
}

const isAway = ({ opened, opening }: UIMan) => !opened && !opening
