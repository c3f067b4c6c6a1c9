import type { MsgSrvHero } from '#game/base/msg/MsgDef'

/** A spirit; with its wearer and slot while somebody wears it. */
export interface SpiritRef {
  fairyUid: string
  heroUid?: string
  pos?: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvHero.SpiritOnReq]: Required<SpiritRef>
    [MsgSrvHero.SpiritOffReq]: { heroUid: string; pos: number }
    [MsgSrvHero.SpiritLevelUpReq]: SpiritRef & {
      /** The copies to use up; `limit` is their template. */
      cs: { options: { type: number; limit: number; uidList: string[] }[] }
    }
    [MsgSrvHero.SpiritBackReq]: SpiritRef
    [MsgSrvHero.SpiritDecomposeReq]: { fairyUid: string }
  }
}
