import type { Label, Node } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { StageStep } from './stages'

/** A stage on the road. */
export class ZhuXianStepCell extends ListCell<StageStep> {
  labSection!: Label
  passed!: Node
  next!: Node
  ahead!: Node
  boss!: Node
  /** Leads to the next stage; the first one has nothing behind it. */
  way!: Node

  override updateData(): void {
    const { row, state } = this.data
    this.labSection.string = row.section
    for (const look of ['passed', 'next', 'ahead'] as const) this[look].active = look === state
    this.boss.active = row.isBoss === 1 && state !== 'passed'
    this.way.active = this.index > 0
  }
}
