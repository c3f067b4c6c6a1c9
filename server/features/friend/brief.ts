/*
 * Gathers what lists show of one role: its own name and ids, level, power and looks from the
 * player record inside it, and its presence as the world has it now.
 */
import type { PlayerBrief } from '#game/base/data/friend/records'
import type { Role } from '../../feature'
import { isHere, lastSeen } from '../../neighbours'
import type { World } from '../../world'

/** A player, as lists of players show them. */
export function briefOf(world: World, role: Role): PlayerBrief {
  const { id: uid, name, sex, srvId, player } = role
  const { level, power, headIcon, headFrame, avatar } = player
  return {
    uid,
    base: { uid, name, level, power, headIcon, headFrame, avatarId: avatar.tid, sex, srvId },
    online: isHere(world, role),
    activeTime: lastSeen(world, role),
    srv: { code: `S${srvId}` },
  }
}
