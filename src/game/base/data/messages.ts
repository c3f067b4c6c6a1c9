/*
 * Types the bodies of messages by merging entries into MsgBodies, each keyed by a message id.
 * Where a body is exactly what a method of a state class takes, BodyOf reads it off that method's
 * parameter, so a change to the method changes the message with it; the other bodies are spelled
 * out or built from the small helper types. BodyOf gives never for a member that isn't a function.
 * Only types are imported, so nothing here runs and no import cycle with the data classes arises
 * at run time.
 */
import type {
  MsgCliBag,
  MsgCliBattle,
  MsgCliHero,
  MsgCliPlayer,
  MsgCliTask,
  MsgSrvBag,
  MsgSrvBattle,
  MsgSrvGuide,
  MsgSrvHero,
  MsgSrvPlayer,
  MsgSrvTask,
  MsgSrvZhuXian,
} from '#game/base/msg/MsgDef'
import type { AttrDic } from '#game/base/util/tool/AttrTool'
import type { BagData } from './bag/BagData'
import type { HeroBagData } from './bag/HeroBagData'
import type { BagListBody } from './bag/ItemBagData'
import type {
  BadgeRecord,
  EquipRecord,
  FurnitureRecord,
  GearRecord,
  HeroRecord,
  ItemRecord,
  SpicesRecord,
  TreasureRecord,
  VehicleRecord,
} from './bag/records'
import type { SpicesData } from './bag/SpicesData'
import type { PlayerData } from './player/PlayerData'
import type { Formation, PositionData } from './position/PositionData'
import type { TaskData, TaskGroup, TaskItem, TaskRecord } from './task/TaskData'
import type { PlayTimes, ZhuXianRecord } from './zhuXian/ZhuXianData'

/** The body that an operation of the state takes. */
export type BodyOf<T, K extends keyof T> = T[K] extends (body: infer B) => unknown ? B : never

/**
 * A whole store. The fields of BagListBody are kept, but its list is dropped first and put back
 * with the store's own record type, so that readers get the exact records.
 */
type Full<R extends GearRecord> = { data: Omit<BagListBody, 'list'> & { list: R[] } }
/**
 * New records only. The list lies at the top of the body here, not under data as in Full, so one
 * reader can't serve both.
 */
type Added<R extends GearRecord> = { list: R[] }

/** Template ids of the items touched; absent when the whole store is new. */
type ItemChange = { type: number; list?: number[] }
/**
 * Who wears the piece and in which place. Both are optional, so a listener has to cope with a
 * piece that comes without a wearer.
 */
type Worn = { heroUid?: string; pos?: number }

