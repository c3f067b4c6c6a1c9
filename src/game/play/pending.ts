import type { Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgCliChat, MsgCliNotice, MsgCliPosition, MsgSrvBag, MsgSrvTask } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgId } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { BattleStory } from './battle/record'
import { ETEnterManager } from './enter/ETEnterManager'
import { FuncId } from './func/FuncId'
import type { PositionSetArgs } from './position/args'
import type { IdleReward } from './zhuXian/messages'

/** Stands where a feature will be: its buttons answer instead of failing. */
class StandIn {
  readonly ui: { node: Node } | null = null
  readonly opened: boolean = false
  readonly opening: boolean = false

  open(_param?: unknown): void {
    Game.msg.sendCli(MsgCliNotice.Toast, { text: '此功能即将开放' })
  }

  close(): void {}

  checkOpen(_param?: unknown, _toast = true): boolean {
    return true
  }
}

/** Stands also for the feature's icon in the city. */
class EntranceStandIn extends StandIn {
  constructor(funcId: number, guideKey?: string) {
    super()
    ETEnterManager.regEnter({ funcId, onOpen: () => this.open(), guideKey })
  }
}

class ChatStandIn extends StandIn {
  constructor() {
    super()
    Game.msg.regMsg(MsgCliChat.Open, this, () => this.open())
  }
}

/** Keeps the client state of a feature up to date, which others read. */
class RelayStandIn extends StandIn {
  constructor(handlers: { [K in MsgId]?: (body: MsgBody<K>) => void }) {
    super()
    for (const [id, handle] of Object.entries(handlers))
      Game.msg.regMsg(id, this, ({ body }) => (handle as (body: unknown) => void)(body))
  }
}

const bagStandIn = () =>
  new RelayStandIn({
    [MsgSrvBag.WealthInitRec]: ({ data }) => Game.data.bag.wealth.init(data),
    [MsgSrvBag.WealthNewRec]: body => Game.data.bag.wealth.addNew(body),
    [MsgSrvBag.PropInitRec]: ({ data }) => Game.data.bag.prop.init(data),
    [MsgSrvBag.PropNewRec]: body => Game.data.bag.prop.addNew(body),
    [MsgSrvBag.ChangeNumRec]: body => Game.data.bag.changeNum(body),
  })

const taskStandIn = () =>
  new RelayStandIn({
    [MsgSrvTask.DataRec]: ({ data }) => void (Game.data.task.taskData = data),
    [MsgSrvTask.ChangeRec]: ({ funcId, changes }) => Game.data.task.updateItem(funcId, changes),
  })

const heroStandIn = () =>
  new RelayStandIn({
    [MsgSrvBag.HeroInitRec]: ({ data }) => Game.data.bag.hero.init(data),
    [MsgSrvBag.HeroNewRec]: body => Game.data.bag.hero.addNew(body),
  })

/** The server sends a player's first heroes, so whoever only waits for a formation goes on at once. */
class PositionSetStandIn extends StandIn {
  constructor() {
    super()
    Game.msg.regMsg(MsgCliPosition.SettingOpen, this, ({ body }) => this.open(body))
  }

  override open(args?: PositionSetArgs): void {
    if (args?.callback) args.callback.run()
    else super.open()
  }
}

/** Nobody says anything yet, so whatever waits for the end of a dialogue goes on at once. */
class ScenarioStandIn extends StandIn {
  override open({ callback }: { task?: number; timing: number; callback?: Handler }): void {
    callback?.run()
  }
}

class MasterLuStandIn extends StandIn {
  /** The stage of the leader's road that the player is at. */
  readonly srvData: { finish: boolean } | null = null
}

/**
 * Every manager that is not built yet. To build one, put `() => new TheMan()` in its place in `PlayModule.ts` and take
 * its line away here.
 */
