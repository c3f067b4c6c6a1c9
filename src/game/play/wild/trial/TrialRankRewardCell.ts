/*
 * Shows what a range of places earns, with a medal picture for the top places and the range in
 * figures for the others.
 */
import type { Label } from '#engine'
import type { PlacePrizeRow } from '#game/base/data/wild/trialRows'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'

/**
 * Last place that has a medal picture of its own.
 */
const MEDALS = 3

export class TrialRankRewardCell extends ListCell<PlacePrizeRow> {
  rank!: NativeImg
  num!: Label
  rewards!: FullList<CellItem | null>

  override updateData(): void {
    const { begin, end, reward } = this.data
    // Only the start of the range counts. A row from 1 shows picture s1 and no text; a row from 4
    // to 10 hides the picture and reads "4-10".
    const medal = begin <= MEDALS
    this.rank.node.active = medal
    if (medal) this.rank.url = `img/wild/trial/atlas/s${begin}`
    this.num.string = medal ? '' : `${begin}-${end}`
    this.rewards.datas = ItemTool.splitStr2Arr(reward)
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
