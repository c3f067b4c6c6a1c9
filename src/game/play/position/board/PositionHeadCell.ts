/*
 * Draws a small hero head from the cell's data, and hides it again through `clear`.
 */
import type { Label } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { showStars } from '../../hero/HeroCardCell'

/** A hero's head on a small board. */
export class PositionHeadCell extends Cell<HeroData | null> {
  icon!: NativeImg
  camp!: NativeImg
  frame!: NativeImg
  labLevel!: Label
  stars!: NativeImg[]

  override updateData(): void {
    // Null data leaves the old picture standing; an emptied place needs a call of `clear`.
    if (!this.data) return
    const { tpl, showLevel } = this.data
    this.node.active = true
    this.icon.url = `img/icon/${tpl.icon}`
    this.camp.url = `img/base/atlas/hero/camp${tpl.camp}`
    this.frame.url = `img/position/preview/atlas/tx${tpl.quality}`
    this.labLevel.string = String(showLevel)
    showStars(this.stars, tpl.star, `img/base/atlas/hero/star${tpl.quality}`)
  }

  clear(): void {
    this.node.active = false
    // Frame, level and stars keep their old values, hidden with the node until `updateData`
    // overwrites them.
    this.icon.url = this.camp.url = ''
  }
}
