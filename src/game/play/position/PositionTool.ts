import type { Team, TeamGrid } from '#game/base/data/position/PositionData'
import * as bindings from '#game/base/rules/bindings'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { backgroundOf } from './backgrounds'
import { checkHeroDup, getOneKeyHeroes } from './oneKey'
import { campsOf, powerOfGrids, rawPowerOfGrids, type Teams, teamWhere } from './teams'

export type { CampCounts } from '#game/base/rules/bindings'
export type { PositionHeroEntry } from './oneKey'

type CampCounts = bindings.CampCounts

export const MOST_HEROES = 6

/** The teams that the formation window edits, and what windows ask about teams. */
export class PositionTool {
  /** A copy of the mode's teams: only saving tells the server. */
  static positionList: Team[] = []
  /** The shown team's place in it. */
  static curGroup = 0
  /** The most heroes of one team. */
  static maxNum = MOST_HEROES
  /** The active bindings of each edited team, by its number. */
  private static bindingDic: Record<number, number[]> = {}

  // ---- power ---------------------------------------------------------------------------------------

  static getGroupCp(grids: readonly TeamGrid[], haloType = 0): number {
    return powerOfGrids(grids, haloType)
  }

  static getGroupRawCp(grids: readonly TeamGrid[]): number {
    return rawPowerOfGrids(grids)
  }

  static getToltalCp({ grids, haloType }: Team): number {
    return powerOfGrids(grids, haloType)
  }

  static getToltalRawCp({ grids }: Team): number {
    return rawPowerOfGrids(grids)
  }

  // ---- who has what: the number of the first such team, or -1 ---------------------------------------

  static getHeroPosNum(teams: Teams, uid: string | undefined): number {
    return teamWhere(teams, ({ grids }) => grids.some(grid => grid.uid === uid))
  }

  static getHeroProtoPosNum(teams: Teams, protoId: number): number {
    const { hero } = Game.data.bag
    return teamWhere(teams, ({ grids }) => grids.some(({ uid }) => hero.getItem(uid)?.tpl.protoId === protoId))
  }

  static getVehiclePosNum(teams: Teams, uid: string): number {
    return teamWhere(teams, ({ vehicleUid }) => vehicleUid === uid)
  }

  static getHallowPosNum(teams: Teams, type: number): number {
    return teamWhere(teams, ({ hallowType }) => hallowType === type)
  }

  static getHaloPosNum(teams: Teams, type: number): number {
    return teamWhere(teams, ({ haloType }) => haloType === type)
  }

  static removeVehicle(posNum: number, teams = PositionTool.positionList): void {
    const team = teams.find(entry => entry.posNum === posNum)
    if (team) team.vehicleUid = ''
  }

  static removeHallow(posNum: number, teams = PositionTool.positionList): void {
    const team = teams.find(entry => entry.posNum === posNum)
    if (team) team.hallowType = 0
  }

  static removeHalo(posNum: number, teams = PositionTool.positionList): void {
    const team = teams.find(entry => entry.posNum === posNum)
    if (team) team.haloType = 0
  }

  /** Heroes that the player no longer has leave the teams. */
  static preCheckTeam(teams: readonly Team[]): void {
    for (const team of teams) team.grids = team.grids.filter(({ uid }) => Game.data.bag.hero.getItem(uid))
  }

  static getPositionBg(funcId: number, stage = 0): string {
    return backgroundOf(funcId, stage)
  }

  static checkHeroDup(...args: Parameters<typeof checkHeroDup>): boolean {
    return checkHeroDup(...args)
  }

  static getOneKeyHeroes(...args: Parameters<typeof getOneKeyHeroes>): ReturnType<typeof getOneKeyHeroes> {
    return getOneKeyHeroes(...args)
  }

  // ---- bindings ------------------------------------------------------------------------------------

  static getCampDic(list: readonly number[]): CampCounts {
    return bindings.countCamps(list)
  }

  static getBindCampDic(text: string, pairSeparator = '#', valueSeparator = ':'): CampCounts {
    return bindings.readCampCounts(text, pairSeparator, valueSeparator)
  }

  static checkBind(rule: number, parameter: string | number, isMix: boolean, counts: CampCounts): boolean {
    return bindings.passesRule(rule, parameter, isMix, counts)
  }

  static update2RuleDic(counts: CampCounts, ruleCounts: CampCounts, isMix: boolean): void {
    bindings.useUp(counts, ruleCounts, isMix)
  }

  /** The ids of a team's active bindings. */
  static checkBindingsActivated(counts: CampCounts): number[] {
    return bindings.activeBindings(Game.tpl, counts).map(({ id }) => id)
  }

  /** Finds the active bindings of an edited team anew. */
  static updateCurBindings(grids: readonly TeamGrid[], posNum: number): number[] {
    const active = PositionTool.checkBindingsActivated(PositionTool.getCampDic(campsOf(grids)))
    PositionTool.bindingDic[posNum] = active
    return active
  }

  static initBindingDic(): void {
    PositionTool.bindingDic = {}
    for (const { grids, posNum } of PositionTool.positionList) PositionTool.updateCurBindings(grids, posNum)
  }

  /** `group`: the place of the team's tab, from 0. */
  static getCurrentBind(group: number): number[] {
    return PositionTool.bindingDic[group + 1] ?? []
  }

  /** The name of the first binding skill that a team of these camps earns, or "". */
  static getBindingSkillName(camps: readonly number[]): string {
    const counts = PositionTool.getCampDic(camps)
    const skipped = new Set<number>()
    for (const row of bindings.bindingRows(Game.tpl)) {
      if (skipped.has(row.group) || !bindings.passesBinding(row, counts)) continue
      if (row.skill) return LangTool.getStr(Game.tpl.getInfo(TplType.Skill, row.skill)?.name)
      skipped.add(row.group)
    }
    return ''
  }
}
