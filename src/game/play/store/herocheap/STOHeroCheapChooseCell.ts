/*
 * Only the picture changes: the entry's item stays the fragment, so a choice still yields the
 * fragment's id.
 */
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { FragData } from '#game/base/data/bag/items'
import { ItemType } from '#game/base/util/def/Type'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { type Choosable, STOChoosenItemCell } from '../STOChoosenItemCell'

export type CheapHero = Choosable<FragData>

/** A hero in the place of the fragments that make it. */
export class STOHeroCheapChooseCell extends STOChoosenItemCell<FragData> {
  protected override shown(): ItemData {
    // Each fragment offered must name the hero it merges into; the type isn't checked here.
    return ItemTool.getData({ type: ItemType.Hero, tid: this.data.item.tpl.mergeHeroId! })
  }
}
