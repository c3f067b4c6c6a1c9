/*
 * Keeps the manor's record and works out bonuses, output and the chance to level up from it.
 * Assigning `data` swaps the record and builds new building objects, which look their own record
 * up here through `getDataById`. The update methods then write the server's news into that same
 * record, so later reads through the building objects see it at once. Figures come from the
 * functions in `rules`, fed with the template tables and the record, while the main story's stage
 * and the VIP level come from `Game.data`.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgCliManor } from '#game/base/msg/MsgDef'
import * as rules from '#game/base/rules/manor'
import { TplType } from '#game/base/tpl/TplType'
import { WealthType } from '#game/base/util/def/Type'
import { TimerTool } from '#game/base/util/TimerTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { AppointmentData } from './AppointmentData'
import { ManorBuildingData } from './ManorBuildingData'
import { ManorBuildingId as Id } from './ManorEnum'
import { ManorLoungeData } from './ManorLoungeData'
import { ManorTeahouseData } from './ManorTeahouseData'
import { ManorWareHouseData } from './ManorWareHouseData'
import type { BuildingRecord, ManorRecord } from './records'
import type { ManorOtherAdditionRow } from './rows'

type Seats = Pick<BuildingRecord, 'housekeeper' | 'members'>
export type OutputRange = [most: number, least: number]

/** The player's manor, and what its buildings add to all that waiting brings. Bonuses are in 1/10000. */
export class ManorData extends AppointmentData {
  /**
   * `getAllDataToList` walks this many ids from `Id.Lounge` on, so those ids have to follow each
   * other without a gap.
   */
  readonly maxType = rules.PRODUCERS
  /**
   * Empty until the first assignment, so `level` reads undefined then; the methods that test it
   * for truth give an empty list or false.
   */
  private record = {} as ManorRecord
  // Each made anew with every manor record.
  ManorApartmentData?: ManorBuildingData
  ManorBakingHouseData?: ManorBuildingData
  ManorCaravanData?: ManorBuildingData
  ManorFarmData?: ManorBuildingData
  ManorHallData?: ManorBuildingData
  ManorInstituteData?: ManorBuildingData
  ManorLoungeData?: ManorLoungeData
  ManorRanchData?: ManorBuildingData
  ManorRestaurantData?: ManorBuildingData
  ManorTeahouseData?: ManorTeahouseData
  ManorTowerData?: ManorBuildingData
  ManorWareHouseData?: ManorWareHouseData

  get data(): ManorRecord {
    return this.record
  }
  set data({ manor }: { manor: ManorRecord }) {
    // Compared by identity: the same object again leaves the buildings and their timers alone, an
    // equal copy rebuilds them.
    if (manor === this.record) return
    this.record = manor
    // What those of the earlier record still waited for.
    for (const timed of [this.ManorTeahouseData, this.ManorWareHouseData]) if (timed) TimerTool.clearAll(timed)
    // From here on the fields lose the earlier objects, so their timers have to be cleared before
    // this point.
    this.ManorApartmentData = new ManorBuildingData(Id.Apartment)
    this.ManorBakingHouseData = new ManorBuildingData(Id.BakingHouse)
    this.ManorCaravanData = new ManorBuildingData(Id.Caravan)
    this.ManorFarmData = new ManorBuildingData(Id.Farm)
    this.ManorHallData = new ManorBuildingData(Id.Hall)
    this.ManorInstituteData = new ManorBuildingData(Id.Institute)
    this.ManorLoungeData = new ManorLoungeData()
    this.ManorRanchData = new ManorBuildingData(Id.Ranch)
    this.ManorRestaurantData = new ManorBuildingData(Id.Restaurant)
    this.ManorTeahouseData = new ManorTeahouseData()
    this.ManorTowerData = new ManorBuildingData(Id.Tower)
    this.ManorWareHouseData = new ManorWareHouseData()
    this.showFunctionDot()
  }

  /**
   * The count of rows serves as the highest level, which holds while levels run from 1 without
   * gaps.
   */
  get maxLv(): number {
    return Game.tpl.getInfo(TplType.ManorBasis).length
  }

  // ---- news from the server ------------------------------------------------------------------------

  updateLvUp({ level }: { level: number }): void {
    this.record.level = level
    this.showFunctionDot()
    Game.msg.sendCli(MsgCliManor.ManorLvUp)
  }

  updateIdMap({ heroIds }: { heroIds: ManorRecord['idMap'] }): void {
    this.record.idMap = heroIds
    this.showFunctionDot()
  }

  updateConditions({ conditions }: { conditions: Record<string, number> }): void {
    if (!this.record.conditions) return
    this.record.conditions.conditionMap = conditions
    Game.msg.sendCli(MsgCliManor.ManorConditions)
  }

  /**
   * `seats` gathers all but `buildingId`, so the number of open seats is stored along with who
   * sits in them.
   */
  updateGridOpenNum({ buildingId, ...seats }: Seats & { buildingId: number; enabledGrids: number }): void {
    this.change(buildingId, seats, MsgCliManor.ManorGridOpen)
  }

  updateFuncOpen({ buildingId, enabled }: { buildingId: number; enabled: boolean }): void {
    this.change(buildingId, { enabled }, MsgCliManor.ManorGridOpen)
  }

