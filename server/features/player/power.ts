import type {} from '#game/base/data/messages'
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import type { Feature } from '../../feature'
import { powerOfTeam } from '../../strength'
import { teamOf } from '../position/formations'

/** The player's combat power: that of its main team, as every answered request leaves it. */
export const power: Feature = {
  grow: role => {
    role.player.power = powerOfTeam(role, teamOf(role))
  },
  settled: ({ role, send }) => {
    const now = powerOfTeam(role, teamOf(role))
    if (now === role.player.power) return
    role.player.power = now
    send(MsgSrvPlayer.PowerRec, { power: now })
  },
}
