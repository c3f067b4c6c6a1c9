/*
 * Draws a wealth item like the other kinds and puts a savings ribbon on the one whose id is 27.
 */
import type { WealthData } from '#game/base/data/bag/items'
import { addTag, type Tag } from './gridTag'
import { KindGrid } from './KindGrid'

/** What the player saves and gets later. */
const SAVINGS = 27

export class WealthGrid extends KindGrid<WealthData> {
  declare private tag?: Tag

  override update(): void {
    super.update()
    this.updateTag()
  }

  updateTag(): void {
    // Each update builds the ribbon anew, so the old one must go first.
    this.tag?.destroy()
    const url = 'img/activity/atlas/stored/jbh2'
    this.tag = this.data.tpl.id === SAVINGS ? addTag(this.ctn, url, [-24, 46], '储蓄', [-50, 54], 30, 33) : undefined
  }
}
