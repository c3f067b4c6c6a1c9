/*
 * Hands `wildModes` to the list on opening, then lets the cells appear; the data must come first.
 */
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import { type WildMode, wildModes } from './modes'

export class WildView extends UIView {
  list!: FullList<WildMode>

  override onOpen(): void {
    this.updateAll()
    this.list.appearCell(0.05)
  }

  updateAll(): void {
    this.list.datas = wildModes
  }
}
