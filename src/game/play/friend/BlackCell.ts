/*
 * Shows a player on the black list, with a button that asks for confirmation before the server is
 * told to remove them.
 */
import { type Node, TouchType } from '#engine'
import type { BlackEntry } from '#game/base/data/friend/records'
import { MsgSrvFriend } from '#game/base/msg/MsgDef'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { PlayerCell } from './PlayerCell'

const LET_OUT = 700136

/** Someone on the black list. */
export class BlackCell extends PlayerCell<{ player: BlackEntry }> {
  btnRemove!: Node

  onLoad(): void {
    this.btnRemove.on(TouchType.End, () => {
      // Read at the press, so the confirmation still concerns this player if the cell has been
      // given other data meanwhile.
      const { uid } = this.data.player.it
      Game.play.notice.showMsgBox({
        text: LangTool.getStr(LET_OUT),
        notAgain: '好友移除黑名单',
        yesCallback: () => Game.msg.sendSrv(MsgSrvFriend.DelblackReq, { uid }),
      })
    })
  }

  override updateData(): void {
    this.showPlayer(this.data.player.it)
  }
}
