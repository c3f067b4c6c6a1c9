/*
 * Shows the prize for reaching a certain wave and lets the player claim it. The claim state in the
 * data decides which of three nodes is visible. A touch only sends the request: the cell does not
 * mark itself as claimed, so the change shows when it is given new data.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { TrialAllWaveRow } from '#game/base/data/wild/trialRows'
import { WildTrialRewardType } from '#game/base/data/wild/WildTrialData'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

export interface TrialWaveReward {
  tpl: TrialAllWaveRow
  /**
   * Whether the prize can be claimed, cannot yet be, or has been.
   */
  rec: WildTrialRewardType
  /** The copy. */
  type: number
}

export class TrialRewardCell extends ListCell<TrialWaveReward> {
  num!: Label
  ctn!: Node
  btnreceive!: Node
  no!: Node
  yes!: Node

  onLoad(): void {
    this.btnreceive.on(TouchType.End, this.onTouchReceive, this)
  }

  override updateData(): void {
    const { tpl, rec } = this.data
    const { CanRec, NoRec, HasRec } = WildTrialRewardType
    this.num.string = `${tpl.session}场${tpl.monsterWave}波可领`
    // Only the first item of the reward is displayed.
    const [item] = ItemTool.splitStr2Arr(tpl.reward)
    if (item) GridTool.addItemGrid(item, this.ctn)
    this.btnreceive.active = rec === CanRec
    this.no.active = rec === NoRec
    this.yes.active = rec === HasRec
  }

  private onTouchReceive(): void {
    // Copy, session and wave together name the prize; the copy goes out as `camp`.
    const { tpl, type: camp } = this.data
    Game.msg.sendSrv(MsgSrvWild.TrialAllRewardReq, { camp, round: tpl.session, level: tpl.monsterWave })
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
