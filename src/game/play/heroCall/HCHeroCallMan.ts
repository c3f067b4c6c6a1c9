import type { ItemRecord } from '#game/base/data/bag/records'
import {
  MsgCliFunc,
  MsgCliHeroCall,
  MsgCliPlayer,
  MsgSrvHeroCall,
  MsgSrvShop,
  MsgSrvStore,
} from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { HeroCallMode, HeroCallType } from '#game/base/util/def/HeroCallDef'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { HCCallResultMan } from './CallResult/HCCallResultMan'
import type { HCHeroCallView } from './HCHeroCallView'
import type { Summoned } from './messages'

const friendshipTypes: readonly number[] = [HeroCallType.Friendship1, HeroCallType.Friendship10]

/** The window in which heroes are called, and the receiver of everything about it. */
export class HCHeroCallMan extends UIMan<HCHeroCallView> {
  /** Outlives the view. `openFriendCall`: its first page shows the friendship pool next time. */
  readonly cache: { openFriendCall?: boolean } = {}

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroCall/HeroCall',
      zIndex: UIZindex.Z1,
      bottomBar: false,
      soundName: 'open_zhaohuan',
      musicName: 'bgm_ui_zhaohuan',
    }
  }

  override getHandlers(): MsgHandlers {
    const { heroCallData } = Game.data
    const { heroUp } = heroCallData
    /** Their marks shine in the city, too, where no tab looks at them. */
    const lookAtGuests = () => {
      this.getUpCallTabStateFunc1()
      this.getUpCallTabStateFunc2()
      this.ui?.refUpCallTab()
    }
    /** Runs a handler, and then shows or hides the tabs of the heroes of the week. */
    const withTabs =
      <B>(handle: (body: B) => void) =>
      (body: B) => {
        handle(body)
        lookAtGuests()
      }
    return {
      [MsgSrvHeroCall.BaseDataRec]: body => this.baseDataRec(body),
      [MsgCliPlayer.VipChange]: () => {
        heroCallData.openWishList()
        this.sendCli(MsgCliHeroCall.Refresh)
      },
      [MsgSrvHeroCall.CallRec]: ({ type, result, reward, fragments = [] }) => {
        // The page of the camps shows its own.
        if (type !== HeroCallMode.EliteWater)
          this.showResult(
            result,
            [reward, ...fragments].flatMap(({ items }) => items),
          )
      },
      [MsgSrvHeroCall.HeroUpHeroCallRec]: ({ result, reward }) => this.showResult(result, reward.items),
      [MsgSrvShop.ShopRefRec]: body => {
        heroCallData.getShopData(body)
        this.sendCli(MsgCliHeroCall.RefreshEliteWish)
      },
      [MsgSrvHeroCall.HeroUpBaseInfoRec]: withTabs(({ upCallInfo }) => heroUp.init(upCallInfo)),
      [MsgSrvHeroCall.HeroUpBaseInfoAllRec]: withTabs(body => heroUp.initAll(body)),
      [MsgCliFunc.Init]: lookAtGuests,
      [MsgCliFunc.Open]: lookAtGuests,
      [MsgSrvStore.ActivityClose]: withTabs(body => heroUp.onClose(body)),
    }
  }

  private baseDataRec(body: MsgBody<typeof MsgSrvHeroCall.BaseDataRec>): void {
    const { heroCallData } = Game.data
    heroCallData.init(body)
    const { Refresh, RefreshEliteWish, RefreshSuperWish, RefreshWishList } = MsgCliHeroCall
    for (const event of [Refresh, RefreshEliteWish, RefreshSuperWish, RefreshWishList]) this.sendCli(event)
    for (const [type, { freeTimes }] of Object.entries(heroCallData.callTypeStatus!)) {
      const key = `free_call_${type}`
      DotTool.setDot(DotType.HeroCallEnter, key, freeTimes > 0)
      if (friendshipTypes.includes(Number(type))) DotTool.setDot(DotType.HeroCallFriendEnter, key, freeTimes > 0)
    }
  }

  /** A chain of calls, joined by "again", ends in one display of all that it brought. */
  private showResult(result: Summoned[], items: readonly ItemRecord[]): void {
    const { heroCallData } = Game.data
    const resultMan = HCCallResultMan.getIns()
    // A chain that was cut off, as by a new login, leaves nothing to the next one.
    if (!resultMan.opened) heroCallData.rewardItems = []
    let counted = false
    /** Once, however often the player presses "again" before the next call goes out. */
    const count = () => {
      if (!counted) heroCallData.rewardItems.push(...items)
      counted = true
    }
    const finish = () => {
      count()
      const merged = heroCallData.getCallReward()
      heroCallData.rewardItems = []
      if (merged.length) Game.play.notice.showReward({ reward: { items: merged } })
    }
    resultMan.open({ result, onNull: finish, onConfirm: finish, onAgain: count })
  }

  getUpCallTabStateFunc1(): boolean {
    return this.upCallTabState(FuncId.HeroUpHeroCall, DotType.HeroCallHeroUpEnter)
  }

  getUpCallTabStateFunc2(): boolean {
    return this.upCallTabState(FuncId.HeroUpHeroCallEx, DotType.HeroCallHeroUpExEnter)
  }

  /** Whether a hero of the week can be called; the dot shows when something there is free. */
  private upCallTabState(funcId: number, dot: number): boolean {
    const { heroUp } = Game.data.heroCallData
    const open = Game.play.func.checkOpen(funcId, false) && !!heroUp.getActivity(funcId)
    const free = open && [1, 2].some(type => heroUp.getFreeTimes(funcId, type) > 0)
    DotTool.setDot(dot, 'reward get', free || (open && heroUp.isAnyProgressBoxGiftCanGet(funcId)))
    return open
  }
}
