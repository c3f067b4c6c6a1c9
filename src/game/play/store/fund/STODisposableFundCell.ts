/*
 * Shows one target of a fund, with a free reward and one or two for buyers. The free reward and
 * the buyers' rewards have separate states and separate requests, but both requests carry the same
 * row id.
 */
import type { Label, Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { FundState } from '#game/base/data/store/StoreSetting'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Game } from '#game/Game'
import type { FundSlot } from './FundSlot'

export interface LadderStep {
  /** The reward's row. */
  tid: number
  title: string
  reward: ItemData
  specialReward: ItemData[]
  stateReward: FundState
  stateAdvanceReward: FundState
  isPass: boolean
}

/** A target of a fund: the free reward, and what buyers get besides. */
export class STODisposableFundCell extends ListCell<LadderStep> {
  title!: Label
  passed!: Node
  /** The free one; a single one for buyers; two for buyers. */
  slots!: FundSlot[]

  override updateData(): void {
    const { tid, title, reward, specialReward, stateReward, stateAdvanceReward, isPass } = this.data
    this.title.string = title
    this.passed.active = isPass
    // Goes by the order of the slots, and all four must be there, since each is used below.
    const [free, single, first, second] = this.slots as [FundSlot, FundSlot, FundSlot, FundSlot]
    free.show(reward, stateReward, () => Game.msg.sendSrv(MsgSrvStore.DisposableFundGotAwardReq, { itemTid: tid }))
    // One special reward goes into the single slot and hides the pair; two fill the pair and hide
    // the single slot.
    const two = specialReward.length > 1
    single.node.active = !two
    first.node.active = second.node.active = two
    // Both slots of a pair share one state and send the same request, which names the row and not
    // the slot touched.
    for (const [index, slot] of (two ? [first, second] : [single]).entries())
      slot.show(specialReward[index]!, stateAdvanceReward, () =>
        Game.msg.sendSrv(MsgSrvStore.DisposableFundGotAdvanceAwardReq, { itemTid: tid }),
      )
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
