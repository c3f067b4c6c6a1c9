/*
 * Manages the login reward window: how it is displayed, its entry, and the messages that feed its
 * store. The entry's `isDisappear` and `checkOpen` both ask `getLoginWelfareTabState`, so what is
 * offered and what can be opened follow the same test. Messages change the store first and only
 * then have the entry look again, since its state is worked out from that store.
 */
import { MsgSrvActivity, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import { tabState } from '../tabStates'
import type { ACTLoView } from './ACTLoView'

/** Of visits that tasks ask for. */
export const VISIT = 7

export class ACTLoMan extends UIMan<ACTLoView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'activity/loginWelfarePop',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      bgClose: true,
      destroyDelay: 0,
      bottomBar: false,
    }
    ETEnterManager.regEnter({
      funcId: FuncId.LoginWelfare,
      onOpen: () => this.open(),
      dotFollowID: [DotType.LoginWelfareEnter],
      isDisappear: () => !this.getLoginWelfareTabState(),
    })
  }

  override checkOpen(): boolean {
    if (this.getLoginWelfareTabState()) return true
    // A refused visit counts too, so a task that asks for one can be met while no activity runs.
    // An opening that succeeds is recorded by the view's `onOpen` instead.
    Game.data.task.recordTask(VISIT)
    Game.play.notice.showToast({ text: '活动尚未开启' })
    return false
  }

  override getHandlers(): MsgHandlers {
    const { login } = Game.data.activity
    const refresh = () => ETEnterManager.emitActiveState(FuncId.LoginWelfare)
    return {
      [MsgSrvActivity.ActivityLoginInfoRec]: body => {
        login.init(body)
        refresh()
      },
      [MsgSrvStore.ActivityClose]: body => {
        login.onClose(body)
        refresh()
      },
    }
  }

  getLoginWelfareTabState(): boolean {
    const { login } = Game.data.activity
    // The check for rewards is handed over as a function, while whether the activity exists is
    // settled before the call.
    return tabState(FuncId.LoginWelfare, DotType.LoginWelfareEnter, !!login.getActivity(), () =>
      login.isAnyThingCanGet(),
    )
  }
}
