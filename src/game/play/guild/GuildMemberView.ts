import type { Node } from '#engine'
import { GuildPostion } from '#game/base/data/guild/records'
import { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { ownPost } from './ownPost'

const decidesWhoJoins = () => ownPost() >= GuildPostion.VicePresident

/** Who belongs to the guild, and who would like to. */
export class GuildMemberView extends UIView {
  tab!: Tab
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return {
      // Whoever loses the post that decides about applicants is no longer shown an empty list of them.
      [MsgCliGuild.UpdateGuildData]: () => {
        if (this.tab.selectIndex > 0 && !decidesWhoJoins()) this.tab.selectIndex = 0
      },
    }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onInit(): void {
    this.tab.checkHandler = new Handler((tab: number) => {
      if (tab < 1 || decidesWhoJoins()) return true
      Game.play.notice.showToast({ text: '只有会长和副会长能处理申请' })
      return false
    })
  }

  override onOpen(): void {
    // Members grow and rename themselves without telling the others.
    Game.msg.sendSrv(MsgSrvGuild.GuildMemberReq)
    this.tab.selectAnew(0)
  }
}
