import { MsgCliBattle } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { HeroData } from '../bag/HeroData'
import type { PositionSetRow } from '../rows/player'

/** What the leader lends to a team. */
export const MasterFucEnum = { Vehicle: 0, Hallow: 1, Halo: 2 } as const

export interface TeamGrid {
  /** A hero's uid. */
  uid: string
  /** The cell, 1 to 9. */
  pos: number
  origin?: number
}

export interface Team {
  /** 1 to 3. */
  posNum: number
  /** The layout. */
  tid: number
  grids: TeamGrid[]
  /** 0 or "" for none. */
  haloType?: number
  hallowType?: number
  vehicleUid?: string
}

export interface Formation {
  funcId: number
  positions: Team[]
}

export type PositionCfg = Pick<PositionSetRow, 'preset' | 'battlePreset' | 'type' | 'default' | 'groupId' | 'unlock'>

function emptyTeam(posNum: number): Team {
  return { posNum, tid: 1, grids: [] }
}

function holds(formation: Formation | undefined, heroUid: string): boolean {
  return !!formation?.positions.some(team => team.grids.some(({ uid }) => uid === heroUid))
}

/** The teams that the player saved for each function (a game mode, or a defence). */
export class PositionData {
  readonly maxGroup = 3
  /** The functions with a formation, and those with a preset one: for attack, and for defence. */
  funcIds: number[] = []
  preFuncIds: [number[], number[]] = [[], []]
  private _data?: Record<string, Formation>
  private configs = new Map<number, PositionCfg[]>()
  private bindings: number[] = []
  /** Functions whose formation is being built: one may copy another's. */
  private building = new Set<number>()

  get data(): Record<string, Formation> | undefined {
    return this._data
  }

  set data(data: Record<string, Formation>) {
    this._data = data
    const rows = Game.tpl.getInfo(TplType.PositionSet)
    this.configs = new Map()
    for (const { funcId, preset, battlePreset, type, default: source, groupId, unlock } of rows) {
      if (!this.configs.has(funcId)) this.configs.set(funcId, [])
      this.configs.get(funcId)!.push({ preset, battlePreset, type, default: source, groupId, unlock })
    }
    const presetOf = (side: number) =>
      new Set(rows.filter(row => row.type === side && row.preset > 0).map(row => row.funcId))
    this.funcIds = [...this.configs.keys()]
    this.preFuncIds = [[...presetOf(1)], [...presetOf(2)]]
    this.bindings = [...new Set(Game.tpl.getInfo(TplType.PositionBinding).map(({ group }) => group))]
  }

  /** A function's formation, repaired where the player's state has moved on. Nothing before the first data. */
  getPositionData(funcId: number): Formation | undefined {
    if (!this._data) return undefined
    const formation = this._data[funcId] ?? { funcId, positions: [] }
    if (formation.positions.length) this.repair(formation)
    else this.build(formation)
    return formation
  }

  /** How many teams the function lets the player set up by now. */
  getGroupNum(funcId: number): number {
    return (this.getPositionCfg(funcId) ?? []).filter(({ unlock }) => this.checkUnlock(unlock)).length
  }

  checkUnlock(unlockId: number): boolean {
    const row = Game.tpl.getInfo(TplType.PositionUnlock, unlockId)
    return !!row && Game.data.zhuXian.id! >= row.task
  }

  getGroupData(positions: Team[], posNum: number): Team | undefined {
    let team = positions.find(entry => entry.posNum === posNum)
    if (!team && posNum <= this.maxGroup) positions.push((team = emptyTeam(posNum)))
    return team
  }

  updatePostionData({ position }: { position: Formation }): void {
    if (position.funcId && this._data) this._data[position.funcId] = position
  }

  /** Takes a hero out of the first team that holds it, in each of the functions. */
  offHeroUpdate({ heroUid, funcIds }: { heroUid: string; funcIds: number[] }): void {
    for (const funcId of funcIds) {
      for (const { grids } of this._data?.[funcId]?.positions ?? []) {
        const index = grids.findLastIndex(({ uid }) => uid === heroUid)
        if (index < 0) continue
        grids.splice(index, 1)
        Game.msg.sendCli(MsgCliBattle.PositionSetChange, { funcId })
        break
      }
    }
  }

