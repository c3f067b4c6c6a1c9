/*
 * Runs a window of eight tabs, its entry and the tabs' dots. Bodies from the server are written
 * into the stores of Game.data.activity, and getTabStates works out from these which tabs are
 * shown. The same pass sets the dots, so asking for the states is never a mere reading. On
 * refreshEnter both this manager and the window go through it, the manager for the dots alone.
 */
import { isWaiting } from '#game/base/data/activity/ACTTaskData'
import { ValueStorageType } from '#game/base/data/activity/ACTValueStorageData'
import { MsgCliActivityCircle, MsgSrvActivity, MsgSrvHeroCall, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import { onTasks } from '#game/play/task/onTasks'
import { ladderState, tabState } from '../tabStates'
import type { ActCView } from './ActCView'
import { ActCNorRankMan, ActCNorShopMan } from './proxies'
import { stored } from './stored'

/** The activities whose tasks light a dot here. */
const watched: readonly number[] = [
  FuncId.AccRecharge,
  FuncId.HeroUpPoster,
  FuncId.HeroUpPosterEx,
  FuncId.PointGoldMission,
]

/**
 * Events, a tab each. Some of its tabs read what the managers of the welfare window and of the calls store from the same
 * message: both are made before this one, and so hear first.
 */
export class ActCMan extends UIMan<ActCView> {
  /**
   * Made together with this manager, one of each for as long as it lives.
   */
  readonly norShopMan = new ActCNorShopMan()
  readonly norRankMan = new ActCNorRankMan()

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'activity/activityCircle', zIndex: UIZindex.Z1, bottomBar: false }
    // The entry follows one dot for each tab. A new tab needs its dot in this list, a place in
    // getTabStates and the same place in CircleTab.
    ETEnterManager.regEnter({
      funcId: FuncId.ActivityCircle,
      onOpen: () => this.open(),
      dotFollowID: [
        DotType.MonthSignEnter,
        DotType.AccRechargeEnter,
        DotType.TimeLimitMainEnter,
        DotType.TimeLimitShopEnter,
        DotType.HeroUpPosterEnter,
        DotType.HeroUpPosterExEnter,
        DotType.ValueStorage,
        DotType.PointGoldEnter,
      ],
      // The entry goes only when all eight tabs are hidden. Asking this goes through the dots as
      // well.
      isDisappear: () => !this.getTabStates().includes(true),
      guideKey: 'zjm_xshuodong',
    })
  }

  override checkOpen(): boolean {
    if (Game.play.func.checkOpen(FuncId.ActivityCircle, false)) return true
    Game.play.notice.showToast({ text: '功能尚未开启' })
    return false
  }

  override getHandlers(): MsgHandlers {
    const { monthSign, timeLimit, callUpGift, valueStorageData } = Game.data.activity
    // For news that needs no storing here: ActivityInfoRec, for one, is put into norTask by
    // ACTMan. A change in the tasks brings no body at all, hence the null.
    const refresh = stored()
    return {
      [MsgSrvStore.ActivityClose]: stored(
        body => monthSign.onClose(body),
        body => timeLimit.onClose(body),
        body => callUpGift.onClose(body),
      ),
      [MsgSrvActivity.ActivityMonthSignBaseRec]: stored(body => monthSign.init(body)),
      [MsgSrvActivity.TimeLimitBaseRec]: stored(body => timeLimit.init(body)),
      [MsgSrvActivity.ValueStorageRec]: stored(body => valueStorageData.init(body)),
      [MsgSrvActivity.ActivityInfoRec]: refresh,
      [MsgSrvHeroCall.HeroUpBaseInfoRec]: refresh,
      [MsgSrvHeroCall.HeroUpBaseInfoAllRec]: refresh,
      ...onTasks(
        funcId => watched.includes(funcId),
        () => refresh(null),
      ),
      [MsgSrvHeroCall.HeroUpGiftRec]: stored(body => callUpGift.init(body)),
      // The icon in the city shows the tabs' dots, also while there is no window to look at its tabs.
      [MsgCliActivityCircle.refreshEnter]: () => void this.getTabStates(),
    }
  }

  // ---- tabs: each says whether it is shown, and sets its dot -------------------------------------------

  /** In the order of the tabs. Every one is asked, also when the first is shown, for the sake of its dot. */
  getTabStates(): boolean[] {
    // The view uses a position in this array as the index of a tab, so the order must match
    // CircleTab. A state put in the middle without changing both would show and hide the wrong
    // tabs.
    return [
      this.getMonthSignTabState(),
      this.getAccRechargeTabState(),
      this.getTimeLimitMainTabState(),
      this.getTimeLimitShopTabState(),
      this.getHeroUpPosterTabState(),
      this.getHeroUpPosterExTabState(),
      this.getValueStorageState(),
      this.getPointGoldState(),
    ]
  }

  getMonthSignTabState(): boolean {
    const { monthSign } = Game.data.activity
    // Two separate questions go to tabState: whether the event runs, answered at once, and whether
    // something can be collected, passed as a function.
    return tabState(FuncId.MonthSign, DotType.MonthSignEnter, !!monthSign.getActivity(), () =>
      monthSign.isAnyThingCanGet(),
    )
  }

  getAccRechargeTabState(): boolean {
    return ladderState(FuncId.AccRecharge, DotType.AccRechargeEnter)
  }

  getTimeLimitMainTabState(): boolean {
    const { timeLimit } = Game.data.activity
    // The main tab needs both a config and time left for the drop. The shop's tab asks for the
    // config only, so it can outlast the drop: with a config and 0 left, this is false while the
    // shop still runs.
    const drops = timeLimit.getConfigId() !== null && timeLimit.getDropLeftTime() > 0
    // One free thing to get is enough for the dot.
    return tabState(FuncId.TimeLimit, DotType.TimeLimitMainEnter, drops, () => timeLimit.getFreeGet().length > 0)
  }

  getTimeLimitShopTabState(): boolean {
    const runs = Game.data.activity.timeLimit.getConfigId() !== null
    // Shares its funcId with the main tab but has a dot of its own, for which it never finds a
    // reason.
    return tabState(FuncId.TimeLimit, DotType.TimeLimitShopEnter, runs, () => false)
  }

  getHeroUpPosterTabState(): boolean {
    // The last two ids are the star gifts and the shop that belong to this poster; they count for
    // its dot, not for whether it is shown.
    return posterState(FuncId.HeroUpPoster, DotType.HeroUpPosterEnter, FuncId.HeroUpStarGift, FuncId.HeroUpLimitShop)
  }

  getHeroUpPosterExTabState(): boolean {
    // A second poster with its own gifts, shop and dot, so both can run side by side without
    // mixing their states.
    const { HeroUpPosterEx, HeroUpStarGiftEx, HeroUpLimitShopEx } = FuncId
    return posterState(HeroUpPosterEx, DotType.HeroUpPosterExEnter, HeroUpStarGiftEx, HeroUpLimitShopEx)
  }

  getValueStorageState(): boolean {
    const { valueStorageData } = Game.data.activity
    const runs = !!valueStorageData.getTaskActivity(FuncId.ValueStorage)
    // A single stage that can be received is enough, whatever the state of the others.
    return tabState(FuncId.ValueStorage, DotType.ValueStorage, runs, () =>
      valueStorageData.getStages().some(({ state }) => state === ValueStorageType.CanReceive),
    )
  }

  getPointGoldState(): boolean {
    return ladderState(FuncId.PointGoldMission, DotType.PointGoldEnter)
  }
}

/**
 * Serves both poster tabs. Only the task activity in norTask decides whether the poster runs; a
 * gift or a shop alone doesn't bring up the tab. For the dot three places are asked in turn, and
 * the first yes ends the search: with a waiting task, neither the gifts nor the shop are looked
 * at. The mission is read inside the function, so it isn't touched before tabState asks.
 */
function posterState(funcId: number, dot: number, gift: number, shop: number): boolean {
  const { norTask, callUpGift, callUpShop } = Game.data.activity
  return tabState(
    funcId,
    dot,
    !!norTask.getTaskActivity(funcId),
    () =>
      isWaiting(norTask.getMission(funcId)[1][1]) ||
      callUpGift.isAnyThingToGet(gift) ||
      callUpShop.isAnyThingToGet(shop),
  )
}
