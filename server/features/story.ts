import type {} from '#game/base/data/messages'
import { MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import type { Feature, Player } from '../feature'

declare module '../feature' {
  interface Role {
    /** The last stage of the main story that the player passed. */
    stage: number
  }
}

export function sendStory({ role, send }: Player): void {
  send(MsgSrvZhuXian.DataRec, {
    data: { combatIdPassed: role.stage, passRewardGot: [], playTimes: {}, lastHangGotTime: role.createTime },
  })
}

/** How far the player is in the main story. */
export const story: Feature = {
  newRole: role => {
    role.stage = 0
  },
  enter: sendStory,
}
