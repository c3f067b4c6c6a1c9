/*
 * Shows one hero of a pool with its chance in percent, and opens the hero's details on touch.
 */
import { type Label, type Node, TouchType } from '#engine'
import { CHANCE_UNITS } from '#game/base/rules/summon'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { TujianDetailMan } from '../../hero/tujian/TujianDetailMan'
import type { HeroPreviewItem } from './HCHeroPreviewView'

export class HCHeroPreviewCell extends ListCell<HeroPreviewItem> {
  ctn!: Node
  labChance!: Label

  onLoad(): void {
    // `this.data` is read at the touch, so the cell opens the hero that it holds at that moment.
    this.node.on(TouchType.End, () => TujianDetailMan.getIns().open({ protoId: this.data.row.protoId, type: 0 }))
  }

  override updateData(): void {
    const { tid, probability } = this.data
    GridTool.addItemGrid({ type: ItemType.Hero, tid }, this.ctn).touchEnabled = false
    // Rounding to whole units first limits the decimals. If `CHANCE_UNITS` were 10000, a
    // probability of 0.01234 would become 123, then 123 / 100, shown as 1.23%.
    this.labChance.string = `${Math.round(probability * CHANCE_UNITS) / (CHANCE_UNITS / 100)}%`
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
