/*
 * Maps numeric action ids to functions that open game features. Two tables hold the ids: `here`
 * for windows that open with the bottom bar left alone, `overTab` for windows that need the bar's
 * current tab selected first. `GameAction.do` looks the id up, selects the tab when the id belongs
 * to `overTab`, and passes the found function to `UIMan.leadOn` together with the caller's
 * parameter. An id in neither table ends in a toast that names it. The helpers at the top and
 * bottom build table entries, so they return functions and open nothing while the tables are being
 * built.
 */
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { ActCTimeLimitGiftMan } from '#game/play/activity/timeLimitGift/ActCTimeLimitGiftMan'
import { ActCUpCallPosterTool } from '#game/play/activity/upCallPoster/ActCUpCallPosterTool'
import { DailyResourceShopMan } from '#game/play/dailyResource/DailyResourceShopMan'
import { GuildEnvelopeMan } from '#game/play/guild/envelope/GuildEnvelopeMan'
import { GuildBuildMan } from '#game/play/guild/GuildBuildMan'
import { GuildMemberMan } from '#game/play/guild/GuildMemberMan'
import { GuildShopMan } from '#game/play/guild/shop/GuildShopMan'
import { GuildTalentMan } from '#game/play/guild/talent/GuildTalentMan'
import { ManorHallMan } from '#game/play/manor/hall/ManorHallMan'
import { ManorTeahouseLookMan } from '#game/play/manor/teahouse/ManorTeahouseLookMan'
import { ManorTeahouseMan } from '#game/play/manor/teahouse/ManorTeahouseMan'
import { RankElementTempleMan } from '#game/play/rank/RankElementTempleMan'
import { RankGuildMan } from '#game/play/rank/RankGuildMan'
import { HonourMan } from '#game/play/space/honour/HonourMan'
import { ZhuXianPassRewardMan } from '#game/play/zhuXian/ZhuXianPassRewardMan'
import { LoginNoticeMan } from '../login/LoginNoticeMan'
import { PositionTool } from '../position/PositionTool'

/** What whoever names an action may add: the guild to join, or the job whose blessings to show. */
export interface ActionParam {
  /**
   * Read by action 509 alone, which sends it on as the guild id.
   */
  value?: unknown
  /**
   * Read by action 2702 alone.
   */
  job?: number
}

/**
 * Declaration merging adds the body of this request to the shared `MsgBodies`. `guildId` stays
 * `unknown` because `ActionParam.value` is passed through without being looked at.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvGuild.MyJoinApplyReq]: { guildId: unknown }
  }
}

/**
 * The `undefined` in the value type makes the compiler insist on a check after a lookup, since an
 * id from a table row may have no entry.
 */
type Actions = Readonly<Record<number, ((param: ActionParam | null) => void) | undefined>>

/**
 * Returns the opener instead of running it, so `openShop(60)` can stand in a table as it is.
 * Without an id, as for 3300, the shop gets null.
 */
const openShop = (shopID?: number) => () => Game.play.shop.open(shopID ? { shopID } : null)
/**
 * Compared with `undefined` and not by truthiness, because tab 0 is a real target: `openStore(0)`
 * for 3201 must pass `{ toTab: 0 }`, while `openStore()` for 2200 passes nothing.
 */
const openStore = (toTab?: number) => () => Game.play.store.open(toTab === undefined ? undefined : { toTab })

