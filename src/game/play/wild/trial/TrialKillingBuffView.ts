/*
 * Lists the buff ids it is opened with and replaces them when new run data arrives while it is
 * open. The cells make their entrance on opening only, so an update does not replay it.
 */
import { MsgCliWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { UIView } from '#game/base/ui/UIView'

/** What the player has chosen in this run. */
export class TrialKillingBuffView extends UIView<number[]> {
  list!: List<number>

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWild.TrialdateRec]: ({ allChoseIds }) => {
        if (this.opened) this.list.datas = allChoseIds
      },
    }
  }

  override onOpen(ids: number[]): void {
    this.list.datas = ids
    this.list.appearCell(0.03)
  }
}
