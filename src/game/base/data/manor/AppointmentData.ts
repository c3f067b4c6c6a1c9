/*
 * Works out which of the player's heroes suit each manor building, whether its seats could be
 * filled better, and which red dots follow from that. The concrete class supplies the manor's
 * records and the data of single buildings. `ShowHall` judges the opened buildings and stores the
 * result in `HallDotList`, which `ShowInstitute` reads, so the hall has to be looked at first, as
 * `showFunctionDot` does. Each look leaves its result in `DotList`, from which `showDot` derives
 * the mark at the manor's entrance.
 */
import { charactersOf, ratings } from '#game/base/rules/manor'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type { HeroRow } from '../rows/heroes'
import { ManorBuildingId as Id } from './ManorEnum'
import type { ManorLoungeData } from './ManorLoungeData'
import type { ManorTeahouseData } from './ManorTeahouseData'
import type { ManorWareHouseData } from './ManorWareHouseData'
import type { BuildingRecord, ManorRecord } from './records'

/** A hero whom a building takes, by its template id. */
export interface Candidate {
  tid: number
  tpl: HeroRow
}

/**
 * The id of the global setting that holds the amount, not the amount itself.
 */
const SMELTING_NEEDED = 702

/** Who may serve where in the manor, and the marks that tell what can be done there. */
export abstract class AppointmentData {
  /** By building: whether its seats could be filled better. Null until that was looked at. */
  HallDotList: Record<number, boolean> | null = null
  /** By building: whether something waits there. Any of them lights the manor's entrance. */
  readonly DotList: Record<number, boolean> = Object.fromEntries(Object.values(Id).map(id => [id, false]))

  abstract readonly data: ManorRecord
  abstract ManorLoungeData?: ManorLoungeData
  /**
   * May be absent; `showFunctionDot` then skips that building's look.
   */
  abstract ManorTeahouseData?: ManorTeahouseData
  abstract ManorWareHouseData?: ManorWareHouseData
  abstract getDataById(buildingId: number): BuildingRecord | false
  abstract getAllDataToList(): (BuildingRecord | false)[]
  abstract isCanLevelUp(): boolean

  // ---- appointments --------------------------------------------------------------------------------

  /** Whether a character is one of the building's own housekeepers. */
  isHousekeeper(protoId: number, buildingId: number): boolean {
    const { own } = ratings(Game.tpl, buildingId)
    // Compares characters, not template ids, so the hero's star plays no part.
    return !!own && charactersOf(own).includes(protoId)
  }

  /** The player's heroes whom the building takes, the plainest first. */
  getHeroData(buildingId: number): Candidate[] {
    const { own, all } = ratings(Game.tpl, buildingId)
    if (!own || !all) return []
    const { idMap = {} } = this.data
    return charactersOf(all)
      .flatMap(protoId => {
        // `idMap` leads from a character to the template id of the player's hero; characters
        // without an entry drop out.
        const tpl = idMap[protoId] && Game.tpl.getInfo(TplType.Hero, idMap[protoId])
        // The star of the building's `own` rating is the minimum for all candidates, housekeepers
        // or not: if it is 4, a hero of 3 stars is left out.
        return tpl && tpl.star >= own.star ? [{ tid: tpl.id, tpl }] : []
      })
      .sort((a, b) => a.tpl.star - b.tpl.star || a.tid - b.tid)
  }

  isHaveTid(list: readonly Candidate[], protoId: number): Candidate | false {
    return list.find(({ tpl }) => tpl.protoId === protoId) ?? false
  }

  /** The building where a hero serves. */
  getIsBattle({ tid }: { tid: number }): number | null {
    // Matches template ids, as `housekeeper` and `members` hold them. Records that are `false` are
    // passed over.
    const at = this.getAllDataToList().find(
      record => record && (record.housekeeper === tid || record.members.includes(tid)),
    )
    return at ? at.id : null
  }

