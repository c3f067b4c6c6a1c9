/*
 * Shows one way to raise a building's bonus and follows it when its button is touched.
 * `updateData` paints the line; `go` runs the line's own action.
 */
import { type Label, type Node, type RichText, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import type { BonusLine } from './bonusLines'
import { ManorHallBonusUpMan } from './ManorHallBonusUpMan'

export class ManorHallBonusUpCell extends ListCell<BonusLine> {
  title!: Label
  next!: RichText
  now!: RichText
  btnGo!: Node
  dot!: Node
  /** Stands in the button's place. */
  closed!: Label

  onLoad(): void {
    this.btnGo.on(TouchType.End, this.go, this)
  }

  /**
   * Reads the line at the moment of the touch, so it follows whatever the cell holds by then. The
   * window closes afterwards unless the line says `stays`.
   */
  private go(): void {
    const { go, stays } = this.data
    MusicTool.playSound(soundType.btn_base)
    go?.()
    if (!stays) ManorHallBonusUpMan.getIns().close()
  }

  override updateData(): void {
    const { title, next, now, go, closed, dot } = this.data
    this.title.string = title
    this.next.string = next
    this.now.string = now
    this.btnGo.active = !!go
    this.closed.string = closed
    this.dot.active = dot
  }
}
