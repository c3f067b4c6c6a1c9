import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvHero } from '#game/base/msg/MsgDef'

/** A badge; with its wearer and place while somebody wears it. */
export interface BadgeRef {
  runeUid: string
  heroUid?: string
  pos?: number
}

export interface RecastRequest extends BadgeRef {
  /** The part of the badge, a `Recast`. */
  type: number
  /** Makes this recast a lucky one. */
  useLuckyItem?: boolean
  /** Rows of skills, one of which a lucky recast brings. */
  chooseLuckySkills?: number[]
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** `type`: the row that tells what they make. */
    [MsgSrvHero.BadgeSyntheticReq]: { type: number; uids: string[] }
    [MsgSrvHero.BadgeOnReq]: { heroUid: string; runeUid: string; pos: number }
    [MsgSrvHero.BadgeOffReq]: { heroUid: string; pos: number }
    [MsgSrvHero.BadgeLockReq]: { lock: boolean; uid: string; heroUid?: string; pos?: number }
    /** Badges and props to use up. */
    [MsgSrvHero.BadgeUpLvReq]: BadgeRef & { runeList: string[]; consume: { items: ItemRecord[] } }
    [MsgSrvHero.BadgeBreakthroughReq]: BadgeRef & { runeList: string[] }
    [MsgSrvHero.BadgeRecastingReq]: RecastRequest
    /** Takes the recast parts over. */
    [MsgSrvHero.BadgeRecastingSaveReq]: RecastRequest
  }
}
