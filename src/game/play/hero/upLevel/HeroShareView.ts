import type { Node } from '#engine'
import { ChatData } from '#game/base/data/chat/ChatData'
import { MsgSrvHeroOB } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { ChatContentTool } from '#game/play/chat/ChatContentTool'

/** Shows a hero to others in the chat. The picture of it comes from the server, after the window has closed. */
export class HeroShareView extends UIView<{ uid: string }> {
  btnWorld!: Node
  btnCross!: Node
  private uid = ''
  /** Waits for the picture; 0: nothing does. */
  private channel = 0

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvHeroOB.HeroSnapCreateRec]: ({ displayUid }) => {
        if (this.channel) ChatContentTool.shareHeroChat(this.uid, displayUid, this.channel)
        this.channel = 0
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnWorld, () => this.share(ChatData.TPYE_ZONE)],
      [this.btnCross, () => this.share(ChatData.TPYE_CROSS)],
    ]
  }

  override onOpen({ uid }: { uid: string }): void {
    this.uid = uid
  }

  private share(channel: number): void {
    this.channel = channel
    Game.msg.sendSrv(MsgSrvHeroOB.HeroSnapCreateReq, { heroUid: this.uid })
    this.emitClose()
  }
}