/** These leave the player where they are. */
const here: Actions = {
  100: () => Game.play.city.open(),
  200: () => Game.play.zhuXian.open(),
  201: () => ZhuXianPassRewardMan.getIns().open(),
  502: () => GuildBuildMan.getIns().open(),
  503: () => GuildMemberMan.getIns().open(),
  507: () => RankGuildMan.getIns().open(),
  509: joinGuild,
  706: () => ManorTeahouseLookMan.getIns().open(),
  // The id's last digit is not the type: 1600 opens type 1 and 1601 type 0.
  1600: () => Game.play.master.open({ type: 1 }),
  1601: () => Game.play.master.open({ type: 0 }),
  1602: () => Game.play.master.open({ type: 2 }),
  1603: () => Game.play.masterLu.open(),
  1700: () => Game.play.bag.open(ItemType.Badge),
  1701: () => Game.play.bag.open(ItemType.Spices),
  1702: () => Game.play.bag.open(ItemType.Frag),
  1703: () => Game.play.bag.open(ItemType.Equip),
  1704: () => Game.play.bag.open(ItemType.Prop),
  1900: () => Game.play.spicesMaking.open(),
  // Known, without a target.
  2000: () => {},
  // The same window and tab as 4100, but without selecting the bottom bar's tab first.
  2100: () => Game.play.activityCircle.open({ toTab: 0 }),
  // An empty function is not the same as no entry: `do` finds it and stays quiet, whereas a
  // removed id would bring up the toast for unknown actions.
  2300: () => {},
  2500: () => {},
  2600: () => Game.play.hero.open(),
  2601: openStoryFormation,
  2602: () => Game.play.hero.open({ index: 2 }),
  3000: () => {},
  3300: openShop(),
  3400: () => Game.play.chat.open(),
  3600: () => LoginNoticeMan.getIns().openNoData(),
  3707: () => HonourMan.getIns().open(),
  3800: () => Game.play.warorder.open(),
  4306: () => Game.play.dailyRecharge.open(),
  4309: () => Game.play.battleRoyale.open(),
  6001: () => Game.play.upstarGift.open(),
  6002: () => DailyResourceShopMan.getIns().open(),
}

/** These stand over the window of the bottom bar's selected tab, which opens first. */
const overTab: Actions = {
  300: () => Game.play.friend.open(),
  // The tabs do not follow the ids here: 400 leads to tab 2, 401 to tab 0 and 402 to tab 1, and
  // only 403 and 404 match their last digit.
  400: () => Game.play.heroCall.open({ toTab: 2 }),
  401: () => Game.play.heroCall.open({ toTab: 0 }),
  402: () => Game.play.heroCall.open({ toTab: 1 }),
  403: () => Game.play.heroCall.open({ toTab: 3 }),
  404: () => Game.play.heroCall.open({ toTab: 4 }),
  500: () => Game.play.guildBoss.open(),
  501: () => Game.play.guild.open(),
  504: () => GuildShopMan.getIns().open(),
  505: () => GuildShopMan.getIns().open({ index: 1 }),
  506: () => GuildTalentMan.getIns().open(),
  508: () => GuildEnvelopeMan.getIns().open(),
  600: () => Game.play.wildTrial.open(),
  601: () => Game.play.wildTrial.open(1),
  700: () => Game.play.manor.open(),
  701: () => ManorTeahouseMan.getIns().open(),
  702: () => Game.play.manorInstituteMan.open(),
  703: () => Game.play.manorInstituteMan.open(ItemType.Badge),
  704: () => Game.play.manor.open(),
  // The hall stands in the manor and asks for nothing itself.
  705: () => Game.play.func.checkOpen(FuncId.Manor) && ManorHallMan.getIns().open(),
  ...numbered(900, 6, tab => Game.play.dailyCopy.open(tab)),
  // 1802 opens the same window, just as 1803 and 2800 share one target and 700 and 704 another. A
  // change to one of a pair does not reach the other.
  1000: () => Game.play.wildLarder.open(),
  1100: () => Game.play.sports.open(),
  1200: () => Game.play.sportPoint.open(),
  1201: () => Game.play.sprotClassic.open(),
  1300: () => Game.play.astrology.open(0),
  1301: () => Game.play.astrology.open(1),
  1400: openShop(60),
  1800: () => Game.play.wild.open(),
  1801: () => Game.play.findSweetMap.open(),
  1802: () => Game.play.wildLarder.open(),
  1803: () => Game.play.worldBoss.open(),
  2200: openStore(),
  // The first two are swapped against their ids: 2400 opens index 1 and 2401 index 0.
  2400: () => Game.play.timeHouse.open({ index: 1 }),
  2401: () => Game.play.timeHouse.open({ index: 0 }),
  2402: () => Game.play.timeHouse.open({ index: 2 }),
  2403: () => Game.play.timeHouse.open({ index: 3 }),
  2700: () => Game.play.resonateTree.open(),
  2701: () => Game.play.resonateTree.open({ index: 1 }),
  // The one entry in this table that reads the parameter. Without a parameter, `job` is undefined
  // and the window opens at index 2 all the same.
  2702: param => Game.play.resonateTree.open({ index: 2, job: param?.job }),
  2800: () => Game.play.worldBoss.open(),
  2900: openStore(2),
  ...numbered(3100, 3, index => Game.play.task.open({ index })),
  3200: () => Game.play.firstPay.open(),
  3201: openStore(0),
  3202: openStore(1),
  3203: openStore(4),
  3204: openStore(6),
  3301: openShop(10),
  3302: openShop(11),
  3303: openShop(12),
  3304: openShop(31),
  3305: openShop(32),
  3306: openShop(13),
  3307: openShop(20),
  3308: openShop(21),
  3309: openShop(22),
  3310: openShop(23),
  // Sits among the shop ids but opens a manager of its own, so the run 3301 to 3310 cannot simply
  // be extended past it.
  3311: () => ActCTimeLimitGiftMan.getIns().open(),
  3500: () => Game.play.video.open(),
  3700: openStore(5),
  3701: openStore(7),
  3702: openStore(8),
  3703: openStore(9),
  3704: openStore(10),
  3705: openStore(11),
  3708: openStore(3),
  3900: () => Game.play.activity.open({ toTab: 0 }),
  3901: () => Game.play.loginWelfare.open(),
  3902: () => Game.play.activity.open({ toTab: 1 }),
  4100: () => Game.play.activityCircle.open({ toTab: 0 }),
  4101: () => Game.play.activityCircle.open({ toTab: 1 }),
  4102: () => Game.play.activityCircle.open({ toTab: 2 }),
  4201: () => ActCUpCallPosterTool.jumpToShopWindow(FuncId.HeroUpLimitShop),
  4202: () => ActCUpCallPosterTool.jumpToGiftWindow(FuncId.HeroUpStarGift),
  4301: () => ActCUpCallPosterTool.jumpToShopWindow(FuncId.HeroUpLimitShopEx),
  4302: () => ActCUpCallPosterTool.jumpToGiftWindow(FuncId.HeroUpStarGiftEx),
  4303: () => Game.play.activityCircle.open({ toTab: 3 }),
  4304: openStore(12),
  4305: openStore(13),
  4307: openStore(14),
  4308: () => Game.play.loginWelfare.open({ toTab: 2 }),
  5000: () => RankElementTempleMan.getIns().open(),
  5001: () => Game.play.elementTemple.open(),
  ...numbered(5002, 6, index => Game.play.familyCrest.open(index + 1)),
}

