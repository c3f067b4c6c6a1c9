import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvHero } from '#game/base/msg/MsgDef'

/** What pays a price in heroes. */
export interface HeroPayment {
  /** The heroes picked, for each entry of the price that asks for some; kind and tid as the entry writes them. */
  cs: { options: { type: number; tid: number; uidList: string[] }[] }
  /** Props that stand in for heroes, one by one. */
  dogCost: { items: ItemRecord[] }
}

export interface StarUpReply {
  /** Who rose, and the row that each was before. */
  list: { uid: string; tidOld: number }[]
  /** What came back of the heroes that were used up. */
  reward: {
    empty: boolean
    tplRwd?: { items?: ItemRecord[] }
    /** Item kind to uids. */
    insRwd?: Record<number, string[]>
  }
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvHero.StarUpReq]: { list: ({ uid: string } & HeroPayment)[] }
    [MsgSrvHero.StarUpRec]: StarUpReply
  }
}
