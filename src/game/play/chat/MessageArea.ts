import { type Atlas, Component, type Node, ScrollView, type Template } from '#engine'
import { ChatSpContentType } from '#game/base/data/chat/records'
import { Game } from '#game/Game'
import { ChatMsgCell, type Message } from './ChatMsgCell'

const GAP = 15
const MOST = 50
/** Messages are drawn in one frame, then come that many frames without. */
const PAUSE = 10
/** New ones that are drawn in such a frame ahead of old ones. */
const NEW_FIRST = 3
/** The sender of notices. */
const SYSTEM = 'system'

/**
 * The messages of a channel or a conversation, the newest at the foot. Long histories are drawn a few messages at a
 * time, upwards; what lies behind the latest fifty waits until the player scrolls up to it.
 */
export class MessageArea extends Component {
  /** Other players' words, the player's own, notices, and red packets. */
  msgCell!: Template
  selfMsgCell!: Template
  sysMsgCell!: Template
  envelope!: Template
  emojiAtlas: Atlas | null = null
  /** Stands where nobody has said anything. */
  empty!: Node
  /** On the screen, the oldest first. */
  showItems: ChatMsgCell[] = []
  onePageNum = 6
  /** Older ones still to be drawn, from the end. */
  private itemsInQueue: Message[] = []
  /** New ones that came meanwhile. */
  private itemsNewInQueue: Message[] = []
  private frameCount = 0

  /** In this frame. */
  private drawn = 0

  get scroll(): ScrollView {
    return this.getComponent(ScrollView)!
  }

  private get content(): Node {
    return this.scroll.content
  }

  /** Shows other messages, or more of the same. */
  addChatDataToContain(items: readonly Message[], append = false): void {
    if (!append) this.clear()
    this.empty.active = !append && !items.length
    if (append && this.mustWait(items.length)) {
      // Of a flood only the end will stay on the screen.
      this.itemsNewInQueue = [...this.itemsNewInQueue, ...items].slice(-MOST)
      return
    }
    if (!append && items.length > this.onePageNum) {
      this.itemsInQueue = [...items]
      return
    }
    for (const item of items) this.addSingleChatData(item)
    this.dropOldest()
  }

  private mustWait(count: number): boolean {
    return this.isFilling || !!this.itemsNewInQueue.length || this.drawn + count > this.onePageNum
  }

  private clear(): void {
    this.itemsInQueue = []
    this.itemsNewInQueue = []
    for (const { node } of this.showItems) node.destroy()
    this.showItems = []
    this.content.height = 0
  }

  update(): void {
    this.drawn = 0
    if (this.frameCount < PAUSE) {
      this.frameCount++
      return
    }
    if (!this.itemsInQueue.length && !this.itemsNewInQueue.length) return
    this.frameCount = 0
    const fresh = this.itemsNewInQueue.splice(0, NEW_FIRST)
    for (const item of fresh) this.addSingleChatData(item)
    if (fresh.length) this.dropOldest()
    for (let left = this.onePageNum - fresh.length; left > 0 && this.isFilling; left--)
      this.addSingleChatDataEx(this.itemsInQueue.pop()!)
  }

  /** Older messages are still to come, now and not only when the player looks for them. */
  private get isFilling(): boolean {
    if (!this.itemsInQueue.length) return false
    return this.showItems.length < MOST || this.scroll.offset.y < this.node.height
  }

  /** At the foot. */
  addSingleChatData(item: Message): void {
    const cell = this.createSingleChatItem(item)
    if (!cell) return
    const height = cell.getShowHei()
    for (const { node } of this.showItems) node.y += height + GAP
    this.showItems.push(cell)
    this.content.height += height + GAP
    cell.node.y = height
  }

  /** Above all others. */
  private addSingleChatDataEx(item: Message): void {
    const cell = this.createSingleChatItem(item)
    if (!cell) return
    this.showItems.unshift(cell)
    const height = cell.getShowHei()
    cell.node.y = this.content.height + height
    this.content.height += height + GAP
  }

  private dropOldest(): void {
    const gone = this.showItems.splice(0, Math.max(0, this.showItems.length - MOST))
    if (!gone.length) return
    // They come back when the player scrolls up to what is older still.
    if (this.itemsInQueue.length) this.itemsInQueue.push(...gone.map(({ data }) => data))
    for (const { node } of gone) node.destroy()
    this.updateChatLayout()
  }

  private updateChatLayout(): void {
    this.content.height = this.showItems.reduce((sum, { node }) => sum + node.height + GAP, 0)
  }

  /** Null for those whom the player doesn't want to hear. */
  private createSingleChatItem(item: Message): ChatMsgCell | null {
    const { sender, spContent } = item
    if (sender.id !== SYSTEM && Game.data.friend.checkIsBlock(sender.id)) return null
    const own = sender.id === Game.data.player.uid
    const layout = sender.id === SYSTEM ? this.sysMsgCell : own ? this.selfMsgCell : this.msgCell
    const node = layout.create()
    const cell = node.getComponent(ChatMsgCell)!
    cell.emoji = this.emojiAtlas
    if (spContent?.type === ChatSpContentType.Envelope) cell.createSpContent(this.envelope, spContent.value)
    this.content.addChild(node)
    cell.data = item
    this.drawn++
    return cell
  }
}
