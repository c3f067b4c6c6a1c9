/*
 * Describes the hall's window and repaints just the part that a manor message touches. A new name
 * repaints the title, a new level everything, and the remaining messages the list.
 */
import { MsgCliManor } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { buildingWindow } from '../buildingMans'
import type { ManorHallView } from './ManorHallView'

export class ManorHallMan extends SingleUIMan<ManorHallView> {
  override initUIInfo(): void {
    this.uiInfo = buildingWindow('hall/ManorHall')
  }

  override getHandlers(): MsgHandlers {
    // Looks for the view when the message comes, not when the handlers are made, and drops the
    // message if none is open.
    const whileOpen = (act: (view: ManorHallView) => void) => () => {
      if (this.openView) act(this.openView)
    }
    const rows = whileOpen(view => view.updateList())
    return {
      [MsgCliManor.ManorChangeName]: whileOpen(view => view.updateTitle()),
      [MsgCliManor.ManorLvUp]: whileOpen(view => view.updateAll()),
      [MsgCliManor.ManorAppointment]: rows,
      [MsgCliManor.ManorConditions]: rows,
      [MsgCliManor.ManorGridOpen]: rows,
    }
  }
}
