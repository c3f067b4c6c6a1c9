/*
 * Keeps the leader's halos and handles waking, levelling and setting them back. `wake` and
 * `levelUp` both rely on `step`, which checks and pays but leaves the role as it is; storing the
 * answer is up to them. `reborn` gives back what levels cost. Teams draw their attributes and a
 * skill from the same list.
 */
import type { HaloRecord } from '#game/base/data/master/records'
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { haloLevels, haloSkills, haloStep, teamHaloAttr } from '#game/base/rules/halos'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/master/messages'
import { worldTables } from '../../../content/table'
import '../../../content/tables/halos'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { parseItems, sumItems } from '../../goods/items'
import { pay } from '../../goods/pay'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { countDeed } from '../../tasks/groups'

declare module '../../feature' {
  interface Role {
    halos: HaloRecord[]
  }
}

const find = (role: Role, type: number) => role.halos.find(halo => halo.type === type)

/** Pays for the next level, the first one of a halo that sleeps, and answers the halo. */
function step(player: Player, type: number, level: number): HaloRecord | null {
  // A sleeping halo counts as level 0, so waking is a step like any other. No next row means that
  // the halo is finished.
  const next = haloStep(worldTables, type, level)
  if (next && isOpen(player, FuncId.halo)) return pay(player, next.cost) ? { type, level: next.lv } : null
  refuse(player, next ? refusals.notYet : refusals.gearFinished)
  return null
}

function wake(player: Player, type: number): void {
  if (find(player.role, type)) return void refuse(player, refusals.alreadyDone)
  const data = step(player, type, 0)
  if (!data) return
  player.role.halos.push(data)
  player.send(MsgSrvPlayer.HaloUnlockRec, { data })
}

function levelUp(player: Player, type: number): void {
  const halo = find(player.role, type)
  if (!halo) return void refuse(player, refusals.notYet)
  const data = step(player, type, halo.level)
  if (!data) return
  // `data` is a new record, so its level has to be copied into the halo that the role holds.
  halo.level = data.level
  countDeed(player.role, 'haloLevelUp')
  player.send(MsgSrvPlayer.HaloUpgradeRec, { data })
}

/** Back to the first level; all that the others cost comes back too. */
function reborn(player: Player, type: number): void {
  const halo = find(player.role, type)
  if (!halo || halo.level <= 1) return void refuse(player, refusals.nothingBack)
  // At level 4 these are the rows 2, 3 and 4. Row 1 is the price of waking and stays spent, as the
  // halo remains awake.
  const paid = haloLevels(worldTables, type).filter(({ lv }) => lv > 1 && lv <= halo.level)
  // Must follow the filter above, which reads the old level; set earlier, there would be nothing
  // to give back.
  halo.level = 1
  player.send(MsgSrvPlayer.HaloRebornRec, { data: halo })
  reward(player, sumItems(paid.flatMap(({ cost }) => parseItems(cost))))
}

/** What the leader spreads over a team. */
export const halos: Feature = {
  newRole: role => {
    role.halos = []
  },
  enter: ({ role, send }) => send(MsgSrvPlayer.HaloDataRec, { data: { items: role.halos } }),
  // All halos are passed along with the type the team carries; a missing team or type counts as 0.
  support: ({ halos }, _hero, team) => ({ attrs: [teamHaloAttr(worldTables, halos, team?.haloType ?? 0)] }),
  ownsLeaderGear: (role, gear, type) => gear === 'halo' && !!find(role, type),
  leaderSkills: (role, { haloType = 0 }) => {
    const halo = find(role, haloType)
    // Only the last skill listed for the level fights. A halo not owned or a level without skills
    // leads to an empty list.
    const last = halo && haloSkills(worldTables, haloType, halo.level).at(-1)
    return last ? [{ tid: last }] : []
  },
  handlers: {
    [MsgSrvPlayer.HaloUnlockReq]: (player, { type }) => wake(player, type),
    [MsgSrvPlayer.HaloUpgradeReq]: (player, { type }) => levelUp(player, type),
    [MsgSrvPlayer.HaloRebornReq]: (player, { type }) => reborn(player, type),
  },
}
