/*
 * Types only: the bodies of chat messages, and of a few guild and hero ones, are merged into the
 * shared MsgBodies interface, keyed by message id. Other code can then look up a body by its id,
 * as share.ts does for ChatSendPublicReq.
 */
import type { ChatItem, ChatParams, ChatSender, EnvelopeContent } from '#game/base/data/chat/records'
import type { MsgCliChat, MsgCliGuild, MsgSrvChat, MsgSrvHeroOB } from '#game/base/msg/MsgDef'
import type { HeroSnapshot } from '../video/messages'

/**
 * Serves both the server's message and the client's own update, so a change here alters both
 * bodies.
 */
interface PrivateMessage {
  fromId: string
  fromZoneCode?: string
  content: string
  params?: ChatParams
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** When the player spoke last, in milliseconds. */
    [MsgSrvChat.MyLastChatTimeResp]: { lastChatTime: number }
    /**
     * Carries either content or contentId, the row of a notice; the type enforces neither. A
     * placeholder's number is an index into params.
     */
    [MsgSrvChat.ChatSendPublicReq]: { channel: number; content?: string; contentId?: number; params?: ChatParams }
    [MsgSrvChat.ChatPublicItemResp]: { item: ChatItem }
    [MsgSrvChat.ChatSendPrivateReq]: { toId: string; content: string; params?: ChatParams }
    [MsgSrvChat.ChatPrivateItemResp]: PrivateMessage
    [MsgSrvChat.ChatPrivateDeleteReq]: { uid: string }
    /**
     * A reader has to cope with a missing list and with null, besides an empty one.
     */
    [MsgSrvChat.ChatPublicHistoryResp]: { channel: number; itemList?: ChatItem[] | null }

    [MsgCliChat.updateChatPublicItem]: { channel: number; items: ChatItem[] }
    [MsgCliChat.updateChatPrivateItem]: PrivateMessage
    /** The partner. */
    [MsgCliChat.DelPrivate]: string
    [MsgCliChat.chatPublicAt]: ChatSender
    /** All that is unread. */
    [MsgCliChat.chatNewMsgNum]: number

    [MsgCliGuild.ChangeEnvelope]: {
      sender: ChatSender
      envelopeTpl: EnvelopeContent['tpl']
      envelopeUid: string
      open?: boolean
    }
    [MsgSrvHeroOB.HeroSnapReq]: { displayUid: string }
    [MsgSrvHeroOB.HeroSnapRec]: { display?: Pick<HeroSnapshot, 'hero' | 'bg'> | null }
  }
}
