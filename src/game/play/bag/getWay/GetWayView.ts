/*
 * Shows an item's tip together with the sources that the getWay text of its template names. The
 * text is parsed once on opening, and the list starts at its top.
 */
import type { Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { TextCell } from '#game/base/data/rows/cells'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { ClickActions } from '#game/base/ui/UIView'
import { ItemTipView } from '../ItemTipView'
import { type Source, sourcesOf } from './sources'

export class GetWayView extends ItemTipView<ItemData> {
  list!: List<Source>
  /** Few sources make a low window. */
  autoCenter!: ListAutoCenter
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(item: ItemData): void {
    this.showItem(item)
    const sources = sourcesOf((item.tpl as { getWay?: TextCell | null }).getWay)
    // Counts parsed sources, not entries of the text: "3:1#5" gives one if id 5 has no row.
    this.autoCenter.updateLength(sources.length)
    this.list.datas = sources
    this.list.scrollTo(0)
  }
}
