/*
 * Draws one layout of the choice window with its picture and translated name. The two marks are
 * independent: if the team has layout 1 and the player taps 3, `current` stays on 1 while `light`
 * moves to 3.
 */
import type { Label, Node } from '#engine'
import type { TextCell } from '#game/base/data/rows/cells'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'

export interface MatrixChoice {
  id: number
  name: TextCell
  icon: number
  selected: boolean
  /** The team has it now. */
  isCurrent: boolean
}

export class PositionMatrixCell extends ListCell<MatrixChoice> {
  img!: NativeImg
  labName!: Label
  light!: Node
  current!: Node

  override updateData(): void {
    const { name, icon, selected, isCurrent } = this.data
    this.img.url = `img/position/set/atlas/lineup${icon}`
    this.labName.string = LangTool.getStr(name)
    this.light.active = selected
    this.current.active = isCurrent
  }
}
