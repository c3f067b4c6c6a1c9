/*
 * Ties the battle pass to the rest of the game: it registers the entry, decides whether the pass
 * can be seen and opened, and feeds server replies into the shared war order data. The window is
 * not touched by these replies here; it redraws on client messages of its own.
 */
import { MsgCliFunc, MsgSrvWarOrder } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import { onTasks } from '#game/play/task/onTasks'
import type { WarorderView } from './WarorderView'

export class WarorderMan extends UIMan<WarorderView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'warorder/Warorder',
      zIndex: UIZindex.Z1,
      showType: UIShowType.FullScreen,
      bottomBar: false,
    }
    // The entry opens the window, follows the dots of the pages as well as its own, and asks
    // isDisapper whether to hide.
    ETEnterManager.regEnter({
      funcId: FuncId.WarOrder,
      onOpen: () => this.open(),
      dotFollowID: [
        DotType.WarorderEnter,
        DotType.WarorderBase,
        DotType.WarorderTaskDaily,
        DotType.WarorderTaskWeek,
        DotType.WarorderShop,
      ],
      isDisappear: () => this.isDisapper(),
    })
  }

  /**
   * No current order, or one whose activityId is 0, hides the pass; an id of 7 shows it. Entry and
   * checkOpen share this test, so they cannot disagree.
   */
  isDisapper(): boolean {
    return !((Game.data.warOrder.curOrder?.base.activityId ?? 0) > 0)
  }

  override checkOpen(): boolean {
    return !this.isDisapper()
  }

  /** Turns to a tab of the open window. */
  changePanel(index: number): void {
    // Does nothing while there is no window.
    this.ui?.changePanel(index)
  }

  override getHandlers(): MsgHandlers {
    // Taken once, when the handlers are made; the replies all go into this same object.
    const { warOrder } = Game.data
    return {
      [MsgSrvWarOrder.AllWarOrderResp]: body => warOrder.initData(body),
      [MsgSrvWarOrder.WarOrderResp]: body => warOrder.updateSingleData(body),
      [MsgSrvWarOrder.WarOrderLevelResp]: body => warOrder.updateLevelData(body),
      [MsgSrvWarOrder.WarOrderMallResp]: body => warOrder.updateShopData(body),
      ...onTasks(
        funcId => funcId === FuncId.WarOrder,
        () => warOrder.refreshTaskData(),
      ),
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (funcId === FuncId.WarOrder) ETEnterManager.emitActiveState(funcId)
      },
    }
  }
}
