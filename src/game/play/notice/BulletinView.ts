import { clock, type Node, type RichText } from '#engine'
import type { RichTextClick } from '#game/base/ui/comp/RichTextClick'
import { UIView } from '#game/base/ui/UIView'
import { ChatContentTool } from '#game/play/chat/ChatContentTool'
import type { BulletinRecord } from './messages'

/** They fit the strip. */
const EMOJI = 48
const MAX_WAITING = 10
const MAX_AGE_MS = 300000
/** In each frame. */
const STEP = 2.4

/** News of the server run across the screen, one after the other, the latest first. */
export class BulletinView extends UIView<BulletinRecord> {
  /** Cuts the text off at its ends. */
  strip!: Node
  text!: RichText
  links!: RichTextClick
  arr: (BulletinRecord & { time: number })[] = []
  showing = false

  override onOpen(record: BulletinRecord): void {
    this.arr = [{ ...record, time: clock.now() }, ...this.arr].slice(0, MAX_WAITING)
    if (!this.showing) this.showNext()
  }

  private showNext(): void {
    // The older ones wait longest: behind a stale one everything is stale.
    const next = this.arr.shift()
    if (!next || clock.now() - next.time > MAX_AGE_MS) {
      this.arr = []
      this.emitClose()
      return
    }
    this.showing = true
    const { content, contentId, paramList = [] } = next
    const { str, data } = ChatContentTool.showMessage({ content, contentId, params: paramList }, EMOJI)
    this.links.datas = data
    this.text.string = `<outline color=#2d2d2d width=3>${str}</outline>`
    this.text.node.x = this.node.parent!.width / 2
  }

  update(): void {
    if (!this.showing) return
    const { node } = this.text
    node.x -= STEP
    if (node.x >= -this.strip.width / 2 - node.width) return
    this.showing = false
    this.showNext()
  }
}
