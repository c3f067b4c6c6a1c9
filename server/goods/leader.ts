import { MsgSrvBag, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType } from '#game/base/util/def/Type'
import '../../content/tables/leader'
import '../../content/tables/vip'
import type { Player, Role } from '../feature'
import type {} from '../features/player/player'
import { findRow, globalNumber, rowOf } from '../rows'
import { give } from './bag'

/** The global parameter with the places that an expansion of the hero bag adds. */
const PLACES = 425

declare module '../feature' {
  interface Role {
    /** How often the player made room for more heroes. */
    heroExpansions: number
  }
}

/** What it takes to leave a level; -1 for the last one. */
const expAt = (level: number) => findRow(TplType.MasterUpGrade, level)?.exp ?? -1

/** Where so much more experience takes the leader. What is over at a grade's last level is kept. */
export function riseBy(role: Role, amount: number): { exp: number; level: number } {
  const { grade } = role.player
  let { exp, level } = role.player
  const top = rowOf(TplType.MasterGrade, grade).nextLV
  exp += amount
  for (let needed = expAt(level); level < top && needed > 0 && exp >= needed; needed = expAt(level)) {
    exp -= needed
    level++
  }
  return { exp, level }
}

export function gainExp(player: Player, amount: number): void {
  const state = player.role.player
  const before = state.level
  Object.assign(state, riseBy(player.role, amount))
  player.send(MsgSrvPlayer.LvExpChangeRec, { exp: state.exp, level: state.level })
  if (state.level === before) return
  for (let passed = before; passed < state.level; passed++) give(player, rowOf(TplType.MasterUpGrade, passed).upRwd)
}

export function gainVipPoints(player: Player, points: number): void {
  const state = player.role.player
  const before = state.vip
  state.vipPoint += points
  for (let next = findRow(TplType.VipPrivilege, state.vip + 1); next && state.vipPoint >= next.exp; ) {
    state.vip++
    next = findRow(TplType.VipPrivilege, state.vip + 1)
  }
  player.send(MsgSrvPlayer.UpgradeVipRec, { vipLevel: state.vip, vipPoint: state.vipPoint })
  if (state.vip > before) tellHeroCapacity(player)
}

/** How many heroes the player's bag holds. */
export const heroCapacity = ({ player, heroExpansions }: Role): number =>
  (rowOf(TplType.VipPrivilege, player.vip).backpackCapacity ?? 0) + heroExpansions * globalNumber(PLACES)

export const heroRoom = (role: Role): number => Math.max(0, heroCapacity(role) - role.heroes.length)

export function tellHeroCapacity({ role, send }: Player): void {
  send(MsgSrvBag.KuoRongRec, {
    capacity: { [ItemType.Hero]: heroCapacity(role) },
    expandTimes: { [ItemType.Hero]: role.heroExpansions },
  })
}
