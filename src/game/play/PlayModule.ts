import { MsgCliMan } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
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
import { pending } from './pending'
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
  ['rank', pending.RankMan],
  ['hero', pending.HeroMan],
  ['player', () => new PlayerMan()],
  ['wild', pending.WildMan],
  ['wildLarder', pending.WildLarderMan],
  ['findSweetMap', pending.FindSweetMapMan],
  ['buyNumToFunction', pending.BuyNumToFunctionMan],
  ['worldBoss', pending.WorldBossMan],
  ['worldBossSpecial', pending.WorldBossSpecialMan],
  ['wildTrial', pending.WildTrialMan],
  ['scenario', pending.ScenarioMan],
  ['elementTemple', pending.ElementTempleMan],
  ['sportPoint', pending.PointMan],
  ['sprotClassic', pending.ClassicMan],
  ['SportStage', pending.SportStageMan],
  ['dailyCopy', pending.DailyCopyMan],
  ['manor', pending.ManorMan],
  ['guild', pending.GuildMan],
  ['guildBoss', pending.GuildBossMan],
  ['mail', pending.MailMan],
  ['bag', pending.BagMan],
  ['shop', pending.ShopMan],
  ['friend', pending.FriendMan],
  ['chat', pending.ChatMan],
  ['positionSet', pending.PositionSetMan],
  ['astrology', pending.AstrologyMan],
  ['timeHouse', pending.TimeHouseMan],
  ['resonateTree', pending.ResonateTreeMan],
  [null, pending.PositionMan],
  ['heroCall', pending.HCHeroCallMan],
  ['familyCrest', pending.FamilyCrestMan],
  ['master', pending.MasterMan],
  ['heroRoom', pending.HeroRoomMan],
  ['heroSpices', pending.HeroSpicesMan],
  ['getFur', pending.GetFurnitureMan],
  ['manorInstituteMan', pending.ManorInstituteMan],
  ['sports', pending.SportsMan],
  ['warorder', pending.WarorderMan],
  ['task', pending.TaskMan],
  ['store', pending.STOStoreMan],
  ['firstPay', pending.STOFirstPayMan],
  ['space', pending.SpaceMan],
  ['masterLu', pending.MasterLuMan],
  ['spicesMaking', pending.SpicesMakingMan],
  ['activity', pending.ACTMan],
  ['activityCircle', pending.ActCMan],
  ['flashGift', pending.FgMan],
  ['loginWelfare', pending.ACTLoMan],
  ['guide', () => new GuideMan()],
  ['report', () => new ReportMan()],
  ['battleRoyale', pending.BattleRoyaleMan],
  ['upstarGift', pending.ActCUpstarGiftMan],
  ['dailyRecharge', pending.DailyRechargeMan],
] as const

type Entry = Exclude<(typeof managers)[number], readonly [null, unknown]>
type Managers = { [E in Entry as E[0]]: ReturnType<E[1]> }

export interface PlayModule extends Managers {}

/** Holds the managers. While they are made, and in their handlers of `ManInit`, `Game.play` is not there yet. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor fills every member of the list
export class PlayModule {
  constructor() {
    this.initManagers()
  }

  private initManagers(): void {
    for (const [name, create] of managers) {
      const manager = create()
      if (name) Object.assign(this, { [name]: manager })
    }
    Game.msg.sendCli(MsgCliMan.ManInit)
  }
}
