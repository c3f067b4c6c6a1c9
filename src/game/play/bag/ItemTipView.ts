import type { Label, Node, RichText } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { TextCell } from '#game/base/data/rows/cells'
import { isSet } from '#game/base/tpl/cells'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { GridTool, type Shown } from '#game/base/util/grid/GridTool'
import type { ItemGrid } from '#game/base/util/grid/ItemGrid'
import { LangTool } from '#game/base/util/tool/LangTool'
import { GetWayMan } from './getWay/GetWayMan'

/** Columns that the tables of most kinds have. */
interface TipRow {
  typeDesc?: TextCell | null
  getWay?: TextCell | null
}

/** An icon that only shows: no count, no touch. */
export function showIcon(item: Shown, ctn: Node): ItemGrid {
  const grid = GridTool.addItemGrid(item, ctn)
  grid.touchEnabled = false
  grid.hideNum()
  return grid
}

/**
 * What every window about one item has: its icon, name, kind and description, and the way to its sources. The layout
 * is an `ItemTip` of the kit; `onOpen` calls `showItem`.
 */
export class ItemTipView<Param = unknown> extends UIView<Param> {
  ctn!: Node
  labName!: Label
  labType: Label | null = null
  desc: RichText | null = null
  /** Kind and template id, for developers. */
  labId!: Label
  btnGetWay: Node | null = null
  protected item!: ItemData

  override getActions(): ClickActions {
    return [[this.btnGetWay, () => this.openGetWay()]]
  }

  protected showItem(item: ItemData): void {
    this.item = item
    const { typeDesc, getWay } = item.tpl as TipRow
    showIcon(item, this.ctn)
    this.labName.string = LangTool.getStr(item.name)
    if (this.labType) this.labType.string = LangTool.getStr(typeDesc)
    if (this.desc) this.desc.string = LangTool.getStr(item.desc)
    this.labId.node.active = kvcfg.debug
    this.labId.string = `${item.type}.${item.tid}`
    if (this.btnGetWay) this.btnGetWay.active = isSet(getWay)
  }

  /** Shows the buttons that can be used now. Their row is narrower around a single one. */
  protected showButtons(
    row: Node,
    buttons: readonly (readonly [ScaleBtn, boolean])[],
    width: { one: number; more: number },
  ): void {
    for (const [button, on] of buttons) button.node.active = on
    const count = buttons.filter(([, on]) => on).length
    row.active = count > 0
    row.width = count > 1 ? width.more : width.one
  }

  private openGetWay(): void {
    GetWayMan.getIns().open(this.item)
    this.emitClose()
  }
}
