/*
 * Decides whether a formation sent by a client may be saved, and rebuilds it from known fields.
 * Each team is first checked by itself for its cells, heroes and gear; then the teams are compared
 * with each other. The comparison relies on the first step, because it looks up heroes without
 * expecting a miss. The role is only read.
 */
import type { Formation, Team, TeamGrid } from '#game/base/data/position/PositionData'
import { setsOf } from '#game/base/rules/formation'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import { worldTables } from '../../../content/table'
import type { Role } from '../../feature'
import { recordsIn } from '../../given'
import { findHero, findItem } from '../../goods/owned'
import { features } from '../../registry'
import { findRow, rowOf } from '../../rows'

const MOST_TEAMS = 3
const MOST_HEROES = 6

type Refusal = 'emptyFormation' | 'wrongFormation'

/** Whether a list holds nothing twice. */
const distinct = (list: readonly unknown[]) => new Set(list).size === list.length

/** A formation as it may be saved, with nothing else in it, or why it may not. */
export function checkFormation(role: Role, wanted: Formation): Formation | { refusal: Refusal } {
  const { funcId } = wanted
  const positions = recordsIn(wanted.positions)
  const known = Number.isInteger(funcId) && setsOf(worldTables, funcId).length > 0 && positions.length <= MOST_TEAMS
  // An unknown function gives [null] rather than an empty list, which would pass `every` and be
  // refused as empty instead of wrong.
  const teams = known ? positions.map(team => checkTeam(role, team)) : [null]
  if (!teams.every(team => !!team) || !shareNothing(role, teams)) return { refusal: 'wrongFormation' }
  if (teams.every(({ grids }) => !grids.length)) return { refusal: 'emptyFormation' }
  return { funcId, positions: teams.toSorted((a, b) => a.posNum - b.posNum) }
}

function checkTeam(role: Role, team: Team): Team | null {
  const { posNum, tid = 1, vehicleUid = '', hallowType = 0, haloType = 0 } = team
  // A layout of "2#1#3" allows the cells 2, 1 and 3. An unknown layout leaves no cell that an
  // integer could match.
  const cells = String(findRow(TplType.PositionBase, tid)?.positions ?? '').split('#')
  // Heroes that left the player meanwhile are no fault.
  const grids = recordsIn(team.grids).filter(({ uid }) => findHero(role, uid))
  const stands = ({ pos }: TeamGrid) => Number.isInteger(pos) && cells.includes(String(pos))
  // Type 0 means no gear; for another type, some feature must confirm that the role owns it.
  const lent = (gear: 'hallow' | 'halo', type: number) =>
    type === 0 || features.some(({ ownsLeaderGear }) => ownsLeaderGear?.(role, gear, type))
  // Heroes are counted after those that are gone were dropped, so they take up neither a seat nor
  // a cell.
  const allowed =
    [1, 2, 3].includes(posNum) &&
    grids.length <= MOST_HEROES &&
    grids.every(stands) &&
    distinct(grids.map(({ pos }) => pos)) &&
    (!vehicleUid || !!findItem(role, ItemType.Vehicle, vehicleUid)) &&
    lent('hallow', hallowType) &&
    lent('halo', haloType)
  if (!allowed) return null
  // Copies field by field, so nothing else that the client sent is saved.
  const placed = grids.map(({ uid, pos, origin = 0 }) => ({ uid, pos, origin: Number(origin) }))
  return { posNum, tid, grids: placed, vehicleUid, hallowType, haloType }
}

/** Within one mode no character and nothing of the leader's is in two places. */
function shareNothing(role: Role, teams: readonly Team[]): boolean {
  // Compares characters by `protoId`: two heroes with different uids but the same `protoId` clash.
  // Empty vehicles and gear drop out below, so several teams may go without.
  const heroes = teams.flatMap(({ grids }) => grids.map(({ uid }) => findHero(role, uid)!))
  return [
    teams.map(({ posNum }) => posNum),
    heroes.map(({ tid }) => rowOf(TplType.Hero, tid).protoId),
    teams.flatMap(({ vehicleUid }) => vehicleUid || []),
    teams.flatMap(({ hallowType }) => hallowType || []),
    teams.flatMap(({ haloType }) => haloType || []),
  ].every(distinct)
}