/** Takes the player to a feature by the number that table rows name. The feature itself refuses who may not enter. */
export class GameAction {
  /**
   * Runs the action with the given number. For 902, the id is found in `overTab`, the bottom bar
   * selects its current tab, and the entry made by `numbered(900, 6, …)` opens the daily dungeons
   * with tab 2.
   */
  static do(actionId: number | null | undefined, param: ActionParam | null = null): void {
    // Null, undefined and 0 all mean that there is no action, so they end here without a toast. An
    // entry with the id 0 could therefore not be reached.
    if (!actionId) return
    // Has to come before the feature is opened, because the feature's window is meant to stand
    // over the tab's window.
    if (actionId in overTab) Game.play.bottomBar.ui?.selectCurrent()
    // `overTab` wins if an id should ever stand in both tables, which agrees with the tab
    // selection above.
    const run = overTab[actionId] ?? here[actionId]
    if (run) UIMan.leadOn(() => run(param))
    else Game.play.notice.showToast({ text: `未知的游戏行为：${actionId}` })
  }
}

/**
 * Makes `count` entries with consecutive ids, each calling `open` with its own index from 0.
 * `numbered(5002, 6, …)` gives 5002 to 5007 with the indexes 0 to 5, and as that caller adds 1,
 * the crests 1 to 6 are opened.
 */
function numbered(first: number, count: number, open: (index: number) => void): Actions {
  return Object.fromEntries(Array.from({ length: count }, (_, index) => [first + index, () => open(index)]))
}

/** Without a guild there is nothing to ask for. */
function joinGuild(param: ActionParam | null): void {
  // A missing parameter or an empty value sends nothing and shows nothing.
  if (param?.value) Game.msg.sendSrv(MsgSrvGuild.MyJoinApplyReq, { guildId: param.value })
}

function openStoryFormation(): void {
  // The background belongs to the stage after the current one: with id 12 it is looked up for 13,
  // and with no id yet for 1.
  const bg = PositionTool.getPositionBg(FuncId.ZhuXian, (Game.data.zhuXian.id ?? 0) + 1)
  Game.play.positionSet.open({ funcId: FuncId.ZhuXian, bg })
}