/**
 * Merging adds to the interface that the message module declares. The computed keys must have
 * literal types, and an id declared twice with different bodies doesn't compile.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliBag.ItemInit]: { type: number }
    [MsgCliBag.ItemChangeNum]: ItemChange
    [MsgCliBag.ItemAddNew]: ItemChange
    [MsgCliBag.ItemDel]: ItemChange
    [MsgCliBag.KuoRong]: { type: number }

    [MsgCliHero.BaseChange]: { uid: string }
    [MsgCliHero.TidChange]: { uid: string }
    /**
     * The hero goes by heroUid here, but by uid in LockChangeReq and in BaseChange.
     */
    [MsgCliHero.LockChange]: { heroUid: string }
    [MsgCliHero.Transfer]: { sourceUid: string; targetUid: string }
    [MsgCliHero.EquipOn]: { heroUid: string; typeList: number[] }
    [MsgCliHero.EquipOff]: { heroUid: string; typeList: number[] }
    [MsgCliHero.EquipLevelUp]: Worn & { equipUid: string }
    [MsgCliHero.EquipGradeUp]: Worn & { equipUid: string }
    [MsgCliHero.EquipMark]: Worn & { equipUid: string }
    [MsgCliHero.EquipRemark]: Worn & { equipUid: string }
    [MsgCliHero.BadgeOn]: { heroUid: string; badgeData: BadgeRecord }
    /**
     * Names the hero alone; SpiritOff and TreasureOff also carry the record that was taken off.
     */
    [MsgCliHero.BadgeOff]: { heroUid: string }
    [MsgCliHero.BadgeLockChange]: { heroUid?: string }
    [MsgCliHero.BadgeLevelUp]: Worn & { badgeUid: string }
    [MsgCliHero.BadgeBreakthrough]: Worn & { badgeUid: string }
    [MsgCliHero.BadgeRecasting]: Worn & { badgeUid: string }
    [MsgCliHero.SpiritOn]: { heroUid: string; spiritData: GearRecord }
    [MsgCliHero.SpiritOff]: { heroUid: string; spiritData: GearRecord }
    [MsgCliHero.SpiritLevelUp]: Worn & { spiritUid: string }
    [MsgCliHero.TreasureOn]: { heroUid: string; treasureData: TreasureRecord }
    [MsgCliHero.TreasureOff]: { heroUid: string; treasureData: TreasureRecord }
    /**
     * Names the treasure by a number, not by a uid, and several heroes at once; the list may be
     * absent.
     */
    [MsgCliHero.TreasureLevelUp]: { herosOn?: string[]; treasureTid: number }
    [MsgCliHero.SpicesOn]: { heroUid: string; spicesData: SpicesRecord; pos: number }
    [MsgCliHero.SpicesOff]: { heroUid: string; posList: number[] }
    /**
     * Carries a SpicesData, whereas SpicesOn carries the plain SpicesRecord.
     */
    [MsgCliHero.SpicesLvUp]: Worn & { spicesData: SpicesData }
    [MsgCliHero.SpicesWashs]: Worn & { spicesData: SpicesData }
    [MsgCliHero.TalentGridUnlock]: { uid: string; pos: number }
    [MsgCliHero.TalentUpdate]: { uid: string; pos: number; tid: number }

    /**
     * True from PlayerData.baseDataInit, false from its level setter. The body has no number, so
     * listeners read the level from PlayerData.
     */
    [MsgCliPlayer.LevelChange]: { init: boolean }
    /** Null when only the power changed. */
    [MsgCliPlayer.CPChange]: { init: boolean } | null
    /** Before and after. */
    [MsgCliPlayer.GradeChange]: {
      grade: [number, number]
      /**
       * Either side is undefined if the leader's attributes had not been worked out at that
       * moment, as while the level is still 0.
       */
      attrDic: [AttrDic | undefined, AttrDic | undefined]
      rewardStr?: string | number | null
    }
    /**
     * PositionData.offHeroUpdate sends this once for each function that lost the hero, after the
     * cell is gone from its data.
     */
    [MsgCliBattle.PositionSetChange]: { funcId: number }
    [MsgCliTask.TaskChange]: { funcId: number; changes: TaskItem[] }

    [MsgSrvBag.ChangeNumRec]: BodyOf<BagData, 'changeNum'>
    [MsgSrvBag.DeleteRec]: BodyOf<BagData, 'delete'>
    [MsgSrvBag.KuoRongRec]: BodyOf<BagData, 'kuoRong'>
    [MsgSrvBag.LianKaiLiBaoDataRec]: BodyOf<BagData, 'lianKaiLiBaoUpdate'>
    [MsgSrvBag.GiftTimesRec]: BodyOf<BagData, 'giftTimesUpdate'>
    [MsgSrvBag.WealthInitRec]: Full<ItemRecord>
    [MsgSrvBag.WealthNewRec]: Added<ItemRecord>
    [MsgSrvBag.PropInitRec]: Full<ItemRecord>
    [MsgSrvBag.PropNewRec]: Added<ItemRecord>
    [MsgSrvBag.HeroInitRec]: Full<HeroRecord>
    [MsgSrvBag.HeroNewRec]: Added<HeroRecord>
    [MsgSrvBag.FragInitRec]: Full<ItemRecord>
    [MsgSrvBag.FragNewRec]: Added<ItemRecord>
    [MsgSrvBag.EquipInitRec]: Full<EquipRecord>
    [MsgSrvBag.EquipNewRec]: Added<EquipRecord>
    [MsgSrvBag.BadgeInitRec]: Full<BadgeRecord>
    [MsgSrvBag.BadgeNewRec]: Added<BadgeRecord>
    [MsgSrvBag.SpiritInitRec]: Full<GearRecord>
    [MsgSrvBag.SpiritNewRec]: Added<GearRecord>
    [MsgSrvBag.TreasureInitRec]: Full<TreasureRecord>
    [MsgSrvBag.TreasureNewRec]: Added<TreasureRecord>
    [MsgSrvBag.VehicleInitRec]: Full<VehicleRecord>
    [MsgSrvBag.VehicleAddRec]: Added<VehicleRecord>
    [MsgSrvBag.KuoRongReq]: { type: number }
    [MsgSrvBag.FurInitRec]: Full<FurnitureRecord>
    [MsgSrvBag.FurAddRec]: Added<FurnitureRecord>
    [MsgSrvBag.SpicesInitRec]: Full<SpicesRecord>
    [MsgSrvBag.SpicesAddRec]: Added<SpicesRecord>

    [MsgSrvHero.UpdateBaseRec]: BodyOf<HeroBagData, 'updateBase'>
    [MsgSrvHero.LockChangeReq]: { uid: string }
    [MsgSrvHero.LockChangeRec]: BodyOf<HeroBagData, 'lockChange'>
    [MsgSrvHero.TransferRec]: BodyOf<HeroBagData, 'transfer'>
    [MsgSrvHero.EquipOnRec]: BodyOf<HeroBagData, 'equipOn'>
    [MsgSrvHero.EquipOffRec]: BodyOf<HeroBagData, 'equipOff'>

    [MsgSrvPlayer.BaseDataRec]: BodyOf<PlayerData, 'baseDataInit'>
    /**
     * Brings the whole book, which replaces the one held; NoteBookWriteReq sends a single entry.
     */
    [MsgSrvPlayer.NoteBookRec]: BodyOf<PlayerData, 'setNoteBook'>
    [MsgSrvPlayer.NoteBookWriteReq]: { key: string; value: unknown }
    [MsgSrvPlayer.StatusDataRec]: BodyOf<PlayerData, 'setStatus'>
    /**
     * Spelled out because PlayerData.cp is an accessor: its type is number, from which BodyOf
     * would make never.
     */
    [MsgSrvPlayer.PowerRec]: { power: number }
    [MsgSrvPlayer.LvExpChangeRec]: BodyOf<PlayerData, 'lvExpChange'>
    [MsgSrvPlayer.UpgradeRec]: BodyOf<PlayerData, 'upgrade'>
    [MsgSrvPlayer.UpgradeVipRec]: BodyOf<PlayerData, 'upgradeVip'>

    /**
     * Keyed by funcId as a string, the same shape that the data setter of PositionData takes.
     */
    [MsgSrvBattle.PositionRec]: { funcPositions: Record<string, Formation> }
    /**
     * The request calls the formation funcPosition, while the reply below, typed by
     * updatePostionData, calls it position.
     */
    [MsgSrvBattle.PositionUpdateReq]: { funcPosition: Formation; notice?: boolean }
    [MsgSrvBattle.PositionUpdateRec]: BodyOf<PositionData, 'updatePostionData'>
    [MsgSrvBattle.PositionOffOneHeroReq]: { heroUid: string }
    [MsgSrvBattle.PositionOffOneHeroRec]: BodyOf<PositionData, 'offHeroUpdate'>
    /** Enemy line-ups, and the power of each. */
    [MsgSrvBattle.CalcEnemyCpReq]: { codes: string[] }
    /**
     * Repeats no codes, so only the order of the array can tie a power to its line-up.
     */
    [MsgSrvBattle.CalcEnemyCpRec]: { powers: number[] }

    [MsgSrvTask.DataRec]: { data: TaskRecord }
    [MsgSrvTask.GroupRec]: { group: TaskGroup }
    /**
     * Same shape as the client's TaskChange, so the changes can be handed on as they are.
     */
    [MsgSrvTask.ChangeRec]: { funcId: number; changes: TaskItem[] }
    [MsgSrvTask.OnePrizeReq]: { funcId: number; taskId: number }
    /**
     * The setter takes the bare value, so its parameter type is wrapped under active here; passing
     * the whole body to the setter doesn't fit. The rewardGot bodies below work the same way.
     */
    [MsgSrvTask.ActiveRec]: { active: BodyOf<TaskData, 'setDailyActive'> }
    [MsgSrvTask.BoxPrizeReq]: { boxId: number }
    [MsgSrvTask.WeekBoxPrizeReq]: { boxId: number }
    [MsgSrvTask.BoxPrizeRec]: { rewardGot: BodyOf<TaskData, 'setDailyRewardGot'> }
    [MsgSrvTask.WeekActiveRec]: { active: BodyOf<TaskData, 'setWeekActive'> }
    [MsgSrvTask.WeekBoxPrizeRec]: { rewardGot: BodyOf<TaskData, 'setWeekRewardGot'> }
    [MsgSrvGuide.CompleteReq]: { tid: number }
    [MsgSrvGuide.DataRec]: { guideIdList?: number[] }
    [MsgSrvGuide.RecordTask]: { type: number }

    [MsgSrvZhuXian.DataRec]: { data: ZhuXianRecord }
    [MsgSrvZhuXian.AdventurePlayTimesResp]: { playTimes: PlayTimes }
  }
}
