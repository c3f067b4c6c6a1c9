import { type Node, type RichText, stopTweens, type TouchEvent, TouchType, tween } from '#engine'
import { UIView } from '#game/base/ui/UIView'
import { MusicTool } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TipPanelMan } from './TipPanelMan'

export interface TipRequest {
  /** Or an id of the language table. */
  text: string | number
  /** The touch at which the tip stands. */
  event?: TouchEvent
}

/** The width at which the text wraps. */
const TEXT_WIDTH = 700

/** An explanation beside the finger; the next touch anywhere closes it. */
export class TipPanelView extends UIView<TipRequest> {
  bg!: Node
  richText!: RichText

  override onInit(): void {
    this.node.on(TouchType.End, this.touched, this)
  }

  private touched(): void {
    MusicTool.playSound('btn_close')
    this.emitClose()
  }

  override onOpen({ text, event }: TipRequest): void {
    const { bg, richText } = this
    const man = TipPanelMan.getIns()
    const screen = this.node.parent!
    const [halfWidth, halfHeight] = [screen.width / 2, screen.height / 2]
    const touch = event ?? man.pos
    const { x, y } = touch ? screen.toLocalFromCorner(touch.location) : { x: halfWidth, y: halfHeight }
    man.pos = null

    richText.string = LangTool.getStr(text)
    // Short texts stand in the middle of the frame that long ones fill.
    richText.node.x = Math.max(0, (TEXT_WIDTH - richText.textWidth) / 2)
    bg.setSize(richText.textWidth + 60, richText.node.height + 50)

    const room = halfWidth - bg.width / 2
    bg.x = Math.max(-room, Math.min(room, x - halfWidth))
    // Below a finger in the upper half of the screen, above one in the lower half.
    bg.y = y - halfHeight + (y > halfHeight ? -1 : 1) * (bg.height / 2)
    stopTweens(bg)
    bg.scale = 0.8
    tween(bg).to(0.15, { scale: 1 }, 'backOut').start()
  }
}