  /**
   * Tests run from cheap certainties to comparisons, and their order matters: a swap inside the
   * building needs no free hero, while everything after the check of `free` does.
   */
  private canImprove({ id, enabledGrids, housekeeper, members }: BuildingRecord): boolean {
    if (!enabledGrids) return false
    // Heroes who serve in any building, this one included, aren't free.
    const free = this.getHeroData(id).filter(hero => this.getIsBattle(hero) === null)
    const own = ({ protoId }: HeroRow) => this.isHousekeeper(protoId, id)
    // A tid of 0 stands for an empty seat and has no row.
    const rowOf = (tid: number) => (tid ? Game.tpl.getInfo(TplType.Hero, tid) : null)
    const keeper = rowOf(housekeeper)
    const serving = members.flatMap(tid => rowOf(tid) ?? [])
    const ownKeeper = !!keeper && own(keeper)
    // One of the building's own housekeepers sits on a member's seat while the keeper's is empty
    // or held by another: trading places is enough.
    if (!ownKeeper && serving.some(own)) return true
    if (!free.length) return false
    // An empty seat and a free hero suffice. With no members listed, more than one enabled grid is
    // required, as the housekeeper takes one.
    if (!keeper || members.includes(0) || (!members.length && enabledGrids > 1)) return true
    // All seats are taken, so a free hero must beat someone. One of the building's own replaces an
    // outsider as keeper whatever the stars, but another own keeper only with more stars; a member
    // of 4 stars yields to any candidate of 5.
    return free.some(
      ({ tpl }) =>
        (own(tpl) && (!ownKeeper || tpl.star > keeper.star)) || serving.some(member => tpl.star > member.star),
    )
  }

  // ---- red dots ------------------------------------------------------------------------------------

  ShowHall(): void {
    const opened = this.getAllDataToList().filter(record => record && record.enabled) as BuildingRecord[]
    // Rebuilt from scratch, so buildings that aren't enabled have no entry, which reads as no
    // mark.
    this.HallDotList = Object.fromEntries(opened.map(record => [record.id, this.canImprove(record)]))
    const on = this.isCanLevelUp() || Object.values(this.HallDotList).some(Boolean)
    DotTool.setDot(DotType.ManorHallEnter, '庄园大厅', on)
    this.DotList[Id.Hall] = on
    this.showDot()
  }

  ShowInstitute(): void {
    const record = this.getDataById(Id.Institute)
    // Until the institute is enabled, its dots and its `DotList` entry stay as they were.
    if (!record || !record.enabled) return
    const enough = Game.data.bag.badge.meltingNum >= Number(Game.tpl.getGlobal(SMELTING_NEEDED))
    const on = enough || !!this.HallDotList?.[Id.Institute]
    DotTool.setDot(DotType.ManorInstituteEnter, '庄园研究院', on)
    DotTool.setDot(DotType.ManorInstituteBadgeEnter, '徽章合成', on)
    this.DotList[Id.Institute] = on
    this.showDot()
  }

  /** Looks again at one building, or at all of them. */
  showFunctionDot(buildingId?: number): void {
    // Runs even when a single other building is asked for, because it refreshes `HallDotList` and
    // the hall's own mark.
    this.ShowHall()
    const looks: [number, () => void][] = [
      [Id.Teahouse, () => this.ManorTeahouseData?.showFunDot()],
      [Id.Institute, () => this.ShowInstitute()],
      [Id.Lounge, () => this.ManorLoungeData?.showFunDot()],
      [Id.WareHouse, () => this.ManorWareHouseData?.showFunDot()],
    ]
    // Without an id, or with 0, every look runs.
    for (const [id, look] of looks) if (!buildingId || buildingId === id) look()
  }

  showDot(): void {
    // While the manor isn't open to the player, the entrance mark is left untouched, though
    // `DotList` keeps being updated.
    if (!Game.play.func.checkOpen(FuncId.Manor, false)) return
    DotTool.setDot(DotType.ManorEnter, '庄园入口', Object.values(this.DotList).some(Boolean))
  }
}
