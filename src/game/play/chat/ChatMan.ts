import { ChatData } from '#game/base/data/chat/ChatData'
import { ChatSpContentType } from '#game/base/data/chat/records'
import type { FriendEntry } from '#game/base/data/friend/records'
import { MsgCliChat, MsgCliGuild, MsgCliSocket, MsgSrvChat, MsgSrvHeroOB } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import { HeroOBMan } from '#game/play/hero/HeroOBMan'
import type { ChatView } from './ChatView'
import type { Words } from './inputLinks'

/** Receives whatever is said, also while the chat's window is closed. */
export class ChatMan extends UIMan<ChatView> {
  /** What the player said last, and how much had come from the server by then. */
  private latest: { words: Words; received: number } | null = null
  private lost: Words | null = null

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'chat/Chat',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      exclude: UIExclude.E00,
      blockEvent: false,
    }
  }

  override getHandlers(): MsgHandlers {
    const { chat } = Game.data
    return {
      [MsgCliChat.Open]: () => this.open(),
      [MsgSrvChat.ChatPublicItemResp]: ({ item }) => {
        chat.updatePublicChatItem(item, this.isViewing(item.channel))
        this.sendCli(MsgCliChat.updateChatPublicItem, { channel: item.channel, items: [item] })
      },
      [MsgSrvChat.ChatPrivateItemResp]: body => {
        chat.updataPrivateChat(body, this.isViewing(ChatData.TPYE_PRIVATE, body.fromId))
        this.sendCli(MsgCliChat.updateChatPrivateItem, body)
      },
      [MsgSrvChat.ChatPublicHistoryResp]: ({ itemList, channel }) => chat.updatePublicChatItems(itemList, channel),
      [MsgSrvHeroOB.HeroSnapRec]: ({ display }) => {
        if (display) HeroOBMan.getIns().open({ hero: display.hero, bg: display.bg })
      },
      [MsgCliSocket.Close]: () => this.connectionLost(),
      [MsgCliGuild.ChangeEnvelope]: body => this.changeEnvelop(body),
    }
  }

  /** Talks to a friend. */
  openPrivateChat(data: { friend: FriendEntry }): void {
    this.open({ channel: ChatData.TPYE_PRIVATE, data })
  }

  remember(words: Words): void {
    this.latest = { words, received: Game.net.received }
  }

  /** Nothing came from the server since the player spoke: it has not heard that. */
  private connectionLost(): void {
    const { latest } = this
    this.latest = null
    if (latest?.received !== Game.net.received) return
    this.lost = latest.words
    if (this.opened) this.ui?.input.takeBackLost()
  }

  takeLostWords(): Words | null {
    const { lost } = this
    this.lost = null
    return lost
  }

  private changeEnvelop(body: MsgBody<typeof MsgCliGuild.ChangeEnvelope>): void {
    const { sender, envelopeTpl: tpl, envelopeUid: uid, open } = body
    const spContent = { type: ChatSpContentType.Envelope, value: { tpl, uid, open, sender } }
    const channel = ChatData.TPYE_GUILD
    Game.data.chat.updatePublicChatSpItem({ channel, sender, spContent }, this.isViewing(channel))
  }

  /** Whether the player sees that channel, and that partner in it. */
  private isViewing(channel: number, partner?: string): boolean {
    const { ui, opened } = this
    return opened && !!ui?.channelIsOpen(channel) && (!partner || ui.getChatIdHex() === partner)
  }
}
