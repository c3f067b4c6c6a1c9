/*
 * Opens the crest window and takes in the server's messages about crests. The full list goes
 * straight into the shared crest data, while a single step also makes the open window celebrate.
 * Empty bodies are passed over.
 */
import { MsgSrvFamilyCrest } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { FamilyCrestView } from './FamilyCrestView'
import type { CrestStep } from './messages'

/** The crests of the six camps, and the receiver of all that happens to them. */
export class FamilyCrestMan extends UIMan<FamilyCrestView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/familyCrest/familyCrest',
      funcId: FuncId.FamilyCrest,
      zIndex: UIZindex.Z1,
      destroyDelay: 0,
      bottomBar: false,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvFamilyCrest.FamilyCrestDataRec]: body => body && Game.data.familyCrestData.init(body),
      [MsgSrvFamilyCrest.FamilyCrestNAndURec]: body => body && this.advanced(body),
    }
  }

  /**
   * The data has to be stored first, since `celebrate` redraws the window from it and the level-up
   * window computes its old values from the new sums.
   */
  private advanced(step: CrestStep): void {
    Game.data.familyCrestData.setData(step)
    this.openView?.celebrate(step)
  }
}
