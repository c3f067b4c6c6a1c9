/*
 * Fills its list on opening with the mission rows whose `look` is 1, highest id first, and starts
 * at the top. toSorted gives a new array, so the one returned by the lookup keeps its order.
 */
import type { Node } from '#engine'
import type { ManorIntelligenceTaskRow } from '#game/base/data/manor/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

/** All that may ever be told at the teahouse, the best first. */
export class ManorTeahouseLookView extends UIView {
  list!: List<ManorIntelligenceTaskRow>
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(): void {
    this.list.datas = Game.tpl.getInfo(TplType.ManorIntelligenceTask, null, { look: 1 }).toSorted((a, b) => b.id - a.id)
    this.list.scrollTo(0)
  }
}
