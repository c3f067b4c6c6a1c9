import type { Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgCliNotice } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'

/** Stands where a feature will be: its buttons answer instead of failing. */
export class StandIn {
  readonly ui: { node: Node } | null = null
  readonly opened: boolean = false

  open(_param?: unknown): void {
    Game.msg.sendCli(MsgCliNotice.Toast, { text: '此功能即将开放' })
  }

  close(): void {}

  checkOpen(_param?: unknown, _toast = true): boolean {
    return true
  }
}

class FuncStandIn extends StandIn {
  /** Whether a function is open to the player. */
  override checkOpen(_funcId: number, _showToast = true): boolean {
    return true
  }
}

class ReportStandIn extends StandIn {
  selectReport(): void {}
}

/**
 * Every manager that is not built yet. To build one, put `() => new TheMan()` in its place in `PlayModule.ts` and take
 * its line away here.
 */
export const pending = {
  StatsMan: () => new StandIn(),
  GMMan: () => new StandIn(),
  FuncMan: () => new FuncStandIn(),
  CommonMan: () => new StandIn(),
  PayMan: () => new StandIn(),
  CityMan: () => new StandIn(),
  BottomBarMan: () => new StandIn(),
  TopBarMan: () => new StandIn(),
  ZhuXianMan: () => new StandIn(),
  VideoMan: () => new StandIn(),
  RankMan: () => new StandIn(),
  HeroMan: () => new StandIn(),
  PlayerMan: () => new StandIn(),
  WildMan: () => new StandIn(),
  WildLarderMan: () => new StandIn(),
  FindSweetMapMan: () => new StandIn(),
  BuyNumToFunctionMan: () => new StandIn(),
  WorldBossMan: () => new StandIn(),
  WorldBossSpecialMan: () => new StandIn(),
  WildTrialMan: () => new StandIn(),
  ScenarioMan: () => new StandIn(),
  ElementTempleMan: () => new StandIn(),
  PointMan: () => new StandIn(),
  ClassicMan: () => new StandIn(),
  SportStageMan: () => new StandIn(),
  DailyCopyMan: () => new StandIn(),
  ManorMan: () => new StandIn(),
  GuildMan: () => new StandIn(),
  GuildBossMan: () => new StandIn(),
  MailMan: () => new StandIn(),
  BagMan: () => new StandIn(),
  ShopMan: () => new StandIn(),
  FriendMan: () => new StandIn(),
  ChatMan: () => new StandIn(),
  PositionSetMan: () => new StandIn(),
  AstrologyMan: () => new StandIn(),
  TimeHouseMan: () => new StandIn(),
  ResonateTreeMan: () => new StandIn(),
  PositionMan: () => new StandIn(),
  HCHeroCallMan: () => new StandIn(),
  FamilyCrestMan: () => new StandIn(),
  MasterMan: () => new StandIn(),
  HeroRoomMan: () => new StandIn(),
  HeroSpicesMan: () => new StandIn(),
  GetFurnitureMan: () => new StandIn(),
  ManorInstituteMan: () => new StandIn(),
  SportsMan: () => new StandIn(),
  WarorderMan: () => new StandIn(),
  TaskMan: () => new StandIn(),
  STOStoreMan: () => new StandIn(),
  STOFirstPayMan: () => new StandIn(),
  SpaceMan: () => new StandIn(),
  MasterLuMan: () => new StandIn(),
  SpicesMakingMan: () => new StandIn(),
  ACTMan: () => new StandIn(),
  ActCMan: () => new StandIn(),
  FgMan: () => new StandIn(),
  ACTLoMan: () => new StandIn(),
  GuideMan: () => new StandIn(),
  ReportMan: () => new ReportStandIn(),
  BattleRoyaleMan: () => new StandIn(),
  ActCUpstarGiftMan: () => new StandIn(),
  DailyRechargeMan: () => new StandIn(),
}

/** A window manager that callers reach by its class. */
function single<T extends Pick<StandIn, 'open'>>(standIn: T) {
  return { getIns: () => standIn }
}

/** Windows that callers open by `getIns()` and that are not built yet. State of unbuilt features: `base/data/pending.ts`. */
export const pendingWindows = {
  MasterLevelUpMan: single({ open() {} }),
  WealthTipMan: single(new StandIn()),
  PropTipMan: single(new StandIn()),
  FragTipMan: single(new StandIn()),
  EquipTipMan: single(new StandIn()),
  BadgeTipMan: single(new StandIn()),
  SpicesTipMan: single(new StandIn()),
  SpiritTipMan: single(new StandIn()),
  FurnitureTipsMan: single(new StandIn()),
  TreasureTipMan: single(new StandIn()),
  VehicleTipMan: single(new StandIn()),
  /** The camp bindings that a team has, and which camp beats which. */
  PositionBindingMan: single(new StandIn()),
  PositionCampTableMan: single(new StandIn()),
  /** What everybody did in a fight. */
  BattleStatMan: single(new StandIn()),
  /** Changes table rows while the client runs. */
  TplModifyMan: single(new StandIn()),
  /** Where an item comes from. */
  GetWayMan: { getIns: () => ({ toGetWay: (_item: ItemData) => new StandIn().open() }) },
}
