import { clock, type Label, type Node, type RichText, type Template, TouchType } from '#engine'
import type { ChatParam, EnvelopeContent } from '#game/base/data/chat/records'
import { MsgCliChat } from '#game/base/msg/MsgDef'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { RichTextClick } from '#game/base/ui/comp/RichTextClick'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '../player/PlayerHeadCell'
import { ChatContentTool } from './ChatContentTool'
import { ChatEnvelope } from './ChatEnvelope'
import { beyondOneLine, ChatMsgCell } from './ChatMsgCell'
import { onLightGround } from './lightGround'

const MAX_WIDTH = 700
/** Of a cell with one line. */
const HEIGHT = 160
const PADDING = { x: 41, y: 25.9 } as const
const LINE_HEIGHT = { words: 40, pictures: 134 } as const
/** Where something else than words stands: from the speaker's side, and from above. */
const SPECIAL = { side: 149, top: 81 } as const
const UNKNOWN_LEVEL = 30
const HOLD_MS = 2000

/** What a player says, beside the speaker's head. */
export class ChatNormalMsgCell extends ChatMsgCell {
  head!: PlayerHeadCell
  sex!: NativeImg
  labSender!: Label
  bubble!: Node
  text!: RichText
  links!: RichTextClick<ChatParam>
  private special: ChatEnvelope | null = null
  private heldFrom = 0

  onLoad(): void {
    const { node } = this.head
    node.on(TouchType.Start, this.holdStart, this)
    node.on(TouchType.End, this.holdEnd, this)
    node.on(TouchType.Cancel, this.holdEnd, this)
  }

  override createSpContent(layout: Template, value: EnvelopeContent): void {
    const node = layout.create()
    this.special = node.getComponent(ChatEnvelope)!
    this.special.data = value
    this.node.addChild(node)
  }

  private get own(): boolean {
    return this.data.sender.id === Game.data.player.uid
  }

  override updateData(): void {
    const { sender, content, contentId, params } = this.data
    this.sex.url = `img/base/atlas/sex${sender.sex ?? 0}`
    this.labSender.string = `[S${sender.srvId}]${sender.name}`
    this.head.data = { base: { ...sender, uid: sender.id, level: sender.level ?? UNKNOWN_LEVEL } }
    this.bubble.active = !this.special
    if (this.special) return
    const { text } = this
    const { str, data } = ChatContentTool.showMessage({ content, contentId, params: params ?? [] })
    text.atlas = this.emoji
    text.lineHeight = str.includes('<img') ? LINE_HEIGHT.pictures : LINE_HEIGHT.words
    this.links.datas = data
    text.string = onLightGround(str)
    text.align = this.own && !this.wraps ? 'right' : 'left'
  }

  private get wraps(): boolean {
    return this.text.lineCount > 1 || this.text.firstLineWidth > MAX_WIDTH
  }

  override getShowHei(): number {
    const { special, node, bubble, text } = this
    if (special) {
      const { width, height } = special.node
      const side = node.width / 2 - SPECIAL.side - width / 2
      special.node.setPosition(this.own ? side : -side, -SPECIAL.top - height / 2)
      node.height = height - 70 + HEIGHT
    } else {
      const { height } = text.node
      bubble.setSize((this.wraps ? MAX_WIDTH : text.firstLineWidth) + PADDING.x, height + PADDING.y)
      node.height = HEIGHT + beyondOneLine(height)
    }
    return node.height
  }

  // ---- a held head mentions its player -------------------------------------------------------------

  private holdStart(): void {
    this.head.canClick = true
    this.heldFrom = clock.now()
    TimerTool.loop(500, this, this.holdCheck)
  }

  private holdEnd(): void {
    TimerTool.clear(this, this.holdCheck)
  }

  private holdCheck(): void {
    if (clock.now() - this.heldFrom < HOLD_MS) return
    this.holdEnd()
    // Letting go would open the player's page.
    this.head.canClick = false
    Game.msg.sendCli(MsgCliChat.chatPublicAt, this.data.sender)
  }
}
