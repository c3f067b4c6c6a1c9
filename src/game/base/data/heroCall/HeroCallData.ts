import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgCliHeroCall, MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { type HeroChance, heroChances, starShares } from '#game/base/rules/summon'
import { TplType } from '#game/base/tpl/TplType'
import { HeroCallMode, HeroCallType } from '#game/base/util/def/HeroCallDef'
import { Game } from '#game/Game'
import type { CallStatuses } from '#game/play/heroCall/messages'
import type { MallGoods } from '#game/play/shop/messages'
import { HeroCallHeroUpData } from './HeroCallHeroUpData'
import type { CallPrice } from './rows'

const SLOTS = 3
/** The shop behind the wish of the camp pools. */
export const WISH_MALL = 80
const globals = { callsForWishes: 90001, blessings: 90002, treeForLastBlessing: 90003 } as const

type Wish = number | null

/** The last call that was asked for; the again buttons repeat it. */
export interface CallRequest {
  callbase: CallPrice
  callType: number
  funcId: number
}

const globalOf = (id: number) => Game.tpl.getGlobal(id)

/** The client's copy of what the server knows of a player's calls, wishes and blessings. */
export class HeroCallData {
  /** Absent until the server has told. */
  callTypeStatus: CallStatuses | null = null
  score = 0
  /** Once open, the wish list stays open. */
  isOpenWishList = false
  /** Calls of the best pool until it opens. */
  lastCallCountOfWishList = 50
  wishList: Wish[] = [200701, 200801, 200901]
  /** By slot: the wish came true today and can't be changed. */
  wishListState = [true, false, false]
  superWishHero: Wish = null
  superWishValue = 50
  /** What the blessing takes; 0 when none is left this month. */
  superWishValueMax = 0
  /** Blessings received this month. */
  superWishTime = 0
  /** Calls until a hero of five stars surely comes. */
  lastForceCallOfSuper = 0
  lastForceCallOfUp = 0
  /** The player has made wishes before. */
  wishMark = true
  /** What came in a chain of calls and wasn't shown yet. */
  rewardItems: ItemRecord[] = []
  eliteShopData: MallGoods[] = []
  callReqSave: CallRequest | null = null
  readonly heroUp = new HeroCallHeroUpData()
  private friendCallHeroList: HeroChance[] | null = null
  private superCallHeroList: HeroChance[] | null = null

  init({ data }: MsgBody<typeof MsgSrvHeroCall.BaseDataRec>): void {
    const { callTypeStatus, adMode, remainTimes } = data
    this.callTypeStatus = Object.fromEntries(
      Object.entries(callTypeStatus).map(([type, { lastRefreshTime, freeTimes, callTimes }]) => [
        type,
        { lastRefreshTime, freeTimes, callTimes },
      ]),
    )
    this.score = data.score
    this.openWishList()

    const granted = Object.keys(adMode.heroMap)
      .map(Number)
      .sort((a, b) => a - b)
    const wishes: Wish[] = [...adMode.heros, ...granted.filter(tid => !adMode.heros.includes(tid))]
    this.wishList = Array.from({ length: SLOTS }, (_, slot) => wishes[slot] ?? null)
    this.wishListState = this.wishList.map(tid => tid !== null && granted.includes(tid))

    this.superWishHero = adMode.certainId || null
    this.superWishValue = adMode.times
    this.superWishValueMax = adMode.aim
    this.superWishTime = adMode.gotTimes
    this.wishMark = adMode.wishMark
    this.lastForceCallOfSuper = remainTimes[HeroCallMode.Super] ?? 0
    this.lastForceCallOfUp = remainTimes[HeroCallMode.Up] ?? 0
  }

  /** By calls, or by the VIP level. */
  openWishList(): void {
    const calls = [HeroCallType.Super1, HeroCallType.Super10].reduce(
      (sum, type) => sum + (this.callTypeStatus?.[type]?.callTimes ?? 0),
      0,
    )
    const left = Number(globalOf(globals.callsForWishes)) - calls
    const open = left <= 0 || Game.data.store.vipData.isOpenWishCall()
    this.lastCallCountOfWishList = open ? 0 : left
    if (open) this.isOpenWishList = true
  }

  getShopData({ mallDetail }: { mallDetail: { id: number; itemList: MallGoods[] } }): void {
    if (mallDetail.id === WISH_MALL) this.eliteShopData = mallDetail.itemList
  }

  /** What the shop calls its goods of that row. */
  getEliteTidToUid(tid: number): string | null {
    return this.eliteShopData.find(goods => goods.tid === tid)?.uid ?? null
  }

  // ---- wishes and blessings ------------------------------------------------------------------------

  /** Shown at once; the server's answer puts right what it refuses. */
  saveHeroInWishList(list: readonly Wish[]): void {
    this.wishList = [...list]
    Game.msg.sendCli(MsgCliHeroCall.RefreshWishList)
    Game.msg.sendSrv(MsgSrvHeroCall.SuperCallDesiredHeros, { heros: list.slice(0, SLOTS) })
    Game.msg.sendSrv(MsgSrvHeroCall.BaseDataReq)
  }

  saveSuperWishHero(tid: Wish): void {
    if (tid === null || tid === this.superWishHero || this.superWishLastTime <= 0) return
    this.superWishHero = tid
    Game.msg.sendCli(MsgCliHeroCall.RefreshSuperWish)
    Game.msg.sendSrv(MsgSrvHeroCall.SuperCallBlessedHero, { heroId: tid })
    Game.msg.sendSrv(MsgSrvHeroCall.BaseDataReq)
  }

  /** Blessings left this month. */
  get superWishLastTime(): number {
    const all = String(globalOf(globals.blessings)).split('#').length
    const grown = Game.data.resonateTreeData.getTreeLv() >= Number(globalOf(globals.treeForLastBlessing))
    return all - (grown ? 0 : 1) - this.superWishTime
  }

  isWishListFull(): boolean {
    return this.wishList.every(tid => tid !== null)
  }

  /** Whether the player has that character, whatever its star. */
  getBagOwnedState(tid: number): boolean {
    const protoId = Game.tpl.getInfo(TplType.Hero, tid)?.protoId
    return Game.data.bag.hero.list.some(hero => hero.tpl.protoId === protoId)
  }

  // ---- chances -------------------------------------------------------------------------------------

  /** The share of each star, in the order of the text. */
  getHeroCallWeightGroup(starGroup: string): number[] {
    return starShares(starGroup).map(({ share }) => share)
  }

  getFriendCallHeroList(): HeroChance[] {
    return (this.friendCallHeroList ??= chancesOf(HeroCallType.Friendship1))
  }

  getSuperCallHeroList(): HeroChance[] {
    return (this.superCallHeroList ??= chancesOf(HeroCallType.Super1))
  }

  // ---- rewards -------------------------------------------------------------------------------------

  /** What wasn't shown yet, one entry for each kind and row, in the order of their first mention. */
  getCallReward(): ItemRecord[] {
    const sums = new Map<string, ItemRecord>()
    for (const item of this.rewardItems) {
      const sum = sums.get(`${item.type}:${item.tid}`)
      if (sum) sum.num = (sum.num ?? 1) + (item.num ?? 1)
      else sums.set(`${item.type}:${item.tid}`, { ...item })
    }
    return [...sums.values()]
  }
}

const chancesOf = (callType: number) =>
  heroChances(Game.tpl, Game.tpl.getInfo(TplType.HeroCall, callType)?.starGroup ?? '')
