import { Component, type Node } from '#engine'
import { Game } from '#game/Game'
import type { GuideView } from '../GuideView'
import type { GuideRow } from '../rows'

const OPEN_CITY = 1

/** Carries out one step of a guide, on the guide window's node, from its start to its completion. */
export class GuideOneTplComp extends Component {
  guideTpl!: GuideRow
  ui!: GuideView

  startGuide(row: GuideRow, view: GuideView): void {
    this.guideTpl = row
    this.ui = view
    console.log('开始引导', row.id)
    this.updateGuide()
  }

  updateGuide(): void {}

  complete(): void {
    const { id, group, recordComelte } = this.guideTpl
    if (recordComelte) Game.data.task.compeletGuid(group)
    console.log('完成引导', id)
    this.ui.completeOneGuide()
  }

  onDestroy(): void {}

  /** The target of a row whose key is "custom". */
  getCustomTarget(_row: GuideRow): Node | null {
    return null
  }

  /** What a tap on the target does in place of the target's own answer. */
  doSpecialType(type: number): void {
    if (type === OPEN_CITY) Game.play.city.open()
  }
}
