import { BagData } from './bag/BagData'
import { BattleData } from './battle/BattleData'
import { CoverGirlData } from './coverGirl/CoverGirlData'
import { LoginData } from './login/LoginData'
import * as pending from './pending'
import { PlayerData } from './player/PlayerData'
import { PositionData } from './position/PositionData'
import { ServerData } from './server/ServerData'
import { TaskData } from './task/TaskData'
import { VideoData } from './video/VideoData'
import { ZhuXianData } from './zhuXian/ZhuXianData'

/** The client's mirror of what the server knows of the player, one object per feature. */
export class DataModule {
  readonly login = new LoginData()
  readonly server = new ServerData()
  readonly player = new PlayerData()
  readonly bag = new BagData()
  readonly friend = new pending.FriendData()
  readonly mail = new pending.MailData()
  readonly battle = new BattleData()
  readonly chat = new pending.ChatData()
  readonly video = new VideoData()
  readonly resonateTreeData = new pending.ResonateTreeData()
  readonly heroCallData = new pending.HeroCallData()
  readonly tujianData = new pending.TujianData()
  readonly familyCrestData = new pending.FamilyCrestData()
  readonly furData = new pending.HeroRoomData()
  readonly SportsData = new pending.SportsData()
  readonly TimeHouseData = new pending.TimeHouseData()
  readonly dailyCopyData = new pending.DailyCopyData()
  readonly wildLarderData = new pending.WildLarderData()
  readonly findSweetMapData = new pending.FindSweetMapData()
  readonly worldBossData = new pending.WorldBossData()
  readonly wildTrialData = new pending.WildTrialData()
  readonly manorData = new pending.ManorData()
  readonly elementTempleData = new pending.ElementTempleData()
  readonly zhuXian = new ZhuXianData()
  readonly guild = new pending.GuildData()
  readonly position = new PositionData()
  readonly task = new TaskData()
  readonly decorate = new pending.DecorateData()
  readonly store = new pending.StoreData()
  readonly shop = new pending.ShopData()
  readonly coverGirl = new CoverGirlData()
  readonly SpicesMaking = new pending.SpicesMakingData()
  readonly warOrder = new pending.WarOrderData()
  readonly activity = new pending.ActivityData()
  readonly flashGift = new pending.FgData()
  readonly battleRoyale = new pending.BattleRoyaleData()
  readonly dailyRecharge = new pending.DailyRechargeData()
  readonly dailyResource = new pending.DailyResourceData()
}
