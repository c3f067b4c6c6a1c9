import { MsgCliChat } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import { mayEnter, maySpeak } from './channelRules'
import { PrivateChats } from './PrivateChats'
import type { ChannelChat, ChatItem, ChatSender } from './records'

const MOST_ITEMS = 50

/** Sent by the server itself, on behalf of nobody. */
const SILENT_SENDER = 'sys'

/** What was said in the channels lately, and between the player and others. */
export class ChatData extends PrivateChats {
  static readonly TPYE_GUILD = 1
  static readonly TPYE_ZONE = 2
  static readonly TPYE_PRIVATE = 3
  static readonly TYPE_ELITE_PVP = 5
  static readonly TPYE_CITY = 11
  static readonly TPYE_ALL_SERVER = 12
  static readonly TPYE_CROSS = 20
  static readonly TPYE_CW = 21
  static readonly TYPE_NEW_HAND = 22
  static readonly TYPE_OLD_HAND = 23
  static readonly TPYE_SYSTEM = 99

  readonly allChatData = new Map<number, ChannelChat>()
  private mySender?: ChatSender

  /** How the player appears to others. */
  getMySender(): ChatSender {
    const { uid, name, srvId, sex, level, headFrame, headIcon } = Game.data.player
    this.mySender ??= { id: uid, uid, name, srvId, sex, level, headFrame, headIcon }
    return this.mySender
  }

  // ---- channels ------------------------------------------------------------------------------------

  getChannelData(channel: number): ChannelChat {
    let data = this.allChatData.get(channel)
    if (!data) this.allChatData.set(channel, (data = { items: [], newNum: 0 }))
    return data
  }

  getChannelItems(channel: number): ChatItem[] {
    return this.getChannelData(channel).items
  }

  getChannelDotNum(channel: number): number {
    return this.getChannelData(channel).newNum
  }

  /** The server's memory of a channel, in place of the client's. */
  updatePublicChatItems(items: ChatItem[] | null | undefined, channel: number): void {
    if (!items) return
    this.getChannelData(channel).items = items
    this.checkChannelItemsNum(channel)
  }

  /** `viewing`: the player sees it arrive. */
  updatePublicChatItem(item: ChatItem, viewing: boolean): void {
    this.getChannelItems(item.channel).push(item)
    this.countUnread(item, viewing)
    this.checkChannelItemsNum(item.channel)
  }

  /** A red packet that is known already is told whether it was opened, and its bubble follows. */
  updatePublicChatSpItem(item: ChatItem, viewing: boolean): void {
    const { channel, spContent } = item
    const items = this.getChannelItems(channel)
    const known = items.find(
      old => old.spContent?.type === spContent?.type && old.spContent?.value.uid === spContent?.value.uid,
    )
    if (known) {
      known.spContent!.value.open = spContent!.value.open
      return
    }
    items.push(item)
    Game.msg.sendCli(MsgCliChat.updateChatPublicItem, { channel, items: [item] })
    this.countUnread(item, viewing)
    this.checkChannelItemsNum(channel)
  }

  private countUnread({ channel, sender }: ChatItem, viewing: boolean): void {
    if (viewing || channel === ChatData.TPYE_SYSTEM || sender.id === SILENT_SENDER) return
    // The window doesn't show their words either.
    if (Game.data.friend.checkIsBlock(sender.id)) return
    this.getChannelData(channel).newNum++
    this.updataChatNum()
  }

  checkChannelItemsNum(channel: number): void {
    const items = this.getChannelItems(channel)
    if (items.length > MOST_ITEMS) items.splice(0, items.length - MOST_ITEMS)
  }

  clearItemNum(channel: number): void {
    const data = this.getChannelData(channel)
    if (!data.newNum) return
    data.newNum = 0
    this.updataChatNum()
  }

  // ---- all together --------------------------------------------------------------------------------

  /** Tells how much is unread. While the tournament runs its stage shows that channel itself. */
  updataChatNum(): void {
    const shownElsewhere = Game.data.SportsData.Classic?.getOpenByChat() ? ChatData.TYPE_ELITE_PVP : null
    let total = this.getPrivateDotNum()
    for (const [channel, { newNum }] of this.allChatData) if (channel !== shownElsewhere) total += newNum
    Game.msg.sendCli(MsgCliChat.chatNewMsgNum, total)
  }

  checkChannelUnlock(channel: number, toast = false): boolean {
    return mayEnter(channel, toast)
  }

  checkChannelCanSend(channel: number, toast = false): boolean {
    return maySpeak(channel, toast)
  }
}
