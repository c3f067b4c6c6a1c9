import type { Label } from '#engine'
import { Cell } from '#game/base/ui/comp/Cell'
import type { RankEntry } from '../../rank/messages'

export const trialPlace = ({ value, extraValue = 0 }: Pick<RankEntry, 'value' | 'extraValue'>): string =>
  `${value}场${extraValue}波`

/** One of the first three. */
export class TrialAllRankCell extends Cell<RankEntry | null> {
  name1!: Label
  num!: Label

  override updateData(): void {
    const { data } = this
    this.name1.string = data?.owner.base.name ?? '虚位以待'
    this.num.string = trialPlace(data ?? { value: 0 })
  }
}
