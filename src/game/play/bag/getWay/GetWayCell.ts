/*
 * Shows one source of an item, with a tag if it is recommended, and takes the player there on a
 * touch.
 */
import { type Label, type Node, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { viewAround } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { GameAction } from '#game/play/common/GameAction'
import type { Source } from './sources'

/** One place that an item comes from, with the way there. */
export class GetWayCell extends ListCell<Source> {
  labDesc!: Label
  tagRec!: Node
  btnGo!: Node

  onLoad(): void {
    this.btnGo.on(TouchType.End, this.go, this)
  }

  /**
   * Starts the way's action first, then closes the window around the cell; a cell outside any view
   * skips the closing.
   */
  private go(): void {
    GameAction.do(this.data.tpl.actId)
    viewAround(this.node)?.emitClose()
  }

  override updateData(): void {
    this.labDesc.string = LangTool.getStr(this.data.tpl.desc)
    this.tagRec.active = this.data.rec
  }
}
