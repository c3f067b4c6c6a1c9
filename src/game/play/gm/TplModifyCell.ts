/*
 * Lets one line name a table cell by sheet, ID and field, and reads or overwrites it. Text is
 * copied into the line's data when editing ends, so that `updateData` can fill the boxes again.
 * Reading and writing go by what the boxes hold, and both look the row up through `row()`, which
 * tells the user about a failure and answers null.
 */
import { type EditBox, type Node, TouchType } from '#engine'
import type { TplCell, TplRecord } from '#game/base/tpl/rows'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Game } from '#game/Game'
import type { TplLine } from './TplModifyView'

const toast = (text: string) => Game.play.notice.showToast({ text })

export class TplModifyCell extends ListCell<TplLine> {
  editSheet!: EditBox
  editID!: EditBox
  editField!: EditBox
  editValue!: EditBox
  btnRead!: Node
  btnWriteNum!: Node
  btnWriteStr!: Node
  btnClear!: Node

  onLoad(): void {
    const boxes = { sheetName: this.editSheet, ID: this.editID, fieldName: this.editField, fieldValue: this.editValue }
    // `this.data` is looked up when editing ends, not when the handler is registered, so the text
    // goes to the line that the cell holds by then.
    for (const [field, box] of Object.entries(boxes))
      box.node.on('editing-ended', () => void (this.data[field as keyof typeof boxes] = box.string))
    this.btnRead.on(TouchType.End, this.read, this)
    this.btnWriteNum.on(TouchType.End, this.writeNumber, this)
    this.btnWriteStr.on(TouchType.End, () => this.write(this.editValue.string))
    this.btnClear.on(TouchType.End, () => this.data.clearOne(this.data))
  }

  updateData(): void {
    const { sheetName, ID, fieldName, fieldValue } = this.data
    this.editSheet.string = sheetName ?? ''
    this.editID.string = ID ?? ''
    this.editField.string = fieldName ?? ''
    this.editValue.string = String(fieldValue ?? '')
  }

  /** The row that the line names; says what is wrong when there is none. */
  private row(): TplRecord | null {
    if (!this.editField.string) {
      toast('字段名无效')
      return null
    }
    const row = Game.tpl.getInfo(this.editSheet.string, this.editID.string) as TplRecord | null
    if (!row) toast('表不存在或者ID不存在')
    return row
  }

  private read(): void {
    const row = this.row()
    if (!row) return
    // A field that the row lacks is kept as null and shows as an empty box, while 0 still shows as
    // 0.
    const value = row[this.editField.string] ?? null
    this.editValue.string = String(value ?? '')
    this.data.fieldValue = value
  }

  private writeNumber(): void {
    // Checked before the number, so a wrong name is reported first and with a single toast.
    if (!this.row()) return
    // `parseFloat` takes the number at the start: '12abc' is written as 12, while 'abc' or an
    // empty box gives NaN and is refused.
    const value = Number.parseFloat(this.editValue.string)
    if (Number.isNaN(value)) toast('要写入的值不是个正确的数值')
    else this.write(value)
  }

  private write(value: TplCell): void {
    const row = this.row()
    if (!row) return
    row[this.editField.string] = value
    toast('写入成功')
  }
}