  getPositionCfg(funcId: number): PositionCfg[] | undefined {
    return this.configs.get(funcId)
  }

  getBaseBindings(): number[] {
    return this.bindings
  }

  /** For each preset formation that holds the hero, the id of its first `PositionSet` row. */
  getHeroInPositionIds(heroUid: string): number[] {
    return this.preFuncIds
      .flat()
      .filter(funcId => holds(this._data?.[funcId], heroUid))
      .map(funcId => Game.tpl.getInfo(TplType.PositionSet, null, { funcId })[0].id)
  }

  /** The number of the hero's team, or -1. */
  getHeroPosNum(heroUid: string, funcId: number): number {
    const team = this._data?.[funcId]?.positions.find(({ grids }) => grids.some(({ uid }) => uid === heroUid))
    return team?.posNum ?? -1
  }

  /** The heroes of one team, or of all. */
  getHerosInPosition(funcId: number, posNum?: number): HeroData[] {
    return (this._data?.[funcId]?.positions ?? [])
      .filter(team => !posNum || team.posNum === posNum)
      .flatMap(({ grids }) => grids)
      .flatMap(({ uid }) => Game.data.bag.hero.getItem(uid) ?? [])
  }

  checkVehicleInUse(vehicleUid: string): boolean {
    return Game.tpl
      .getInfo(TplType.PositionSet, null, { preset: 1 })
      .some(({ funcId }) => this.getPositionData(funcId)?.positions.some(team => team.vehicleUid === vehicleUid))
  }

  getHeroPositionTpls(heroUid: string): PositionSetRow[] {
    return Game.tpl
      .getInfo(TplType.PositionSet, null, { preset: 1 })
      .filter(({ funcId }) => holds(this._data?.[funcId], heroUid))
  }

  /** The first formation of a function: a team for each row that is unlocked. */
  private build(formation: Formation): void {
    const configs = this.getPositionCfg(formation.funcId)
    if (!configs) {
      formation.positions.push(emptyTeam(1))
      return
    }
    this.building.add(formation.funcId)
    for (const { groupId, default: source, unlock } of configs) {
      if (this.checkUnlock(unlock)) formation.positions.push({ posNum: groupId, ...this.defaultTeam(source) })
    }
    this.building.delete(formation.funcId)
    this._data![formation.funcId] = formation
  }

  /** A copy of the team that another row names. */
  private defaultTeam(source: number | null | undefined): Omit<Team, 'posNum'> {
    const row = source ? Game.tpl.getInfo(TplType.PositionSet, source) : null
    // Rows that lead back to a formation under construction have nothing to copy yet.
    const formation = row && !this.building.has(row.funcId) ? this.getPositionData(row.funcId) : undefined
    const team = formation?.positions.find(({ posNum }) => posNum === row?.groupId)
    if (!team) return { tid: 1, grids: [], haloType: 0, hallowType: 0 }
    const { tid, grids, haloType, hallowType } = team
    return { tid, grids: grids.map(grid => ({ ...grid })), haloType, hallowType }
  }

  private repair({ funcId, positions }: Formation): void {
    const { hero, vehicle } = Game.data.bag
    const unlocked = this.getGroupNum(funcId)
    for (let posNum = 1; posNum <= unlocked; posNum++) {
      const team = positions.find(entry => entry.posNum === posNum)
      // Beside a gap below a higher team: nothing is written over.
      if (!team) positions.splice(posNum - 1, 0, emptyTeam(posNum))
      else if (team.vehicleUid && !vehicle.getItem(team.vehicleUid)) team.vehicleUid = ''
    }
    for (let i = positions.length - 1; i >= 0; i--) {
      const team = positions[i]
      if (unlocked > 0 && team.posNum > unlocked && !team.grids.length) positions.splice(i, 1)
      else if (team.grids.some(({ uid }) => !hero.getItem(uid))) {
        team.grids = team.grids.filter(({ uid }) => hero.getItem(uid))
      }
    }
  }
}
