import { type Label, type Node, TouchType } from '#engine'
import { FoldListCell } from '#game/base/ui/comp/FoldListCell'
import { FoldListData } from '#game/base/ui/comp/FoldListData'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { RoadStageRow } from './rows'

interface StageEntry {
  tpl: RoadStageRow
  /** Nothing follows. */
  hideBar: boolean
  /** The leader is past it. */
  got: boolean
}

const [UNFOLDED, FOLDED] = [310, 250]

export class MasterLuCellData extends FoldListData<StageEntry> {
  override getSize(): number {
    return this.fold ? FOLDED : UNFOLDED
  }
}

/** One stage of the road; a touch unfolds it. */
export class MasterLuCell extends FoldListCell<MasterLuCellData> {
  labTitle!: Label
  labLevel!: Label
  /** Stands at the stage that is looked at. */
  marker!: Node
  /** Leads to the next stage. */
  bar!: Node
  barFull!: Node

  onLoad(): void {
    this.node.on(TouchType.End, () => {
      if (this.data.fold) this.onClickFold()
    })
  }

  override updateData(): void {
    const { tpl, hideBar, got } = this.data.data
    this.labTitle.string = LangTool.getStr(tpl.title)
    this.labLevel.string = LangTool.getStr('{s0}级', [tpl.id])
    this.bar.active = !hideBar
    this.barFull.active = got
    this.updateFold()
  }

  override updateFold(): void {
    this.marker.active = !this.data.fold
  }
}
