import type { PrivateHistory } from '../chat/records'
import type { Decoration } from '../player/PlayerData'

/** Another player, as lists of players show them. */
export interface PlayerBrief {
  uid: string
  base: {
    uid: string
    name: string
    level: number
    power: number
    headIcon?: Decoration
    headFrame?: Decoration
    avatarId?: number
    sex: number
    srvId: number
  }
  online?: boolean | number
  /** When the player was last here, in milliseconds. */
  activeTime: number
  srv?: { code: string }
}

export interface FriendEntry {
  it: PlayerBrief
  chatList?: PrivateHistory[]
}

export type BlackEntry = Pick<FriendEntry, 'it'>

/** Someone who wants to be the player's friend. */
export interface Application {
  applicant: PlayerBrief
}

export interface FriendGift {
  senderUid: string
  recv?: boolean
}

export interface GiftRecord {
  /** Today's, by who gave them. */
  items: Record<string, FriendGift>
  sentToday?: number
  /** Who got one today. */
  sentMap: Record<string, boolean>
}

export interface FriendRecord {
  list: FriendEntry[]
  apply: { items: Application[] }
  blackList: { items: Record<string, BlackEntry> }
  gift: GiftRecord
}

/** Who is here comes first, then the strongest; of the others whoever left last. */
export function byPresence(a: PlayerBrief, b: PlayerBrief): number {
  if (!a.online !== !b.online) return a.online ? -1 : 1
  const later = a.online ? 0 : b.activeTime - a.activeTime
  return later || b.base.power - a.base.power || b.base.level - a.base.level
}
