/*
 * Keeps the private conversations in a map by partner, and beside it a lazily built list for
 * display that holds the same chat objects. Histories and new words go through the same methods,
 * which append the item, compare its time with the player's read note and raise the unread count.
 * Changes to that count end in updataChatNum, which the subclass implements to announce the total.
 * The map is the source; the list is thrown away when the friends are loaded anew, and otherwise
 * patched in place as conversations come and go.
 */
import { MsgCliChat } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import type { FriendEntry, PlayerBrief } from '../friend/records'
import type { ChatParams, ChatSender, PrivateChat, PrivateHistory, PrivateItem } from './records'

/** Conversations that the window lists. */
const MOST_CHATS = 20

/** The place where the player adds another conversation. */
const ADD = null

/** What the player and others said to each other. */
export abstract class PrivateChats {
  /** Until when a conversation was read: a note of the player's, by this and the partner. */
  readonly NOTEPRE = 'chat'
  /** By partner. */
  readonly privateChatData = new Map<string, PrivateChat>()
  /**
   * Null means not built yet; getPrivateList then builds it from the map.
   */
  private privateList: (PrivateChat | typeof ADD)[] | null = null

  abstract getMySender(): ChatSender
  abstract updataChatNum(): void

  // ---- what is said --------------------------------------------------------------------------------

  /** The histories come with the friends. */
  updataFriendChat(friends: readonly FriendEntry[] | null | undefined): void {
    if (!friends?.length) return
    this.privateChatData.clear()
    // The old list holds chats that are no longer in the map, so it must be built again.
    this.privateList = null
    for (const { it, chatList } of friends) this.updataPrivateChatList(it, chatList)
    // Needed even when no line was unread, since the cleared counts have to be announced too.
    this.updataChatNum()
  }

  updataPrivateChatList({ uid }: PlayerBrief, history: readonly PrivateHistory[] | null | undefined): void {
    if (!history?.length) return
    // Creates the conversation first, because updataPrivateChatMy only adds to one that exists and
    // the history may begin with the player's own words.
    this.getPrivateData(uid, '', true)
    for (const { c, i, t, p } of history) {
      if (!c) continue
      if (i) this.updataPrivateChatMy(uid, c, t, p)
      else this.updataPrivateChat({ fromId: uid, fromZoneCode: '', content: c, params: p }, false, t)
    }
  }

  /** A partner's words. `viewing`: the player sees them arrive. */
  updataPrivateChat(
    said: { fromId: string; fromZoneCode?: string; content: string; params?: ChatParams },
    viewing: boolean,
    time = 0,
  ): void {
    const { fromId, fromZoneCode, content, params } = said
    const chat = this.getPrivateData(fromId, fromZoneCode, true)!
    // A time of 0 means the words were said just now. History lines bring their own time.
    const t = time || Game.data.server.nowTime
    add(chat, { sender: chat.sender, content, params, t })
    // Words up to the noted time were read in an earlier session or window, so reloading a history
    // doesn't make them unread again. With a note of 1000, a line from 1000 stays read and one
    // from 1001 counts.
    if (t <= this.readUntil(fromId)) return
    if (viewing) this.noteRead(fromId, t)
    else {
      chat.newNum++
      this.updataChatNum()
    }
  }

  updataPrivateChatMy(uid: string, content: string, time: number, params?: ChatParams): void {
    const chat = this.privateChatData.get(uid)
    if (chat) add(chat, { sender: this.getMySender(), content, params, t: time || 1 })
  }

  // ---- conversations -------------------------------------------------------------------------------

  getPrivateData(uid: string, srvCode?: string, create = false): PrivateChat | undefined {
    let chat = this.privateChatData.get(uid)
    if (chat || !create) return chat
    chat = { sender: partner(uid, srvCode), items: [], newNum: 0, t: 0 }
    this.privateChatData.set(uid, chat)
    const list = this.privateList
    // The new conversation takes the place of the add entry, which offerMore then puts back behind
    // it if there is still room.
    if (list?.at(-1) === ADD) {
      list[list.length - 1] = chat
      this.offerMore()
    }
    return chat
  }

