import type { MsgSrvDecorate } from '#game/base/msg/MsgDef'

/** A decoration that the player owns; it runs out at a time, or never if that is negative. */
export interface OwnedDecoration {
  tid: number
  expireTime: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** `type`: a `DecorateType`. */
    [MsgSrvDecorate.ActiveRec]: { type: number; item: OwnedDecoration }
  }
}