  updateAppointment({ buildingId, housekeeper, members }: Seats & { buildingId: number }): void {
    this.change(buildingId, { housekeeper, members }, MsgCliManor.ManorAppointment)
  }

  /**
   * Overwrites just the keys in `news`, so opening a building leaves its seats as they were. This
   * needs `getDataById` to hand out the manor record's own object, since changes to a copy would
   * be lost. For a building without a record nothing is stored and no event goes out.
   */
  private change(
    id: number,
    news: Partial<BuildingRecord>,
    event: typeof MsgCliManor.ManorGridOpen | typeof MsgCliManor.ManorAppointment,
  ): void {
    const record = this.getDataById(id)
    if (!record) return
    Object.assign(record, news)
    this.showFunctionDot(id)
    Game.msg.sendCli(event, { id })
  }

  // ---- what the player has -------------------------------------------------------------------------

  /** A building's record; false for those that nobody can be appointed to. */
  getDataById(buildingId = 0): BuildingRecord | false {
    return rules.buildingOf(this.record, buildingId)
  }

  getAllDataToList(): (BuildingRecord | false)[] {
    // False entries keep their place, so entry 2 is the building `Id.Lounge + 2`; dropping them
    // would shift the ids that `getUpTypeAndNumToList` derives from the index.
    return Array.from({ length: this.maxType }, (_, index) => this.getDataById(Id.Lounge + index))
  }

  getCapitalNum(): number {
    return Game.data.bag.wealth.getNum(WealthType.W9)
  }

  getinformationValueNum(): number {
    return Game.data.bag.wealth.getNum(WealthType.W10)
  }

  // ---- bonuses -------------------------------------------------------------------------------------

  getBasisBonusByIdInTpl(buildingId: number, level = this.record.level): number | undefined {
    const bonus = rules.basisBonus(Game.tpl, buildingId, level)
    // Logged but still returned as undefined, so callers have to cope with a missing bonus.
    if (bonus === undefined) console.error(`building ${buildingId} has no bonus at manor level ${level}`)
    return bonus
  }

  getAppointmentBonusByIdInTpl(buildingId: number): number {
    const record = this.getDataById(buildingId)
    return record ? rules.appointmentBonus(Game.tpl, record) : 0
  }

  /** The steps of each condition that raises the building's output. */
  getOtherBonusTplList(buildingId: number): ManorOtherAdditionRow[][] {
    return rules.conditionsOf(Game.tpl, buildingId)
  }

  getAllBonusById(buildingId: number): number {
    return rules.totalBonus(Game.tpl, this.record, buildingId)
  }

  getMaxBonusById(buildingId: number): number {
    return rules.maxBonus(Game.tpl, buildingId)
  }

  /** What the manor adds to the main story's idle rewards, by resource. */
  getAllBonusByIdToList(): { id: number; bonus: number }[] {
    return this.record.level ? rules.idleBonuses(Game.tpl, this.record) : []
  }

  // ---- output --------------------------------------------------------------------------------------

  getResourcesById(buildingId: number): ItemRecord {
    return ItemTool.splitStr2Arr(Game.tpl.getInfo(TplType.ManorBuilding, buildingId)!.resources)[0]!
  }

  /** A minute's output before the bonus. The institute's differs from minute to minute. */
  getBonusResByZhuxianTpl(buildingId: number): number | OutputRange | undefined {
    const stage = Game.data.zhuXian.id ?? 0
    if (!Game.tpl.getInfo(TplType.ZhuXian, stage)) return undefined
    if (buildingId === Id.Institute) {
      const finds = rules.findsOf(Game.tpl, stage)
      // Largest first: finds of 3, 8 and 5 give [8, 3].
      return [Math.max(...finds), Math.min(...finds)]
    }
    const output = rules.outputOf(Game.tpl, buildingId, this.record.level, stage)
    if (output === undefined) console.error(`building ${buildingId} makes nothing at stage ${stage}`)
    return output
  }

  /** Minutes until the warehouse is full. */
  getHangUpTime(): number {
    return Game.tpl.getInfo(TplType.VipPrivilege, Game.data.player.vip ?? 0)?.manorTime ?? 0
  }

  // ---- the next level ------------------------------------------------------------------------------

  isCanLevelUp(): boolean {
    const { level } = this.record
    const row = level ? Game.tpl.getInfo(TplType.ManorBasis, level) : null
    // The current level's row holds the price of the next level, so the top level has to be ruled
    // out separately: with 30 rows, level 30 finds a row but fails 30 < 30. A missing level gives
    // no row and so false.
    return !!row && level < this.maxLv && this.getCapitalNum() >= ItemTool.splitStr2Arr(row.money)[0]!.num!
  }

  /** Each building's resource with the bonus of this level and of the next as its count. */
  getUpTypeAndNumToList(): [ItemRecord, ItemRecord][] {
    const { level } = this.record
    return this.getAllDataToList().map((_, index) => {
      const id = Id.Lounge + index
      // The spread comes first so that `num` replaces the amount in the cell with the bonus. It
      // asks `rules.basisBonus` directly, so a missing bonus is not logged.
      const at = (level: number) => ({
        ...this.getResourcesById(id),
        num: rules.basisBonus(Game.tpl, id, level),
      })
      // At the top level both entries are equal: with 30 rows, level 30 gives min(31, 30) = 30.
      return [at(level), at(Math.min(level + 1, this.maxLv))]
    })
  }
}
