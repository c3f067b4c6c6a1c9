/*
 * Receives the workshop's server messages, stores what they bring in Game.data.SpicesMaking and
 * has the open window redraw the parts concerned. The data is written before the view is called,
 * because the view's update methods read it back from there. While the window is closed the data
 * is still stored.
 */
import { MsgCliBag, MsgCliHero, MsgSrvSpicesMaking } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { SpicesMakingView } from './SpicesMakingView'

/** The spice workshop: draws spices into a bag of its own. */
export class SpicesMakingMan extends UIMan<SpicesMakingView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spices/spicesMaking/SpicesMaking',
      funcId: FuncId.SpicesMaking,
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }

  override getHandlers(): MsgHandlers {
    const { SpicesMaking } = Game.data
    // A changed item count can change what a draw may be paid with, so only the costs are redrawn.
    const bagChanged = () => this.openView?.updateCost()
    return {
      [MsgSrvSpicesMaking.SpicesMakingDataRec]: body => {
        SpicesMaking.data = body
        this.openView?.updateAll()
        this.sendCli(MsgCliHero.SpicesChange)
      },
      [MsgSrvSpicesMaking.SpicesMakingAllRecordRec]: body => {
        SpicesMaking.logs = body
        // This answer also opens the window when it is closed; logs is filled by then, so onOpen
        // can show the news.
        if (this.openView) this.openView.updateDetails()
        else this.open()
      },
      [MsgSrvSpicesMaking.SpicesMakingBagChangeRec]: ({ tempItems }) => {
        SpicesMaking.data.tempItems = tempItems
        this.openView?.updateList()
        this.openView?.updateCost()
      },
      // The results aren't stored here: without an open window they are dropped.
      [MsgSrvSpicesMaking.SpicesMakingAllPrayPerformRec]: ({ rewardList }) => this.openView?.updateOneList(rewardList),
      [MsgCliBag.ItemChangeNum]: bagChanged,
      [MsgCliBag.ItemAddNew]: bagChanged,
    }
  }
}
