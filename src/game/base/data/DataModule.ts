/*
 * Creates the state objects of the features together and holds them for as long as the module
 * lives. `Game.init` puts the module in `Game.data`, through which features also read each other:
 * activity data, for example, asks for task progress, the player's VIP level and the server's
 * time. The fields are readonly, so an object is never swapped for a new one; updates change what
 * is inside it.
 */
import { ActivityData } from '#game/base/data/activity/ActivityData'
import { BattleRoyaleData } from '#game/base/data/battleRoyale/BattleRoyaleData'
import { ChatData } from '#game/base/data/chat/ChatData'
import { DailyCopyData } from '#game/base/data/dailyCopy/DailyCopyData'
import { DailyRechargeData } from '#game/base/data/dailyRecharge/DailyRechargeData'
import { DailyResourceData } from '#game/base/data/dailyResource/DailyResourceData'
import { DecorateData } from '#game/base/data/decorate/DecorateData'
import { FamilyCrestData } from '#game/base/data/familyCrest/FamilyCrestData'
import { FgData } from '#game/base/data/flashGift/FgData'
import { FriendData } from '#game/base/data/friend/FriendData'
import { GuildData } from '#game/base/data/guild/GuildData'
import { HeroCallData } from '#game/base/data/heroCall/HeroCallData'
import { HeroRoomData } from '#game/base/data/heroRoom/HeroRoomData'
import { MailData } from '#game/base/data/mail/MailData'
import { ManorData } from '#game/base/data/manor/ManorData'
import { ResonateTreeData } from '#game/base/data/resonateTree/ResonateTreeData'
import { ShopData } from '#game/base/data/shop/ShopData'
import { SpicesMakingData } from '#game/base/data/spices/SpicesMakingData'
import { SportsData } from '#game/base/data/sports/SportsData'
import { StoreData } from '#game/base/data/store/StoreData'
import { TimeHouseData } from '#game/base/data/timeHouse/TimeHouseData'
import { TujianData } from '#game/base/data/tujian/TujianData'
import { WarOrderData } from '#game/base/data/warorder/WarOrderData'
import { ElementTempleData } from '#game/base/data/wild/ElementTempleData'
import { FindSweetMapData } from '#game/base/data/wild/FindSweetMapData'
import { WildLarderData } from '#game/base/data/wild/WildLarderData'
import { WildTrialData } from '#game/base/data/wild/WildTrialData'
import { WorldBossData } from '#game/base/data/wild/WorldBossData'
import { BagData } from './bag/BagData'
import { BattleData } from './battle/BattleData'
import { CoverGirlData } from './coverGirl/CoverGirlData'
import { LoginData } from './login/LoginData'
import { PlayerData } from './player/PlayerData'
import { PositionData } from './position/PositionData'
import { ServerData } from './server/ServerData'
import { TaskData } from './task/TaskData'
import { VideoData } from './video/VideoData'
import { ZhuXianData } from './zhuXian/ZhuXianData'

/** The client's mirror of what the server knows of the player, one object per feature. */
export class DataModule {
  /**
   * These initialisers run from top to bottom while the module is constructed. `Game.init` assigns
   * `Game.data` only once the factory has returned, and makes `net`, `tpl` and `play` later still,
   * so a data class must look those up in methods that run afterwards, not in its constructor or
   * field initialisers.
   */
  readonly login = new LoginData()
  /**
   * Its `nowTime` is what the savings activity subtracts from an end time to get its countdown.
   */
  readonly server = new ServerData()
  readonly player = new PlayerData()
  readonly bag = new BagData()
  readonly friend = new FriendData()
  readonly mail = new MailData()
  readonly battle = new BattleData()
  readonly chat = new ChatData()
  readonly video = new VideoData()
  readonly resonateTreeData = new ResonateTreeData()
  readonly heroCallData = new HeroCallData()
  readonly tujianData = new TujianData()
  readonly familyCrestData = new FamilyCrestData()
  /**
   * The field's name differs from its class, `HeroRoomData`, so searching for one doesn't find the
   * uses of the other.
   */
  readonly furData = new HeroRoomData()
  /**
   * Shares its name with the class: `new SportsData()` means the import, `Game.data.SportsData`
   * the instance.
   */
  readonly SportsData = new SportsData()
  readonly TimeHouseData = new TimeHouseData()
  readonly dailyCopyData = new DailyCopyData()
  readonly wildLarderData = new WildLarderData()
  readonly findSweetMapData = new FindSweetMapData()
  readonly worldBossData = new WorldBossData()
  readonly wildTrialData = new WildTrialData()
  readonly manorData = new ManorData()
  readonly elementTempleData = new ElementTempleData()
  readonly zhuXian = new ZhuXianData()
  readonly guild = new GuildData()
  readonly position = new PositionData()
  /**
   * Keeps progress by activity and task id; `ACTTaskData` reads a missing item as value 0, not
   * done and not claimed.
   */
  readonly task = new TaskData()
  readonly decorate = new DecorateData()
  readonly store = new StoreData()
  readonly shop = new ShopData()
  readonly coverGirl = new CoverGirlData()
  readonly SpicesMaking = new SpicesMakingData()
  readonly warOrder = new WarOrderData()
  /**
   * Groups the activities' own objects, among them `norTask` and `norShop`, which other activity
   * classes query instead of keeping copies.
   */
  readonly activity = new ActivityData()
  readonly flashGift = new FgData()
  readonly battleRoyale = new BattleRoyaleData()
  readonly dailyRecharge = new DailyRechargeData()
  readonly dailyResource = new DailyResourceData()
}
