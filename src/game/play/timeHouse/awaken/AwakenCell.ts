/*
 * Draws one awakening as a list cell: the awakened hero's icon, the count of heroes there and
 * needed with its bar, the mask of the chosen entry and the dot of a ready one.
 */
import type { Label, Node } from '#engine'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { popIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { AwakenCount } from '../TimeHouseTool'

export interface AwakenEntry extends AwakenCount {
  /** Everybody who is needed is there. */
  card: boolean
  /** The awakened form. */
  tpl: HeroRow
  select: boolean
}

export class AwakenCell extends ListCell<AwakenEntry> {
  ctn!: Node
  mask!: Node
  num!: Label
  bar!: ProgressBar
  dot!: Node

  /**
   * AwakenView calls this again on its cells whenever the choice changes, so everything is drawn
   * from data and nothing is remembered between calls.
   */
  override updateData(): void {
    const { tpl, select, haveNum, needNum, card } = this.data
    const grid = GridTool.addItemGrid({ type: ItemType.Hero, tid: tpl.id, num: 1 }, this.ctn)
    grid.touchEnabled = false
    grid.hideNum()
    this.mask.active = select
    this.num.string = LangTool.getStr('{s0}/{s1}', [haveNum, needNum])
    // With 2 of 4 heroes there the bar stands at 0.5. A surplus gives more than 1, which is passed
    // on as it is.
    this.bar.progress = haveNum / needNum
    this.dot.active = card
  }

  override appear(delay: number): void {
    popIn(this, delay)
  }
}
