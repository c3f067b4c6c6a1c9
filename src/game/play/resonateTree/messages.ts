import type { MsgSrvResonateTree } from '#game/base/msg/MsgDef'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvResonateTree.RemoveHeroByUid]: { heroUid: string }
  }
}
