/*
 * Owns the store window, registers its entrance and takes in the server's store messages. As a
 * rule a message body is first written into its part of `Game.data.store`, then a dot is worked
 * out from it, and last a client message asks for a refresh. That order matters, because the dots,
 * and whoever answers the refresh, read the data just written. The reward message of a fund opens
 * the reward window instead.
 */
import { MsgCliPlayer, MsgCliStore, MsgCliZhuXian, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { DailyResourceMan } from '#game/play/dailyResource/DailyResourceMan'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import { STOCoincatMan } from './coincat/STOCoincatMan'
import { STOHeroCheapMan } from './herocheap/STOHeroCheapMan'
import { STORewardMan } from './STORewardMan'
import type { STOStoreView } from './STOStoreView'

/** The store, where everything is sold that costs real money, and the receiver of what the server says about it. */
export class STOStoreMan extends UIMan<STOStoreView> {
  readonly heroCheapMan = new STOHeroCheapMan(this)
  readonly coincatMan = new STOCoincatMan(this)
  readonly dailyResource = new DailyResourceMan(this)
  /** Outlives the view: the privilege that a tutorial wants to point at. */
  readonly cache: { privilegeGuideKey?: string | null } = {}

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'store/Store', zIndex: UIZindex.Z1, bottomBar: false }
    // The entrance follows the dots of the single pages; the handlers below set those for VIP,
    // fund, spree and month.
    ETEnterManager.regEnter({
      funcId: FuncId.Store,
      onOpen: () => this.open(),
      dotFollowID: [
        DotType.StoreVipEnter,
        DotType.StoreFundEnter,
        DotType.StoreSpreeEnter,
        DotType.StoreMonthEnter,
        DotType.StoreCoincatEnter,
        DotType.StoreHeroCheapEnter,
        DotType.DailyResourceEnter,
      ],
      guideKey: 'zjm_jiaoyifang',
    })
  }

  /**
   * Tells the player by a toast when the store is locked, so even a call that only wants the
   * answer can be seen on screen.
   */
  override checkOpen(): boolean {
    if (Game.play.func.checkOpen(FuncId.Store, false)) return true
    Game.play.notice.showToast({ text: '功能尚未开启' })
    return false
  }

  override getHandlers(): MsgHandlers {
    // Read once, when the handlers are built. They keep filling these same objects through their
    // init methods, so an object replaced in `Game.data.store` later on would no longer be reached
    // from here.
    const { vipData, fundData, spreeData, storeData, monthData, privilegeData } = Game.data.store
    return {
      [MsgSrvStore.VipDataRec]: ({ data }) => {
        vipData.init(data)
        // One unclaimed reward is enough: true and false together light the dot, while all true,
        // or no entries, put it out.
        const waiting = Object.values(vipData.isGotDailyReward).includes(false)
        DotTool.setDot(DotType.StoreVipEnter, 'DailyReward', waiting)
        this.sendCli(MsgCliStore.RefreshVip)
      },
      [MsgCliPlayer.VipChange]: () => this.sendCli(MsgCliStore.RefreshVip),
      [MsgSrvStore.DisposableFundRec]: body => {
        fundData.initDisposableFundData(body)
        this.checkFundDots()
        this.sendCli(MsgCliStore.RefreshDisposableFund)
      },
      // Level and `IDChange` bring no new fund data; the dots are worked out again from what is
      // stored.
      [MsgCliPlayer.LevelChange]: () => this.checkFundDots(),
      [MsgCliZhuXian.IDChange]: () => this.checkFundDots(),
      [MsgSrvStore.CirculationFundRec]: body => {
        fundData.initCirculaTionFundData(body)
        const open = Game.play.func.checkOpen(FuncId.StoreFund, false)
        // A locked fund keeps its dot off, even if its data hold something to claim.
        DotTool.setDot(DotType.StoreFundEnter, 'circulation', open && fundData.isHaveAnyThingToGetCircu())
        this.sendCli(MsgCliStore.RefreshCirculationFund)
      },
      [MsgSrvStore.DisposableFundGotAwardRec]: body => this.receiveReward(body),
      [MsgSrvStore.SpreeInfoRec]: body => {
        spreeData.init(body)
        DotTool.setDot(DotType.StoreSpreeEnter, 'free', spreeData.isAnyThingFreeUnGoteedAll())
        this.sendCli(MsgCliStore.RefreshSpree)
      },
      [MsgSrvStore.StoreInfoRec]: body => {
        storeData.init(body)
        this.sendCli(MsgCliStore.RefreshGlass)
      },
      [MsgSrvStore.MonthInfoRec]: body => {
        monthData.init(body)
        DotTool.setDot(DotType.StoreMonthEnter, 'got', monthData.isAnyCanGetAward())
        this.sendCli(MsgCliStore.RefreshMonth)
      },
      [MsgSrvStore.privilegeRec]: body => {
        privilegeData.init(body)
        // One of them brings free supplies.
        Game.data.zhuXian.checkFastDot()
      },
    }
  }

  /**
   * Each fund gets a key of its own, such as `disposable_3` for id 3, so that switching one off
   * leaves the others lit under the shared `StoreFundEnter`.
   */
  private checkFundDots(): void {
    const { fundData } = Game.data.store
    for (const id of Object.keys(fundData.disposableFundData)) {
      const row = Game.tpl.getInfo(TplType.StoreDisposableFund, id)
      // An id without a row in the tables counts as off, and the test has to come first because
      // `row.funcId` is read next.
      const on = !!row && Game.play.func.checkOpen(row.funcId, false) && fundData.isHaveAnyThingToGet(id)
      DotTool.setDot(DotType.StoreFundEnter, `disposable_${id}`, on)
    }
  }

  /** A free reward of a fund, beside what its buyers get as well. */
  private receiveReward(body: MsgBody<typeof MsgSrvStore.DisposableFundGotAwardRec>): void {
    const reward = Game.tpl.getInfo(TplType.StoreDisposableFundReward, body.itemTid)
    // The reward's `type` leads to its fund, and the first match is taken. Without a match `fund`
    // is undefined, and the window gets no terms.
    const fund = Game.tpl.getInfo(TplType.StoreDisposableFund, null, { type: reward?.type ?? 0 })[0]
    // The body is spread first, so `extra` and `type` below win over fields of the same name.
    STORewardMan.getIns().open({
      ...body,
      extra: ItemTool.toDatas(reward?.specialReward),
      type: fund && LangTool.getStr('购买高级{s0}后可额外获得', [LangTool.getStr(fund.name)]),
    })
  }
}
