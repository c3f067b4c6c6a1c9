import type { Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { Cell } from '#game/base/ui/comp/Cell'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { showIcon } from '../../bag/ItemTipView'

export interface Companion {
  item: HeroData
  /** Goes on the mission. */
  isMask: boolean
}

/** A hero who could go. */
export class ManorTeahouseTaskCell extends ListCell<Companion> {
  icon!: Node
  mask!: Node

  override updateData(): void {
    showIcon(this.data.item, this.icon)
    this.mask.active = this.data.isMask
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}

/** A place in the party, with the hero who takes it. */
export class ManorTeahouseTaskUpCell extends Cell<HeroData | null> {
  icon!: Node

  override updateData(): void {
    if (this.data) showIcon(this.data, this.icon)
    else GridTool.removeGrid(this.icon)?.destroy()
  }
}
