/*
 * Draws one entry of a pack: the icon, the name that the icon's grid data gives, and the chance.
 */
import type { Label, Node } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { chanceText } from './chances'
import type { PackEntry } from './PropGiftViewView'

/** Something that a pack may hold, with its chance. */
export class PropGiftViewCell extends ListCell<PackEntry> {
  ctn!: Node
  labName!: Label
  labChance!: Label

  override updateData(): void {
    const { item, power } = this.data
    this.labName.string = LangTool.getStr(GridTool.addItemGrid(item, this.ctn).data.name)
    // An entry without a chance, or with a chance of 0, hides the label instead of showing an
    // empty one.
    this.labChance.node.active = !!power
    this.labChance.string = chanceText(power)
  }
}
