/*
 * Provides the bag's page of fragments, in the order that sortFrags gives, and the cell for one of
 * them. The cell takes its numbers from the shared merge rules.
 */
import type { Label, Node } from '#engine'
import type { FragData } from '#game/base/data/bag/items'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { ItemType } from '#game/base/util/def/Type'
import { BagItemCell } from '../BagItemCell'
import { BagPageView } from '../BagPageView'
import { sortFrags } from '../sorting'
import { mergesOf, neededFor } from './merges'

export class BagFragView extends BagPageView<FragData> {
  protected get kind() {
    return ItemType.Frag
  }

  protected override sorted(frags: readonly FragData[]) {
    return sortFrags(frags)
  }
}

/** A fragment, and how far it is from a merge. */
export class BagFragCell extends BagItemCell<FragData> {
  bar!: ProgressBar
  labNum!: Label
  dot!: Node

  override updateData(): void {
    const { num = 0 } = this.data
    // Is at least 1 when the template has no cost, so the division below never meets zero. With 7
    // of 10 the bar stands at 0.7 and the dot is off; the tenth lights it.
    const needed = neededFor(this.data)
    this.showGrid().hideNum()
    this.bar.progress = num / needed
    this.labNum.string = `${num}/${needed}`
    this.dot.active = mergesOf(this.data) > 0
  }
}
