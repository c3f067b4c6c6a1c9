import { type Atlas, Component, type Node, ScrollView, type Template } from '#engine'
import { ChatSpContentType } from '#game/base/data/chat/records'
import { Game } from '#game/Game'
import { ChatMsgCell, type Message } from './ChatMsgCell'

const GAP = 15
const MOST = 50
/** Messages are drawn in one frame, then come that many frames without. */
const PAUSE = 10
/** New ones that are drawn in one frame, ahead of old ones. */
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
  /** Cells that show nothing now, by what they were made of. */
  private readonly pool = new Map<Template, ChatMsgCell[]>()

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
    return this.isFilling || !!this.itemsNewInQueue.length || this.drawn + count > NEW_FIRST
  }

  private clear(): void {
    this.itemsInQueue = []
    this.itemsNewInQueue = []
    this.release(this.showItems)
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
    this.release(gone)
    this.updateChatLayout()
  }

  private updateChatLayout(): void {
    this.content.height = this.showItems.reduce((sum, { node }) => sum + node.height + GAP, 0)
  }

  /** Cells are kept for other messages; those with something special in them aren't. */
  private release(cells: readonly ChatMsgCell[]): void {
    for (const cell of cells) {
      if (!cell.layout) {
        cell.node.destroy()
        continue
      }
      cell.node.detach()
      const kept = this.pool.get(cell.layout)
      if (kept) kept.push(cell)
      else this.pool.set(cell.layout, [cell])
    }
  }

  override end(): void {
    if (this.isValid) for (const cells of this.pool.values()) for (const { node } of cells) node.destroy()
    this.pool.clear()
    super.end()
  }

  /** Null for those whom the player doesn't want to hear. */
  private createSingleChatItem(item: Message): ChatMsgCell | null {
    const { sender, spContent } = item
    if (sender.id !== SYSTEM && Game.data.friend.checkIsBlock(sender.id)) return null
    const own = sender.id === Game.data.player.uid
    const layout = sender.id === SYSTEM ? this.sysMsgCell : own ? this.selfMsgCell : this.msgCell
    const special = spContent?.type === ChatSpContentType.Envelope
    const cell = (special ? undefined : this.pool.get(layout)?.pop()) ?? layout.create().getComponent(ChatMsgCell)!
    cell.emoji = this.emojiAtlas
    cell.layout = special ? null : layout
    if (special) cell.createSpContent(this.envelope, spContent.value)
    this.content.addChild(cell.node)
    cell.data = item
    this.drawn++
    return cell
  }
}
