/*
 * Lists the rewards of a ranking by place, for the activity whose funcId is passed on opening.
 * Each cell asks placeWords for its text: null means a medal is shown, any string means the plain
 * label.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { ItemsCell } from '#game/base/data/rows/cells'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

interface PlaceReward {
  start: number
  end: number
  reward: ItemsCell
}

/** The places of a reward in words; nothing for the three that have a medal. */
export function placeWords({ start, end }: Omit<PlaceReward, 'reward'>): string | null {
  // This test has to come first: an end of 0 would otherwise pass the next line and count as a
  // medal place.
  if (!start || !end) return '参与奖'
  if (end <= 3) return null
  // A start of 4 and an end of 10 give "4-10"; 4 and 4 give just "4".
  return start === end ? `${end}` : `${start}-${end}`
}

export class ActcRankRewardCell extends ListCell<PlaceReward> {
  medals!: Node[]
  plain!: Node
  labPlace!: Label
  list!: List<ItemRecord>
  center!: ListAutoCenter

  override updateData(): void {
    const { end, reward } = this.data
    const words = placeWords(this.data)
    // Medals are stored in the order of places, so an end of 2 lights the one at index 1. With
    // words present all of them go dark.
    for (const [index, medal] of this.medals.entries()) medal.active = words === null && end === index + 1
    this.plain.active = words !== null
    this.labPlace.string = words ?? ''
    const items = ItemTool.splitStr2Arr(reward)
    this.center.updateLength(items.length)
    this.list.datas = items
  }

  override appear(delay: number): void {
    riseIn(this, delay, -100)
  }
}

export class ActCRankRewardView extends UIView<{ funcId: number }> {
  list!: List<PlaceReward>
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen({ funcId }: { funcId: number }): void {
    this.list.datas = Game.data.activity.norRank.getRankReward(funcId)
    this.list.scrollTo(0)
    this.list.appearCell(0.08)
  }
}
