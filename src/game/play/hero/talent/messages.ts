/*
 * Adds the bodies of three talent requests to the shared MsgBodies map, so that senders are
 * checked against them at compile time.
 */
import type { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { HeroPayment } from '../upStar/messages'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvGuild.TalentGridUnlockReq]: { uid: string; pos: number } & HeroPayment
    /** `tid` names the talent without its level. */
    [MsgSrvGuild.TalentOnReq]: { uid: string; pos: number; tid: number }
    [MsgSrvGuild.TalentOffReq]: { uid: string; pos: number }
  }
}
