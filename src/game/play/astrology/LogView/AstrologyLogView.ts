/*
 * Lists the draws handed over on opening, newest position first in view. The view fills the list,
 * and a cell words its own entry through logWords.
 */
import type { Node, RichText } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { DrawLog } from '../messages'
import { logWords } from './logText'

export class AstrologyLogCell extends ListCell<DrawLog> {
  st!: RichText

  override updateData(): void {
    // logWords returns three words, but this template has no {s2}, so the link word is left out
    // here.
    this.st.string = LangTool.fill('{s0}获得{s1}', logWords(this.data))
  }
}

/** What others drew. */
export class AstrologyLogView extends UIView<readonly DrawLog[]> {
  myList!: List<DrawLog>
  none!: Node
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(logs: readonly DrawLog[]): void {
    this.myList.datas = [...logs]
    this.myList.scrollTo(0)
    // The placeholder shows for an empty log only.
    this.none.active = !logs.length
  }
}
