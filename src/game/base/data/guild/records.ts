import type { ChatSender } from '#game/base/data/chat/records'
import type { PlayerBrief } from '#game/base/data/friend/records'
import type { Attempts } from '#game/play/buyNumToFunction/messages'

/** What members may do, from those who only belong to it up to who leads it. */
export const GuildPostion = { Member: 0, Elder: 1, VicePresident: 2, President: 3 } as const
export type GuildPostion = (typeof GuildPostion)[keyof typeof GuildPostion]

/** Rooms of a guild that open with its level, by their rows among its functions. */
export const GuildRoom = { Boss: 6, Shop: 7, Talent: 9 } as const
export type GuildRoom = (typeof GuildRoom)[keyof typeof GuildRoom]

export const postNames = ['成员', '长老', '副会长', '会长'] as const

export interface GuildBanner {
  backgroundId: number
  patternId: number
}

/** Who is let in: from which level on, and whether without being asked about. */
export interface JoinCondition {
  level: number
  free: boolean
}

/** A guild, as everybody sees it. */
export interface GuildBasic {
  uid: string
  guildName: string
  guildBanner: GuildBanner
  level: number
  /** Gathered since it was founded. */
  exp: number
  /** Of the last seven days. */
  active: number
  /** Of today, for the chests. */
  boxActive: number
  memberNum: number
  memberLimit: number
  declaration: string
  /** The name of its president. */
  president: string
  join: JoinCondition
}

/** A guild's place in the rank list. */
export interface GuildRankEntry {
  uid: string
  /** What it is ranked by. */
  active: number
  basic: GuildBasic
}

export interface GuildMember extends PlayerBrief {
  position: GuildPostion
  /** What it gave since it joined. */
  active: number
}

/** Something that happened: a row of the guild's log texts, and what fills it. */
export interface GuildLogEntry {
  tipsId: number
  paramList: (string | number)[]
  time: number
}

/** What only members see of a guild. */
export interface GuildRecord {
  basic: GuildBasic
  members: GuildMember[]
  log: GuildLogEntry[]
  /** Who wants to join; told to those who decide about it. */
  applyList: PlayerBrief[]
}

export interface GuildPerformance {
  position: GuildPostion
  active: number
  joinTime: number
}

export interface GuildDonations {
  /** Today's. */
  donateTimes: number
  /** Chests of the day that were claimed. */
  boxRecord: Record<string, boolean>
}

export interface GuildAffairs {
  level: number
  /** Towards the next level. */
  accumulate: number
  /** On offer. */
  taskIds: number[]
  processTask: { list: AffairsTask[] }
  /** Refreshes of the offers that cost nothing, today. */
  freeTime: number
}

export interface AffairsTask {
  taskId: number
  startTime: number
}

/** Where the player asked to be let in. */
export interface GuildApplications {
  list: { guildIdHex: string }[]
}

export interface GuildEnvelopes {
  /** Grabbed today. */
  drawTime: number
  /** Welfare packets that can be given. */
  benefitMap: Record<string, boolean>
  sendMap: Record<string, boolean>
}

/** A red packet for the guild. */
export interface GuildPacket {
  uid: string
  /** Its kind. */
  tid: number
  sender: ChatSender
  /** Shares in it. */
  total: number
  /** Each took one. */
  takers: { uid: string; name: string }[]
}

export interface GuildActivity {
  /** By task: how often it was done, and how often all of it. */
  activeTaskMap: Record<string, number>
  activeShowMap: Record<string, number>
}

export interface GuildGoods {
  uid: string
  tid: number
  /** In the current period. */
  purchaseNum: number
}

export interface GuildShopRecord {
  id: number
  itemList: GuildGoods[]
}

/** The shops by their ids, from 1 on. */
export interface GuildMall {
  list: GuildShopRecord[]
}

export interface GuildBossRecord {
  playTimes: Attempts
  /** When the player last called the others together. */
  lastHornTime?: number
  /** The most harm that the player did in a fight today. */
  best: number
}

/** The boss at the guild's door, the same for all members. */
export interface GuildBossState {
  bossLevel: number
  /** Sent home today: the next one comes tomorrow. */
  felled: boolean
}

/** What belongs to the player in its guild; nothing of it without one. */
export interface MyGuildRecord {
  uid?: string
  guildName?: string
  performance?: GuildPerformance
  donate?: GuildDonations
  affairs?: GuildAffairs
  apply?: GuildApplications
  envelope?: GuildEnvelopes
  active?: GuildActivity
  mall?: GuildMall
  /** By talent: the row of the level learned, or -1. */
  talent?: { talentMap: Record<string, number> }
}
