import { type Label, type Node, tween } from '#engine'
import { bodyOf } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { GridTool, type Shown } from './GridTool'

/** An item, or a record that carries one beside other things. */
export type CellItem = Shown | { itemData?: Shown | null }

/** An item's icon, with its name below it if the layout has a label for it. */
export class ItemGridCell<Item = CellItem> extends ListCell<Item | null> {
  /** Receives the icon. */
  ctn!: Node
  labName: Label | null = null

  get itemData(): Shown | null | undefined {
    const data = this.data as CellItem | null
    return data && 'itemData' in data ? data.itemData : (data as Shown | null)
  }

  override updateData(): void {
    const item = this.itemData
    if (item?.type === undefined) {
      GridTool.removeGrid(this.ctn)?.destroy()
      if (this.labName) this.labName.string = ''
      return
    }
    const grid = GridTool.addItemGrid(item, this.ctn)
    if (this.labName) this.labName.string = LangTool.getStr(grid.data.tpl.name)
  }

  override appear(delay: number): void {
    const body = bodyOf(this)
    if (body) body.scale = 0
    super.appear(delay)
  }

  override doAppear(): void {
    const body = bodyOf(this)
    if (body) tween(body).to(0.15, { scale: 1.1 }).to(0.1, { scale: 1 }).start()
  }
}
