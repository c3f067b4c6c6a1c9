/*
 * Shows a player who asks to join the guild and sends the answer, yes or no, to the server.
 */
import { type Node, TouchType } from '#engine'
import type { PlayerBrief } from '#game/base/data/friend/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'
import { PlayerCell } from '../friend/PlayerCell'

export class GuildApplicantCell extends PlayerCell<PlayerBrief> {
  btnAccept!: Node
  btnRefuse!: Node

  onLoad(): void {
    this.btnAccept.on(TouchType.End, () => this.answer(true))
    this.btnRefuse.on(TouchType.End, () => this.answer(false))
  }

  private answer(agree: boolean): void {
    // `data` is read at the tap, so the answer goes to the player then shown.
    Game.msg.sendSrv(MsgSrvGuild.HandleGuildApplyReq, { uid: this.data.uid, agree })
  }

  override updateData(): void {
    this.showPlayer(this.data)
  }
}