export const pending = {
  RankMan: () => new StandIn(),
  HeroMan: heroStandIn,
  WildMan: () => new StandIn(),
  WildLarderMan: () => new StandIn(),
  FindSweetMapMan: () => new StandIn(),
  BuyNumToFunctionMan: () => new StandIn(),
  WorldBossMan: () => new StandIn(),
  WorldBossSpecialMan: () => new StandIn(),
  WildTrialMan: () => new StandIn(),
  ScenarioMan: () => new ScenarioStandIn(),
  ElementTempleMan: () => new StandIn(),
  PointMan: () => new StandIn(),
  ClassicMan: () => new StandIn(),
  SportStageMan: () => new StandIn(),
  DailyCopyMan: () => new StandIn(),
  ManorMan: () => new StandIn(),
  GuildMan: () => new StandIn(),
  GuildBossMan: () => new StandIn(),
  MailMan: () => new StandIn(),
  BagMan: bagStandIn,
  ShopMan: () => new StandIn(),
  FriendMan: () => new StandIn(),
  ChatMan: () => new ChatStandIn(),
  PositionSetMan: () => new PositionSetStandIn(),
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
  WarorderMan: () => new EntranceStandIn(FuncId.WarOrder),
  TaskMan: taskStandIn,
  STOStoreMan: () => new StandIn(),
  STOFirstPayMan: () => new StandIn(),
  SpaceMan: () => new StandIn(),
  MasterLuMan: () => new MasterLuStandIn(),
  SpicesMakingMan: () => new StandIn(),
  ACTMan: () => new EntranceStandIn(FuncId.Activity, 'zjm_kfhuodong'),
  ActCMan: () => new EntranceStandIn(FuncId.ActivityCircle, 'zjm_xshuodong'),
  FgMan: () => new StandIn(),
  ACTLoMan: () => new EntranceStandIn(FuncId.LoginWelfare),
  BattleRoyaleMan: () => new EntranceStandIn(FuncId.BattleRoyale),
  ActCUpstarGiftMan: () => new EntranceStandIn(FuncId.UpstarGift),
  DailyRechargeMan: () => new EntranceStandIn(FuncId.DailyRecharge),
}

/** A window manager that callers reach by its class. */
function single<T extends Pick<StandIn, 'open'>>(standIn: T) {
  return { getIns: () => standIn }
}

/** Windows that callers open by `getIns()` and that are not built yet. State of unbuilt features: `base/data/pending.ts`. */
export const pendingWindows = {
  MasterLevelUpMan: single({ open(_rise?: unknown) {} }),
  MasterAttrFullMan: single(new StandIn()),
  GuildEnvelopeMan: single(new StandIn()),
  ZhuXianPassRewardMan: single(new StandIn()),
  /** What waiting brought. */
  ZhuXianHangRewardMan: single({
    open: ({ data }: { data: IdleReward }) => Game.play.notice.showReward({ reward: data.reward }),
  }),
  ZhuXianFastProvisionMan: single(new StandIn()),
  ZhuXianMapMan: single(new StandIn()),
  RankZhuXianMan: single(new StandIn()),
  GuildBuildMan: single(new StandIn()),
  GuildMemberMan: single(new StandIn()),
  GuildShopMan: single(new StandIn()),
  GuildTalentMan: single(new StandIn()),
  RankGuildMan: single(new StandIn()),
  RankElementTempleMan: single(new StandIn()),
  HonourMan: single(new StandIn()),
  ManorHallMan: single(new StandIn()),
  ManorTeahouseMan: single(new StandIn()),
  ManorTeahouseLookMan: single(new StandIn()),
  ActCTimeLimitGiftMan: single(new StandIn()),
  DailyResourceShopMan: single(new StandIn()),
  ClassicInvitationMan: single(new StandIn()),
  ClassicNoticeMan: single(new StandIn()),
  ClassicGiftMan: single(new StandIn()),
  /** The shop and the gifts that belong to a call for one hero. */
  ActCUpCallPosterTool: {
    jumpToShopWindow: (_funcId: number) => new StandIn().open(),
    jumpToGiftWindow: (_funcId: number) => new StandIn().open(),
  },
  /** Another player's page. */
  SpacePlayerMan: single(new StandIn()),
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
  /** Another player's hero, with everything it wears. */
  HeroOBMan: single(new StandIn()),
  /** How heroes become stronger. */
  ZhuXianHeroStrategyMan: single(new StandIn()),
  /** One room of the element temple. */
  ElementTempleCopyMan: single(new StandIn()),
  /** Where an item comes from. */
  GetWayMan: { getIns: () => ({ toGetWay: (_item: ItemData) => new StandIn().open() }) },
}

export const ChatChannel = { TPYE_ZONE: 2, TPYE_CROSS: 20 } as const

/** Turns chat texts into rich text: plain values fill their places, links are not built yet. */
export const ChatContentTool = {
  /** `data` belongs to the links, by their param. */
  getShowStr(text: string, params: readonly { value: unknown }[]): { str: string; data: unknown[] } {
    return {
      str: text.replace(/\{s(\d+)\}/gi, (mark, index) => String(params[Number(index)]?.value ?? mark)),
      data: [],
    }
  },

  /** The text of a system notice. */
  parseSystemContent(id: number, _params: readonly unknown[]): string | undefined {
    const row = Game.tpl.getInfo(TplType.SystemNotice, id)
    return row ? LangTool.getStr(row.content) : undefined
  },

  /** Whether the player may speak there and the replay was posted. */
  shareVideo(
    _channel: number,
    _replay: { replayUid: string; story: BattleStory; name1: string; name2: string },
  ): boolean {
    new StandIn().open()
    return false
  },
}
