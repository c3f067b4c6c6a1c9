/*
 * Fills one line of the ranking from an entry and its place. Name, sex and power come from the
 * entry's owner, who is also passed on whole to the head cell, and trialPlace words how far the
 * player got.
 */
import type { Label } from '#engine'
import { slideIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { PlayerHeadCell } from '../../player/PlayerHeadCell'
import type { RankEntry } from '../../rank/messages'
import { trialPlace } from './TrialAllRankCell'

export interface TrialPlace {
  rank: RankEntry
  /**
   * The place in the whole ranking, not in this list: TrialRankView starts it at 4.
   */
  num: number
}

/** One of those behind the first three. */
export class TrialRankCell extends ListCell<TrialPlace> {
  num!: Label
  hero!: PlayerHeadCell
  sex!: NativeImg
  name1!: Label
  place!: Label
  power!: Label

  override updateData(): void {
    const { rank, num } = this.data
    const { sex, name, power } = rank.owner.base
    this.num.string = String(num)
    this.hero.data = rank.owner
    this.sex.url = `img/base/atlas/sex${sex}`
    this.name1.string = name
    this.place.string = trialPlace(rank)
    this.power.string = String(power)
  }

  override appear(delay: number): void {
    slideIn(this, delay)
  }
}
