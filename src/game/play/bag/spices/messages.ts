import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvHero } from '#game/base/msg/MsgDef'

/** A spice; with its wearer and place while somebody wears it. */
export interface SpiceRef {
  spiceUid: string
  heroUid?: string
  pos?: number
}

type Wash = SpiceRef & {
  /** Rows of attributes that stay, from 1. */
  lockPos: number[]
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvHero.SpicesOnReq]: { heroUid: string; spiceUid: string; pos: number }
    [MsgSrvHero.SpicesOffReq]: { heroUid: string; posList: (number | string)[]; spiceUid?: string }
    [MsgSrvHero.SpicesLevelUpReq]: SpiceRef & {
      /** Spices to devour. */
      costUids: string[]
      /** Props to devour. */
      consume: { items: ItemRecord[] }
    }
    [MsgSrvHero.SpicesWashReq]: Wash
    [MsgSrvHero.SpicesWashSaveReq]: Wash
    [MsgSrvHero.SpicesAttResetReq]: Wash
  }
}
