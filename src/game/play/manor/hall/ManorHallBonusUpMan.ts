/*
 * Describes the bonus window and passes two messages on to it while it is open. One repaints it,
 * the other replaces it by the window for appointing heroes.
 */
import { MsgCliManor, MsgSrvManor } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ManorHallBonusUpView } from './ManorHallBonusUpView'
import { ManorHallStrengthenMan } from './ManorHallStrengthenMan'

export class ManorHallBonusUpMan extends SingleUIMan<ManorHallBonusUpView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'manor/hall/ManorHallBonusUp',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      // The player wants to appoint somebody: now the best heroes are known.
      [MsgSrvManor.ManorHighestHeroDataRec]: () => {
        // The answer may come after the window was closed, and then nothing is opened. The
        // building's id is taken from the view before `close` runs.
        if (!this.openView) return
        ManorHallStrengthenMan.getIns().open(this.openView.id)
        this.close()
      },
      [MsgCliManor.ManorConditions]: () => this.openView?.updateAll(),
    }
  }
}
