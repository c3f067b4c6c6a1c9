/*
 * Builds the feature managers of the game and makes them reachable as properties of one object.
 * The list of names and factories is the single source: the constructor runs through it to create
 * the managers, and the types of the properties are derived from the same list. Other code then
 * reaches a manager by its name in the list, as checkLock does with Game.play.notice. Once the
 * last manager exists, one ManInit message tells them all that they can start working together.
 */
import { MsgCliMan } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import { ACTMan } from '#game/play/activity/ACTMan'
import { ActCMan } from '#game/play/activity/circle/ActCMan'
import { ACTLoMan } from '#game/play/activity/login/ACTLoMan'
import { ActCUpstarGiftMan } from '#game/play/activity/upstarGift/ActCUpstarGiftMan'
import { AstrologyMan } from '#game/play/astrology/AstrologyMan'
import { BagMan } from '#game/play/bag/BagMan'
import { HeroSpicesMan } from '#game/play/bag/spices/HeroSpicesMan'
import { SpicesMakingMan } from '#game/play/bag/spices/making/SpicesMakingMan'
import { BattleRoyaleMan } from '#game/play/battleRoyale/BattleRoyaleMan'
import { BuyNumToFunctionMan } from '#game/play/buyNumToFunction/BuyNumToFunctionMan'
import { ChatMan } from '#game/play/chat/ChatMan'
import { DailyCopyMan } from '#game/play/dailyCopy/DailyCopyMan'
import { DailyRechargeMan } from '#game/play/dailyRecharge/DailyRechargeMan'
import { FgMan } from '#game/play/flashGift/FgMan'
import { FriendMan } from '#game/play/friend/FriendMan'
import { GuildBossMan } from '#game/play/guild/boss/GuildBossMan'
import { GuildMan } from '#game/play/guild/GuildMan'
import { FamilyCrestMan } from '#game/play/hero/familyCrest/FamilyCrestMan'
import { HeroMan } from '#game/play/hero/HeroMan'
import { HCHeroCallMan } from '#game/play/heroCall/HCHeroCallMan'
import { GetFurnitureMan } from '#game/play/heroRoom/GetFurnitureMan'
import { HeroRoomMan } from '#game/play/heroRoom/HeroRoomMan'
import { MailMan } from '#game/play/mail/MailMan'
import { ManorInstituteMan } from '#game/play/manor/institute/ManorInstituteMan'
import { ManorMan } from '#game/play/manor/ManorMan'
import { MasterLuMan } from '#game/play/master/lu/MasterLuMan'
import { MasterMan } from '#game/play/master/MasterMan'
import { PositionMan } from '#game/play/position/PositionMan'
import { PositionSetMan } from '#game/play/position/PositionSetMan'
import { RankMan } from '#game/play/rank/RankMan'
import { ResonateTreeMan } from '#game/play/resonateTree/ResonateTreeMan'
import { ShopMan } from '#game/play/shop/ShopMan'
import { SpaceMan } from '#game/play/space/SpaceMan'
import { ClassicMan } from '#game/play/sports/classic/ClassicMan'
import { PointMan } from '#game/play/sports/point/PointMan'
import { SportsMan } from '#game/play/sports/SportsMan'
import { SportStageMan } from '#game/play/sports/stage/SportStageMan'
import { STOFirstPayMan } from '#game/play/store/firstpay/STOFirstPayMan'
import { STOStoreMan } from '#game/play/store/STOStoreMan'
import { TaskMan } from '#game/play/task/TaskMan'
import { TimeHouseMan } from '#game/play/timeHouse/TimeHouseMan'
import { WarorderMan } from '#game/play/warorder/WarorderMan'
import { ElementTempleMan } from '#game/play/wild/elementTemple/ElementTempleMan'
import { FindSweetMapMan } from '#game/play/wild/findSweetMap/FindSweetMapMan'
import { WildLarderMan } from '#game/play/wild/larder/WildLarderMan'
import { WildTrialMan } from '#game/play/wild/trial/WildTrialMan'
import { WildMan } from '#game/play/wild/WildMan'
import { WorldBossMan } from '#game/play/wild/worldBoss/WorldBossMan'
import { WorldBossSpecialMan } from '#game/play/wild/worldBoss/WorldBossSpecialMan'
import { ScenarioMan } from '#game/play/zhuXian/scenario/ScenarioMan'
import { BattleMan } from './battle/BattleMan'
import { BattleTestMan } from './battleTest/BattleTestMan'
import { BottomBarMan } from './city/BottomBarMan'
import { CityMan } from './city/CityMan'
import { TopBarMan } from './city/TopBarMan'
import { CommonMan } from './common/CommonMan'
import { FuncMan } from './func/FuncMan'
import { GMMan } from './gm/GMMan'
import { GuideMan } from './guide/GuideMan'
import { LoginMan } from './login/LoginMan'
import { NoticeMan } from './notice/NoticeMan'
import { PayMan } from './pay/PayMan'
import { ReportMan } from './pay/ReportMan'
import { PlayerMan } from './player/PlayerMan'
import { PreloadMan } from './preload/PreloadMan'
import { StatsMan } from './stats/StatsMan'
import { VideoMan } from './video/VideoMan'
import { ZhuXianMan } from './zhuXian/ZhuXianMan'

/**
 * Every feature manager, in the order in which they are made: handlers of one message run in this order.
 * A manager without a name lives on through the messages that it hears.
 */
