import type { ItemData } from '#game/base/data/bag/ItemData'
import { rewardName } from '#game/play/notice/RewardCell'
import { ChooseCell } from '../ChooseCell'

/** A hero that the fragments can become, named as in the preview before. */
export class FragGiftZxCell extends ChooseCell {
  protected override nameOf(item: ItemData): string {
    return rewardName(item)
  }
}
