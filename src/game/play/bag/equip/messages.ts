import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvHero } from '#game/base/msg/MsgDef'

/** A piece; with its wearer and slot while somebody wears it. */
export interface EquipRef {
  equipUid: string
  heroUid?: string
  pos?: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvHero.EquipLevelUpReq]: EquipRef & {
      /** Pieces to use up. */
      equipCost?: string[]
      /** Props to use up. */
      dogCost?: { items: ItemRecord[] }
    }
    [MsgSrvHero.EquipGradeUpReq]: EquipRef
    [MsgSrvHero.EquipMarkReq]: EquipRef
    [MsgSrvHero.EquipRemarkReq]: EquipRef
  }
}