export const managers = [
  ['stats', () => new StatsMan()],
  ['preload', () => new PreloadMan()],
  ['gm', () => new GMMan()],
  ['notice', () => new NoticeMan()],
  ['login', () => new LoginMan()],
  ['func', () => new FuncMan()],
  ['common', () => new CommonMan()],
  ['pay', () => new PayMan()],
  ['city', () => new CityMan()],
  ['bottomBar', () => new BottomBarMan()],
  ['topBar', () => new TopBarMan()],
  ['battle', () => new BattleMan()],
  ['battleTest', () => new BattleTestMan()],
  ['zhuXian', () => new ZhuXianMan()],
  ['video', () => new VideoMan()],
  ['rank', () => new RankMan()],
  ['hero', () => new HeroMan()],
  ['player', () => new PlayerMan()],
  ['wild', () => new WildMan()],
  ['wildLarder', () => new WildLarderMan()],
  ['findSweetMap', () => new FindSweetMapMan()],
  ['buyNumToFunction', () => BuyNumToFunctionMan.getIns()],
  ['worldBoss', () => new WorldBossMan()],
  ['worldBossSpecial', () => new WorldBossSpecialMan()],
  ['wildTrial', () => new WildTrialMan()],
  ['scenario', () => new ScenarioMan()],
  ['elementTemple', () => new ElementTempleMan()],
  ['sportPoint', () => new PointMan()],
  ['sprotClassic', () => new ClassicMan()],
  ['SportStage', () => new SportStageMan()],
  ['dailyCopy', () => new DailyCopyMan()],
  ['manor', () => new ManorMan()],
  ['guild', () => new GuildMan()],
  ['guildBoss', () => new GuildBossMan()],
  ['mail', () => new MailMan()],
  ['bag', () => new BagMan()],
  ['shop', () => new ShopMan()],
  ['friend', () => new FriendMan()],
  ['chat', () => new ChatMan()],
  ['positionSet', () => new PositionSetMan()],
  ['astrology', () => new AstrologyMan()],
  ['timeHouse', () => new TimeHouseMan()],
  ['resonateTree', () => new ResonateTreeMan()],
  [null, () => new PositionMan()],
  ['heroCall', () => new HCHeroCallMan()],
  ['familyCrest', () => new FamilyCrestMan()],
  ['master', () => new MasterMan()],
  ['heroRoom', () => new HeroRoomMan()],
  ['heroSpices', () => new HeroSpicesMan()],
  ['getFur', () => new GetFurnitureMan()],
  ['manorInstituteMan', () => new ManorInstituteMan()],
  ['sports', () => new SportsMan()],
  ['warorder', () => new WarorderMan()],
  ['task', () => new TaskMan()],
  ['store', () => new STOStoreMan()],
  ['firstPay', () => new STOFirstPayMan()],
  ['space', () => new SpaceMan()],
  ['masterLu', () => new MasterLuMan()],
  ['spicesMaking', () => new SpicesMakingMan()],
  ['activity', () => new ACTMan()],
  ['activityCircle', () => new ActCMan()],
  ['flashGift', () => new FgMan()],
  ['loginWelfare', () => new ACTLoMan()],
  ['guide', () => new GuideMan()],
  ['report', () => new ReportMan()],
  ['battleRoyale', () => new BattleRoyaleMan()],
  ['upstarGift', () => new ActCUpstarGiftMan()],
  ['dailyRecharge', () => new DailyRechargeMan()],
] as const

/**
 * Leaves out entries whose name is null, here the one for PositionMan, since null can't be the key
 * of a property. This works because the list is declared as const: the names stay literal types
 * and each entry stays a pair. Without that, every name would widen to string or null and the
 * single properties would be lost to the type checker.
 */
type Entry = Exclude<(typeof managers)[number], readonly [null, unknown]>
/**
 * Turns each pair into a typed property: 'func' with a factory for FuncMan becomes func: FuncMan.
 * The type follows what the factory returns, so a new entry in the list is enough and no
 * declaration has to be kept in step by hand. A changed name in the list changes the property too,
 * and the type checker then reports the old uses.
 */
type Managers = { [E in Entry as E[0]]: ReturnType<E[1]> }

/**
 * Merges with the class of the same name and gives it the derived properties. An interface leaves
 * nothing at run time, so the values have to come from initManagers. The compiler doesn't check
 * that they are assigned, which is why names, types and creation share one list.
 */
export interface PlayModule extends Managers {}

/** Holds the managers. While they are made, and in their handlers of `ManInit`, `Game.play` is not there yet. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor fills every member of the list
export class PlayModule {
  constructor() {
    this.initManagers()
  }

  /**
   * Runs synchronously within the constructor. If a factory throws, the error leaves the
   * constructor, the later managers aren't made and ManInit isn't sent.
   */
  private initManagers(): void {
    for (const [name, create] of managers) {
      // The factories are called only here, so importing the list makes no manager. Its order
      // matters: a manager's constructor can count on the ones above it having been made, but not
      // on those below.
      const manager = create()
      // The property appears as soon as its manager is made, one after the other. A manager
      // without a name is created at its place in the order all the same, but this object keeps no
      // reference to it. Names must be unique, because a second entry with the same name would
      // replace the first one's property.
      if (name) Object.assign(this, { [name]: manager })
    }
    // Sent after the loop, so that every manager has been constructed when the first handler runs.
    // Work that needs another manager to exist belongs in such a handler and not in a constructor.
    // Sending it from within the loop would reach only the managers made so far.
    Game.msg.sendCli(MsgCliMan.ManInit)
  }
}
