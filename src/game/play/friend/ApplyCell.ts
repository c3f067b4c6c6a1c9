/*
 * Shows one applicant, with a button for each answer. Either press only sends the applicant's uid
 * and the choice to the server; the cell changes nothing itself, and FriendMan settles the
 * application when the reply arrives.
 */
import { type Node, TouchType } from '#engine'
import type { Application } from '#game/base/data/friend/records'
import { MsgSrvFriend } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import { PlayerCell } from './PlayerCell'

/** Someone who wants to be a friend. */
export class ApplyCell extends PlayerCell<Application> {
  btnAccept!: Node
  btnRefuse!: Node

  onLoad(): void {
    this.btnAccept.on(TouchType.End, () => this.answer(true))
    this.btnRefuse.on(TouchType.End, () => this.answer(false))
  }

  private answer(ok: boolean): void {
    Game.msg.sendSrv(MsgSrvFriend.FriendApplyReq, { applicantIdHex: this.data.applicant.uid, ok })
  }

  override updateData(): void {
    this.showPlayer(this.data.applicant)
  }
}
