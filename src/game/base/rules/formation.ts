import type { Formation, Team } from '#game/base/data/position/PositionData'
import { TplType } from '#game/base/tpl/TplType'
import { rowsBy, type Tables } from './tables'

/** What a formation rests on. */
export interface FormationOwner {
  /** The last stage of the main story that was passed. */
  stage: number
  hasHero(uid: string): boolean
  hasVehicle(uid: string): boolean
}

type Formations = Record<string, Formation>

export const setsOf = rowsBy(TplType.PositionSet, 'funcId')

export function emptyTeam(posNum: number): Team {
  return { posNum, tid: 1, grids: [] }
}

export function isUnlocked(tables: Tables, unlockId: number, stage: number): boolean {
  const row = tables.getInfo(TplType.PositionUnlock, unlockId)
  return !!row && stage >= row.task
}

/** How many teams of a function can be set up. */
function openTeams(tables: Tables, funcId: number, stage: number): number {
  return setsOf(tables, funcId).filter(({ unlock }) => isUnlocked(tables, unlock, stage)).length
}

/**
 * A function's formation among the saved ones, repaired in place where its owner's state has moved on. One that was
 * never saved begins as a copy of others, as its rows say, and is kept from then on.
 */
export function formationOf(tables: Tables, saved: Formations, funcId: number, owner: FormationOwner): Formation {
  return read(tables, saved, funcId, owner, new Set())
}

/** `building`: the functions whose formation waits for this one. */
function read(tables: Tables, saved: Formations, funcId: number, owner: FormationOwner, building: Set<number>) {
  const formation = saved[funcId] ?? { funcId, positions: [] }
  if (formation.positions.length) repair(tables, formation, owner)
  else build(tables, saved, formation, owner, building)
  return formation
}

/** A team for each row that is unlocked. */
function build(
  tables: Tables,
  saved: Formations,
  formation: Formation,
  owner: FormationOwner,
  building: Set<number>,
): void {
  const { funcId, positions } = formation
  const rows = setsOf(tables, funcId)
  if (!rows.length) {
    positions.push(emptyTeam(1))
    return
  }
  const waiting = new Set(building).add(funcId)
  /** A copy of the team that another row names. */
  const defaultTeam = (source: number | null | undefined): Omit<Team, 'posNum'> => {
    const row = source ? tables.getInfo(TplType.PositionSet, source) : null
    // Rows that lead back to a formation under construction have nothing to copy yet.
    const from = row && !waiting.has(row.funcId) ? read(tables, saved, row.funcId, owner, waiting) : undefined
    const team = from?.positions.find(({ posNum }) => posNum === row?.groupId)
    if (!team) return { tid: 1, grids: [], haloType: 0, hallowType: 0 }
    const { tid, grids, haloType, hallowType } = team
    return { tid, grids: grids.map(grid => ({ ...grid })), haloType, hallowType }
  }
  for (const { groupId, default: source, unlock } of rows) {
    if (isUnlocked(tables, unlock, owner.stage)) positions.push({ posNum: groupId, ...defaultTeam(source) })
  }
  saved[funcId] = formation
}

function repair(tables: Tables, { funcId, positions }: Formation, owner: FormationOwner): void {
  const unlocked = openTeams(tables, funcId, owner.stage)
  for (let posNum = 1; posNum <= unlocked; posNum++) {
    const team = positions.find(entry => entry.posNum === posNum)
    // Beside a gap below a higher team: nothing is written over.
    if (!team) positions.splice(posNum - 1, 0, emptyTeam(posNum))
    else if (team.vehicleUid && !owner.hasVehicle(team.vehicleUid)) team.vehicleUid = ''
  }
  for (let i = positions.length - 1; i >= 0; i--) {
    const team = positions[i]
    if (unlocked > 0 && team.posNum > unlocked && !team.grids.length) positions.splice(i, 1)
    else if (team.grids.some(({ uid }) => !owner.hasHero(uid))) {
      team.grids = team.grids.filter(({ uid }) => owner.hasHero(uid))
    }
  }
}