  getPrivateIdItems(uid: string): PrivateItem[] {
    return this.privateChatData.get(uid)?.items ?? []
  }

  getPrivateListNum(): number {
    return this.privateChatData.size
  }

  /** Made once, with `first` in front; null stands for the place to add one. */
  getPrivateList(first?: string | null): readonly (PrivateChat | typeof ADD)[] {
    if (this.privateList) return this.privateList
    const ahead = first ? this.privateChatData.get(first) : undefined
    const others = [...this.privateChatData.values()].filter(chat => chat !== ahead).sort(this.sortPrivateList)
    const list = ahead ? [ahead, ...others] : others
    // Must be set before the loop: clearPriveteId shortens this.privateList, and the loop ends
    // only because that is the same array as list.
    this.privateList = list
    // The list is sorted, so the conversations dropped from the end are read ones before unread
    // ones, and the oldest first. With 23 chats three are dropped and 20 stay.
    while (list.length > MOST_CHATS) {
      const { id } = list.at(-1)!.sender
      Game.msg.sendCli(MsgCliChat.DelPrivate, id)
      // Without a window nobody has taken it away.
      if (this.privateChatData.has(id)) this.clearPriveteId(id)
    }
    this.offerMore()
    return this.privateList
  }

  private offerMore(): void {
    const list = this.privateList
    // The add entry counts towards the limit: 19 chats and the entry fill the list, and 20 chats
    // leave no room for it.
    if (list && list.length < MOST_CHATS && (!list.length || list.at(-1) !== ADD)) list.push(ADD)
  }

  sortPrivateList(a: PrivateChat, b: PrivateChat): number {
    // Unread conversations come first, whatever their age, then the latest. A chat with 2 unread
    // from time 100 stands before a read one from time 500. It doesn't use this, so it can be
    // passed to sort as it is.
    return Number(b.newNum > 0) - Number(a.newNum > 0) || b.t - a.t
  }

  clearPriveteId(uid: string): void {
    const chat = this.privateChatData.get(uid)
    if (!chat) return
    this.privateChatData.delete(uid)
    const index = this.privateList?.indexOf(chat) ?? -1
    if (index >= 0) this.privateList!.splice(index, 1)
    this.offerMore()
    this.updataChatNum()
  }

  // ---- what is read --------------------------------------------------------------------------------

  private readUntil(uid: string): number {
    return Number(Game.data.player.readNoteBook(this.NOTEPRE + uid) ?? 0)
  }

  private noteRead(uid: string, time: number): void {
    Game.data.player.writeNoteBook(this.NOTEPRE + uid, time)
  }

  clearPriveteNum(uid: string): void {
    const chat = this.privateChatData.get(uid)
    if (!chat?.newNum) return
    // The note takes the server's present time, so everything received until now counts as read
    // when the history is loaded again.
    this.noteRead(uid, Game.data.server.nowTime)
    chat.newNum = 0
    this.updataChatNum()
  }

  getPrivateDotNum(): number {
    let sum = 0
    for (const { newNum } of this.privateChatData.values()) sum += newNum
    return sum
  }
}

function add(chat: PrivateChat, item: PrivateItem): void {
  chat.items.push(item)
  // The time is that of the item added last, so items have to be added oldest first for the
  // sorting to hold.
  chat.t = item.t
}

/** Whoever is no friend is a stranger without a face. */
function partner(uid: string, srvCode?: string): ChatSender {
  // Looked up once, when the conversation is created; the result stays in the chat as its sender.
  const base = Game.data.friend.getFriend(uid)?.it.base
  if (!base) return { id: uid, uid, name: 'name', srvCode }
  const { name, headIcon, headFrame, avatarId, sex, srvId, level } = base
  return { id: uid, uid, name, headIcon, headFrame, avatar: avatarId, sex, srvId, level, srvCode }
}
