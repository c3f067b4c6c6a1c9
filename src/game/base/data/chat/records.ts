import type { Decoration } from '../player/PlayerData'

/** What a placeholder of a message stands for; `value` belongs to the kind. */
export const ChatLinkType = {
  TYPE_STRING: 0,
  TYPE_HERO_ID: 1,
  TYPE_EQUIP_ID: 2,
  TYPE_PROP_ID: 3,
  TYPE_HERO_PART_ID: 4,
  TYPE_RUNE_ID: 5,
  TYPE_SPICE_ID: 6,
  TYPE_FAIRY_ID: 7,
  TYPE_FAIRY_FRAGMENT_ID: 8,
  TYPE_FURNITURE_ID: 13,
  TYPE_TREASURE_ID: 14,
  TYPE_VEHICLE_ID: 16,
  TYPE_LOONG_ID: 17,
  TYPE_ROLE_ID: 100,
  TYPE_GUILD_ID: 101,
  TYPE_STRING_LANG_ID: 102,
  /** Leads to another window. */
  TYPE_LINK_ID: 999,
  TYPE_HERO_SHARE_ID: 1000,
  TYPE_CHATAT_ID: 1001,
  TYPE_SHARE_WAR_RESULT_ID: 1002,
  /** Where a shared replay was fought, and the replay. */
  TYPE_SHARE_VIDEO_SRC: 1003,
  TYPE_SHARE_VIDEO_PLAY: 1004,
  /** The sender's rank among the supporters, last in every message of the tournament's channel. */
  TYPE_CLASSIC_LV: 1005,
  TYPE_HEROCALL_SHARE_RESULT: 1006,
  TYPE_HEROCALL_SHARE_GOLD: 1007,
  TYPE_HEROCALL_SHARE_HERO_NAME: 1008,
  TYPE_INFO_TASK_ID: 1009,
} as const

export interface ChatParam {
  /** Of `ChatLinkType`. */
  type: number
  value: unknown
}

/** A place that no placeholder names may be empty. */
export type ChatParams = (ChatParam | null | undefined)[]

/** Who said something. The id "system" marks notices; what "sys" says never counts as unread. */
export interface ChatSender {
  id: string
  uid?: string
  name: string
  srvId?: number
  sex?: number
  level?: number
  headIcon?: Decoration
  headFrame?: Decoration
  avatar?: number
  srvCode?: string
}

export const ChatSpContentType = {
  /** A red packet of the guild. */
  Envelope: 100,
} as const

export interface EnvelopeContent {
  /** Row of the red packets. */
  tpl: { name: string | number; pay?: number | null }
  uid: string
  /** The player has opened it. */
  open?: boolean
  sender: ChatSender
}

/** What someone said in a channel. */
export interface ChatItem {
  channel: number
  sender: ChatSender
  /** Row of the system notices; 0 or none for typed words. */
  contentId?: number
  content?: string
  params?: ChatParams
  spContent?: { type: number; value: EnvelopeContent }
}

export interface PrivateItem {
  sender: ChatSender
  content: string
  params?: ChatParams
  /** In milliseconds. */
  t: number
}

export interface ChannelChat {
  /** The oldest first. */
  items: ChatItem[]
  /** Not read yet. */
  newNum: number
}

/** What was said between the player and someone else. */
export interface PrivateChat {
  sender: ChatSender
  items: PrivateItem[]
  newNum: number
  /** Of the latest item; 0 before any. */
  t: number
}

/** A line of the history that comes with the friend list. */
export interface PrivateHistory {
  c: string
  /** The player said it. */
  i?: boolean
  t: number
  p?: ChatParams
}
