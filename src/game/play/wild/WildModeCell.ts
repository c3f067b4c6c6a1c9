/*
 * Fills one card from its `WildMode` row and opens that mode's window on a tap. The look and the
 * tap each run `checkOpen` on the row's `funcId`, so a card drawn earlier is judged again when
 * touched.
 */
import { type Label, type Node, TouchType } from '#engine'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { WildMode } from './modes'

/** The card of a mode; a locked one tells what opens it. */
export class WildModeCell extends ListCell<WildMode> {
  picture!: NativeImg
  name!: Label
  left!: Node
  labLeft!: Label
  locked!: Node
  dot!: Node

  onLoad(): void {
    this.node.on(TouchType.End, this.onTouch, this)
  }

  override updateData(): void {
    const { name, picture, funcId, left, state } = this.data
    const open = Game.play.func.checkOpen(funcId, false)
    this.name.string = name
    this.picture.url = `img/wild/hub/${picture}`
    this.locked.active = !open
    UITool.setNodeGray(this.picture.node, !open)
    // A closed mode doesn't call `left` at all. Without a text the label ends empty, and the next
    // line then hides the whole `left` node.
    this.labLeft.string = (open && left?.()) || ''
    this.left.active = !!this.labLeft.string
    this.dot.active = open && state().isDot
  }

  private onTouch(): void {
    if (Game.play.func.checkOpen(this.data.funcId)) this.data.window().open()
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
