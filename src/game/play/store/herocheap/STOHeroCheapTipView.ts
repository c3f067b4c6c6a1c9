/*
 * Shows the item passed to open() as a plain picture, without number or touch, and puts its
 * translated name into three texts: headline, type and description. It keeps no state between
 * openings.
 */
import type { Label, Node, RichText } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import { UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'

export class STOHeroCheapTipView extends UIView<ItemData> {
  ctn!: Node
  labName!: Label
  labType!: Label
  desc!: RichText

  override onOpen(item: ItemData): void {
    const grid = GridTool.addItemGrid(item, this.ctn)
    grid.touchEnabled = false
    grid.hideNum()
    const name = [LangTool.getStr(item.name)]
    this.labName.string = LangTool.getStr(902111, name)
    this.labType.string = LangTool.getStr(902112, name)
    this.desc.string = LangTool.getStr(902113, name)
  }
}
