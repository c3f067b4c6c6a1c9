import type { Label, Node } from '#engine'
import type { RankEntry } from './messages'
import { RankListCell } from './RankListCell'
import { RankListView } from './RankListView'

/** "2-10" for the tenth checkpoint of the second chapter. */
export const chapterText = (checkpoint: number) => `${Math.ceil(checkpoint / 10)}-${checkpoint % 10 || 10}`

export class RankWildLarderCell extends RankListCell {
  labChap!: Label

  override updateData(): void {
    super.updateData()
    this.labChap.string = chapterText(this.data.rank.extraValue ?? 0)
  }
}

export class RankWildLarderView extends RankListView {
  protected readonly bigRankId = 1003
  /** The player's own chapter, and the star beside the value. */
  labChap!: Label
  xing!: Node

  protected override showMine(place: number, mine: RankEntry | undefined): void {
    super.showMine(place, mine)
    this.xing.active = !!mine
    this.labChap.string = mine ? chapterText(mine.extraValue ?? 0) : ''
  }
}
