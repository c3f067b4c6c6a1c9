import type { MsgSrvHero } from '#game/base/msg/MsgDef'

/** There is one of each treasure: requests name it by what all its levels share. */
export interface TreasureHolder {
  treasureProtoId: number
  heroUid: string
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvHero.TreasureOnReq]: TreasureHolder
    [MsgSrvHero.TreasureOffReq]: TreasureHolder
    [MsgSrvHero.TreasureLevelUpReq]: { treasureProtoId: number }
  }
}
