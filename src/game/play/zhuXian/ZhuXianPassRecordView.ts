/*
 * Lists the record holders of one stage: onOpen writes the title and lets passEntries make the
 * rows that the cells draw.
 */
import type { Label, Node } from '#engine'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { StageRecords } from './messages'
import { type PassEntry, passEntries } from './ZhuXianPassRecordCell'

export class ZhuXianPassRecordView extends UIView<{ data?: StageRecords['record']; title: string }> {
  labTitle!: Label
  list!: FullList<PassEntry>
  btnClose!: Node

  override onOpen({ data, title }: { data?: StageRecords['record']; title: string }): void {
    this.labTitle.string = `【${title}关】`
    // Undefined data is allowed and gives three rows without a holder.
    this.list.datas = passEntries(data)
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }
}
