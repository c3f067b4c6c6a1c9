/*
 * Holds the tabs of the two boards and the mask that blocks touches during animations. The second
 * tab needs a function of its own to be open, which is checked both for the tab asked for at
 * opening and for later clicks.
 */
import type { Node } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'

const ADVANCED = 1

export class AstrologyView extends UIView<number | null> {
  close!: Node
  tab!: Tab
  /** Keeps touches away while something is dealt or drawn. */
  mask!: Node

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }

  override onOpen(tab: number | null): void {
    // The check is taken off while the first tab is set, since `selectAnew` gets an index that was
    // checked here: a locked tab 1 becomes 0, as does null.
    this.tab.checkHandler = null
    this.tab.selectAnew(tab && this.checkCanSelect(tab) ? tab : 0)
    this.tab.checkHandler = new Handler(index => this.checkCanSelect(index))
  }

  checkCanSelect(index: number): boolean {
    return index !== ADVANCED || Game.play.func.checkOpen(FuncId.AstrologyHeight)
  }

  setMaskActive(on: boolean): void {
    this.mask.active = on
  }
}
