/*
 * Shows a floor's prizes at once and its records when the server has answered. Opening clears the
 * old records and asks for new ones, and the handler for the answer fills the list.
 */
import type { Node } from '#engine'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { WildPrize } from '../WildPrizeCell'
import type { LarderFame } from './LarderFloorInfoRecordCell'
import type { LarderPasses } from './messages'
import { floorPrizes } from './towers'

/** What a floor brings, and who passed it in some special way. */
export class LarderFloorInfoView extends UIView<{ type: number; floor: number }> {
  rewards!: FullList<WildPrize>
  records!: FullList<LarderFame>
  labNone!: Node
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return { [MsgSrvWild.LarderRecordRec]: ({ record }) => this.showRecords(record) }
  }

  override onOpen({ type, floor }: { type: number; floor: number }): void {
    // The third argument tells whether the floor is still to be passed for the first time: with 12
    // passed it is true for 13 and false for 12.
    this.rewards.datas = floorPrizes(type, floor, floor > Game.data.wildLarderData.getPassFloor(type), true)
    this.records.datas = []
    // Stays hidden until the answer comes, so that a missing answer isn't shown as a floor without
    // records.
    this.labNone.active = false
    Game.msg.sendSrv(MsgSrvWild.LarderRecordReq, { type, floor })
  }

  /**
   * An undefined record counts as an empty one, which leaves the list empty and shows `labNone`.
   * Without `fast`, the other two aren't listed either.
   */
  private showRecords({ fast, low, early }: LarderPasses = {}): void {
    const known = [
      { what: '(速度最快)', pass: fast },
      { what: '(战力最低)', pass: low },
      { what: '(最早通关)', pass: early },
    ].filter((fame): fame is LarderFame => !!fast && !!fame.pass)
    this.records.datas = known
    this.labNone.active = !known.length
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }
}
