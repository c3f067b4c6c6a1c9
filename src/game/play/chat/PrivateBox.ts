import { Component, type Node } from '#engine'
import type { ChatParams } from '#game/base/data/chat/records'
import { MsgSrvChat } from '#game/base/msg/MsgDef'
import type { List } from '#game/base/ui/comp/List'
import { UIEventType } from '#game/base/ui/UIDef'
import { Game } from '#game/Game'
import type { ChatHead } from './ChatHeadCell'
import type { MessageArea } from './MessageArea'

/** The server keeps no more conversations. */
const MOST = 20
/** Around the gap in the divider. */
const GAP = { before: 10, whole: 28 } as const

/** The player's conversations: a strip of heads, and the words of one of them. */
export class PrivateBox extends Component {
  headList!: List<ChatHead>
  /** Two halves of a divider, with a gap below the head of whoever is shown. */
  line1!: Node
  line2!: Node
  privatePanel!: MessageArea
  /** The partner shown. */
  private nowIdHex: string | null = null

  onLoad(): void {
    this.headList.node.on(UIEventType.UICellClick, this.onHeadChatClick, this)
    this.headList.node.on('scrolling', this.headListScrolling, this)
  }

  getChatIdHex(): string | null {
    return this.nowIdHex
  }

  showPrivateBox(scroll = true): void {
    const list = Game.data.chat.getPrivateList(this.nowIdHex)
    this.nowIdHex ??= list[0]?.sender.id ?? null
    this.chatToIdHex(this.nowIdHex, scroll)
  }

  showPrivatePanel(uid: string, zoneCode?: string): void {
    this.privateChat(uid, zoneCode)
    this.chatToIdHex(uid)
  }

  private privateChat(uid: string, zoneCode?: string): void {
    const { chat } = Game.data
    if (chat.getPrivateData(uid) || chat.getPrivateListNum() < MOST) chat.getPrivateData(uid, zoneCode, true)
  }

  private chatToIdHex(uid: string | null, scroll = true): void {
    const { chat } = Game.data
    this.nowIdHex = uid
    if (uid) chat.clearPriveteNum(uid)
    this.showHeads()
    this.privatePanel.addChatDataToContain(uid ? chat.getPrivateIdItems(uid) : [])
    if (uid && scroll) this.privatePanel.scroll.scrollToBottom(0.1)
  }

  showHeads(): void {
    this.headList.datas = Game.data.chat.getPrivateList(this.nowIdHex).map(chat => ({ chat }))
    this.headListScrolling()
  }

  private onHeadChatClick(_index: number, { chat }: ChatHead): void {
    if (!chat) {
      Game.play.chat.close()
      Game.play.friend.open()
    } else if (chat.sender.id !== this.nowIdHex) this.chatToIdHex(chat.sender.id)
  }

  private headListScrolling(): void {
    const { headList, line1, line2 } = this
    const { width } = headList.node
    const index = headList.datas.findIndex(({ chat }) => chat && chat.sender.id === this.nowIdHex)
    const cell = index >= 0 ? headList.getCell(index) : null
    const x = cell && cell.node.x + cell.node.parent!.x
    line1.width = x === null ? width : Math.max(0, Math.min(width, x + width / 2 - GAP.before))
    line2.width = x === null ? 0 : Math.max(0, width - line1.width - GAP.whole)
  }

  /** Somebody is no friend any more. Nobody takes their place: words for them must not reach another. */
  partFrom(uid: string): void {
    if (uid === this.nowIdHex) this.chatToIdHex(null)
    else this.showHeads()
  }

  deletePrivateChat(uid: string): void {
    Game.data.chat.clearPriveteId(uid)
    Game.msg.sendSrv(MsgSrvChat.ChatPrivateDeleteReq, { uid })
    if (uid === this.nowIdHex) this.nowIdHex = null
  }

  /** Answers whether there is somebody to talk to. The server doesn't repeat the player's own words. */
  chatToIdhexPrivate(content: string, params: ChatParams): boolean {
    const toId = this.nowIdHex
    if (!toId) {
      Game.play.notice.showToast({ text: '先选一位好友，再开口' })
      return false
    }
    Game.msg.sendSrv(MsgSrvChat.ChatSendPrivateReq, { toId, content, params })
    // With a full strip there was none until now.
    Game.data.chat.getPrivateData(toId, undefined, true)
    Game.data.chat.updataPrivateChatMy(toId, content, Game.data.server.nowTime, params)
    this.showLatest()
    return true
  }

  /** Somebody said something, maybe the partner shown. */
  updatePrivateItemResp(fromId: string): void {
    if (!this.nowIdHex) this.showPrivateBox()
    else if (fromId === this.nowIdHex) this.showLatest()
    else this.showHeads()
  }

  /** Adds the latest words to those on the screen. */
  private showLatest(): void {
    const { chat } = Game.data
    const uid = this.nowIdHex!
    chat.clearPriveteNum(uid)
    this.privatePanel.addChatDataToContain(chat.getPrivateIdItems(uid).slice(-1), true)
    this.privatePanel.scroll.scrollToBottom(0.1)
    this.showHeads()
  }
}
