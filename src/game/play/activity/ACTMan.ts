/*
 * Runs a window of two tabs and keeps its entry current. A server message is first written into
 * norTask or mission in Game.data.activity; then the window, if there is one, is redrawn, and last
 * the entry is told that its state may differ. Whether a tab shows is worked out afresh in
 * getTabStates, which serves both the window and the entry, so no copy of the states is held here
 * that could grow stale.
 */
import { MsgCliCity, MsgCliPlayer, MsgSrvActivity, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import { onTasks } from '#game/play/task/onTasks'
import type { ACTView } from './ACTView'
import { ladderState, tabState } from './tabStates'

/**
 * What welcomes a new player: rewards for calls, and a training of seven days. It also stores every activity whose goals
 * are tasks, for managers that are made after it and so hear later.
 */
export class ACTMan extends UIMan<ACTView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'activity/activity', zIndex: UIZindex.Z1, bottomBar: false }
    ETEnterManager.regEnter({
      funcId: FuncId.Activity,
      onOpen: () => this.open(),
      dotFollowID: [DotType.CallWelfareEnter, DotType.TrainWelfareEnter],
      // One shown tab is enough to keep the entry; it goes only when both states are false.
      isDisappear: () => !this.getTabStates().includes(true),
      guideKey: 'zjm_kfhuodong',
    })
  }

  override checkOpen(): boolean {
    if (Game.play.func.checkOpen(FuncId.Activity, false)) return true
    Game.play.notice.showToast({ text: '功能尚未开启' })
    return false
  }

  override getHandlers(): MsgHandlers {
    const { norTask, mission } = Game.data.activity
    const update =
      <Body>(...stores: ((body: Body) => void)[]) =>
      (body: Body) => {
        // The stores come first, because the redraw and the entry read the very data that they
        // change.
        for (const store of stores) store(body)
        // Without a window the body is still stored, so one that opens later finds the data.
        this.ui?.refAll()
        ETEnterManager.emitActiveState(FuncId.Activity)
      }
    // With no stores the body is ignored, which is why a change in the tasks can pass null.
    const refresh = update()
    return {
      [MsgSrvActivity.ActivityInfoRec]: update(body => norTask.init(body)),
      [MsgSrvActivity.ActivityTrainRec]: update(body => mission.init(body)),
      [MsgSrvStore.ActivityClose]: update(
        body => norTask.onClose(body),
        body => mission.onClose(body),
      ),
      ...onTasks(
        funcId => funcId === FuncId.CallWelfare || funcId === FuncId.TrainWelfare,
        () => refresh(null),
      ),
      [MsgCliPlayer.LevelChange]: refresh,
      [MsgCliCity.firstOpen]: refresh,
    }
  }

  /** In the order of the tabs. Both are asked, for the sake of their dots. */
  getTabStates(): boolean[] {
    return [this.getCallWelfareTabState(), this.getMissionWelfareTabState()]
  }

  getCallWelfareTabState(): boolean {
    return ladderState(FuncId.CallWelfare, DotType.CallWelfareEnter)
  }

  /**
   * The tab runs while mission holds an activity. The search for a reward is handed over as a
   * function, so it isn't made here but left to tabState.
   */
  getMissionWelfareTabState(): boolean {
    const { mission } = Game.data.activity
    return tabState(FuncId.TrainWelfare, DotType.TrainWelfareEnter, !!mission.getActivity(), () =>
      mission.isAnyThingCanGet(),
    )
  }
}
