/*
 * Posts a replay to the chat channel the player picks and reports the share to the server. The
 * opener passes the group and profile, which onOpen keeps until a button is touched; the reply to
 * the report is handled by VideoView, which raises the count.
 */
import type { Node } from '#engine'
import { ChatData } from '#game/base/data/chat/ChatData'
import { MsgSrvVideo } from '#game/base/msg/MsgDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { ChatContentTool } from '#game/play/chat/ChatContentTool'
import type { ReplayProfile } from './messages'

/** Asks in which channel a replay is shared. */
export class VideoShareView extends UIView<{ group: number; replayProfile: ReplayProfile }> {
  btnWorld!: Node
  btnCross!: Node
  private shared: { group: number; replayProfile: ReplayProfile } | null = null

  override onOpen(shared: { group: number; replayProfile: ReplayProfile }): void {
    this.shared = shared
  }

  override getActions(): ClickActions {
    return [
      [this.btnWorld, () => this.share(ChatData.TPYE_ZONE)],
      [this.btnCross, () => this.share(ChatData.TPYE_CROSS)],
    ]
  }

  private share(channel: number): void {
    const { shared } = this
    if (!shared) return
    const { group, replayProfile } = shared
    const { replayUid, story, side1, side2 } = replayProfile
    const names = { name1: side1.snapshot.name, name2: side2.snapshot.name }
    // Only a post that the chat tool accepted is reported, so a refused one does not count as a
    // share. The window closes in both cases.
    if (ChatContentTool.shareVideo(channel, { replayUid, story, ...names }))
      Game.msg.sendSrv(MsgSrvVideo.ShareReq, { group, replayUid })
    this.emitClose()
  }
}
