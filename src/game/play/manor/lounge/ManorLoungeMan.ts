/*
 * Describes the lounge's window and keeps it current while it is open. A change of conditions
 * redraws the reward alone; an appointment in the lounge or a new manor level renews the dot as
 * well.
 */
import { ManorBuildingId } from '#game/base/data/manor/ManorEnum'
import { MsgCliManor } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { buildingWindow } from '../buildingMans'
import type { ManorLoungeView } from './ManorLoungeView'

export class ManorLoungeMan extends SingleUIMan<ManorLoungeView> {
  override initUIInfo(): void {
    this.uiInfo = buildingWindow('lounge/ManorLounge')
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliManor.ManorConditions]: () => this.openView?.updateReward(),
      [MsgCliManor.ManorAppointment]: ({ id }) => id === ManorBuildingId.Lounge && this.refresh(),
      [MsgCliManor.ManorLvUp]: () => this.refresh(),
    }
  }

  private refresh(): void {
    const { openView } = this
    if (!openView) return
    openView.updateReward()
    Game.data.manorData.showFunctionDot(ManorBuildingId.Lounge)
    // Comes last, because it only reads the dot list and works nothing out.
    openView.updateDot()
  }
}
