import type { MsgCliPlayer } from '#game/base/msg/MsgDef'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliPlayer.HaloSelectChange]: { haloId: number }
  }
}
