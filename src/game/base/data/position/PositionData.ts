import { MsgCliBattle } from '#game/base/msg/MsgDef'
import { emptyTeam, formationOf, isUnlocked } from '#game/base/rules/formation'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { HeroData } from '../bag/HeroData'
import type { PositionSetRow } from './rows'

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
    const { hero, vehicle } = Game.data.bag
    return formationOf(Game.tpl, this._data, funcId, {
      stage: Game.data.zhuXian.id!,
      hasHero: uid => !!hero.getItem(uid),
      hasVehicle: uid => !!vehicle.getItem(uid),
    })
  }

  /** How many teams the function lets the player set up by now. */
  getGroupNum(funcId: number): number {
    return (this.getPositionCfg(funcId) ?? []).filter(({ unlock }) => this.checkUnlock(unlock)).length
  }

  checkUnlock(unlockId: number): boolean {
    return isUnlocked(Game.tpl, unlockId, Game.data.zhuXian.id!)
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
}
