import type {} from '#game/base/data/messages'
import type { Formation, Team } from '#game/base/data/position/PositionData'
import { MsgSrvBattle, MsgSrvHero, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { emptyTeam, formationOf } from '#game/base/rules/formation'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { worldTables } from '../../../content/table'
import { isRecord } from '../../given'
import '../../../content/tables/formation'
import { notices, refusals } from '../../../content/tables/texts'
import { powerOfCode } from '../../battle/teams'
import type { Feature, Player, Role } from '../../feature'
import { findHero, findItem } from '../../goods/owned'
import { refuse } from '../../refuse'
import { rowsOf } from '../../rows'
import { checkFormation } from './check'
import { firstTeam } from './first'

declare module '../../feature' {
  interface Role {
    /** What the player saved, by function id. */
    formations: Record<string, Formation>
    /** Until the player arranges the team of the main story, new heroes take its free seats by themselves. */
    selfArranged: boolean
  }
}

const ownerOf = (role: Role) => ({
  stage: role.stage,
  hasHero: (uid: string) => !!findHero(role, uid),
  hasVehicle: (uid: string) => !!findItem(role, ItemType.Vehicle, uid),
})

/** A team as it fights now: heroes that are gone have left it, and a function without a formation begins with a copy. */
export function teamOf(role: Role, funcId: number = FuncId.ZhuXian, posNum = 1): Team {
  // The copy keeps what was only made up from being saved: it follows the main team until the player arranges it.
  const { positions } = formationOf(worldTables, { ...role.formations }, funcId, ownerOf(role))
  const team = positions.find(team => team.posNum === posNum) ?? emptyTeam(posNum)
  // Copies come without the vehicle.
  const main = role.formations[FuncId.ZhuXian]?.positions.find(team => team.posNum === posNum)
  return { ...team, vehicleUid: team.vehicleUid || main?.vehicleUid }
}

/** Heroes in formations that the player keeps can't be used up. */
function heldHeroes({ formations }: Role): Set<string> {
  const kept = rowsOf(TplType.PositionSet).filter(({ preset }) => preset > 0)
  const teams = kept.flatMap(({ funcId }) => formations[funcId]?.positions ?? [])
  return new Set(teams.flatMap(({ grids }) => grids.map(({ uid }) => uid)))
}

/** Who stands where in a formation. A player who goes out with the proposed team has arranged nothing. */
const seats = ({ positions }: Formation) =>
  positions
    .flatMap(({ posNum, tid, grids }) => grids.map(({ uid, pos }) => [posNum, tid, pos, uid].join()))
    .sort()
    .join(';')

/** Brings formations and locks in line with the heroes there are, and answers those whose lock changed. */
function arrange(role: Role): { arranged: boolean; locked: Role['heroes'] } {
  const before = role.formations[FuncId.ZhuXian]
  if (!role.selfArranged) {
    const [first, ...others] = before?.positions ?? []
    const kept = new Set(first?.grids.map(({ uid }) => uid))
    const wanted = { funcId: FuncId.ZhuXian, positions: [{ ...first, ...firstTeam(role.heroes, kept) }, ...others] }
    if (!before || seats(wanted) !== seats(before)) role.formations[FuncId.ZhuXian] = wanted
  }
  const held = heldHeroes(role)
  const locked = role.heroes.filter(hero => !!hero.lock?.heroFight !== held.has(hero.uid))
  for (const hero of locked) hero.lock = { ...hero.lock, ownerUid: hero.uid, heroFight: held.has(hero.uid) }
  return { arranged: role.formations[FuncId.ZhuXian] !== before, locked }
}

function save(player: Player, wanted: Formation, notice: boolean): void {
  const { role, send } = player
  const checked = checkFormation(role, wanted)
  if ('refusal' in checked) return void refuse(player, refusals[checked.refusal])
  const { funcId } = checked
  if (funcId === FuncId.ZhuXian) role.selfArranged ||= seats(checked) !== seats(role.formations[funcId]!)
  role.formations[funcId] = checked
  send(MsgSrvBattle.PositionUpdateRec, { position: checked })
  if (notice) send(MsgSrvNotice.ToastRec, { contentId: notices.formationSaved })
}

/** Frees a hero from the formations that hold it, if any do. */
export function leaveFormations({ role, send }: Player, heroUid: string): boolean {
  const funcIds: number[] = []
  for (const { funcId, positions } of Object.values(role.formations))
    for (const team of positions) {
      if (!team.grids.some(({ uid }) => uid === heroUid)) continue
      team.grids = team.grids.filter(({ uid }) => uid !== heroUid)
      funcIds.push(funcId)
    }
  if (!funcIds.length) return false
  if (funcIds.includes(FuncId.ZhuXian)) role.selfArranged = true
  send(MsgSrvBattle.PositionOffOneHeroRec, { heroUid, funcIds })
  return true
}

/** A line-up that nobody can read has no power. */
function powerOrNone(code: string): number {
  try {
    return powerOfCode(code)
  } catch {
    return 0
  }
}

/** The teams that a player keeps for each mode. */
export const formations: Feature = {
  newRole: role => {
    role.formations = {}
    role.selfArranged = false
    arrange(role)
  },
  grow: role => void arrange(role),
  enter: ({ role, send }) => send(MsgSrvBattle.PositionRec, { funcPositions: role.formations }),
  settled: ({ role, send }) => {
    const { arranged, locked } = arrange(role)
    if (arranged) send(MsgSrvBattle.PositionRec, { funcPositions: role.formations })
    for (const { lock } of locked) send(MsgSrvHero.LockChangeRec, { lock: lock! })
  },
  handlers: {
    [MsgSrvBattle.PositionUpdateReq]: (player, { funcPosition, notice }) => {
      if (isRecord(funcPosition)) save(player, funcPosition, !!notice)
      else refuse(player)
    },
    [MsgSrvBattle.PositionOffOneHeroReq]: (player, { heroUid }) =>
      void (leaveFormations(player, heroUid) || refuse(player)),
    [MsgSrvBattle.CalcEnemyCpReq]: (player, { codes }) => {
      if (!Array.isArray(codes)) return void refuse(player)
      player.send(MsgSrvBattle.CalcEnemyCpRec, { powers: codes.slice(0, 3).map(powerOrNone) })
    },
  },
}
