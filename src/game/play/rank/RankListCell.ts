/*
 * Shows one player of a rank list with place, head, name and value, and sends a like when the
 * button is touched. The cell doesn't raise the number itself: RankListView does so when the
 * server answers, and then hands the rows over again.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgSrvRank } from '#game/base/msg/MsgDef'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '#game/play/player/PlayerHeadCell'
import type { RankEntry } from './messages'

export interface RankRow {
  /** The place, from 1. */
  index: number
  rankId: number
  rank: RankEntry
}

/** One of those behind the first three. */
export class RankListCell extends ListCell<RankRow> {
  labNum!: Label
  playerHead!: PlayerHeadCell
  labName!: Label
  labContent!: Label
  /** Absent where nobody is liked. */
  labAdmireNum: Label | null = null
  btnZan: Node | null = null

  onLoad(): void {
    this.btnZan?.on(TouchType.End, () => {
      // The place, counted from 1, is what the server gets as rank; the view takes 1 off again to
      // find the player in its list.
      const { rankId, index: rank } = this.data
      Game.msg.sendSrv(MsgSrvRank.RankGiveLikeReq, { rankId, rank })
    })
  }

  override updateData(): void {
    const { index, rank } = this.data
    this.labNum.string = String(index)
    this.playerHead.data = rank.owner
    this.labName.string = rank.owner.base.name
    this.labContent.string = String(rank.value)
    // In prefabs without likes the label stays null and is skipped.
    if (this.labAdmireNum) this.labAdmireNum.string = String(rank.admireNum)
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }

  override doAppear(): void {
    this.doAppearHeng()
  }
}
