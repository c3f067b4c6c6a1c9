import { type Label, type Node, stopTweens, tween } from '#engine'
import { UIView } from '#game/base/ui/UIView'
import type { ToastRequest } from './messages'

const MAX_WIDTH = 800

/** A line of text that goes by itself. */
export class ToastView extends UIView<ToastRequest> {
  bg!: Node
  lab!: Label

  override onOpen({ text }: ToastRequest): void {
    const { node, lab, bg } = this
    stopTweens(node)
    node.opacity = 255
    lab.overflow = 'none'
    lab.string = text
    if (lab.node.width > MAX_WIDTH) {
      lab.overflow = 'height'
      lab.node.width = MAX_WIDTH
    }
    bg.setSize(lab.node.width + 100, lab.node.height + 20)
    tween(node)
      .delay(2)
      .to(0.5, { opacity: 0 })
      .call(() => this.emitClose())
      .start()
    // The same text again is seen as a new one.
    stopTweens(bg)
    bg.scale = 0.8
    tween(bg).to(0.1, { scale: 1.06 }).to(0.08, { scale: 1 }).start()
  }
}
