/*
 * Describes the mailbox window and passes the server's mail messages on to the mail data. The
 * handlers touch no view: MailView, MailDetailView and MailDot listen for MailChange instead.
 * Lists, additions, updates and deletions each have their own entry into the data, which therefore
 * stays the one source for all three.
 */
import { MsgSrvMail } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { MailView } from './MailView'

export class MailMan extends UIMan<MailView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'mail/Mail',
      funcId: FuncId.mail,
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
      soundName: 'open_youjian',
    }
  }

  override getHandlers(): MsgHandlers {
    const { mail } = Game.data
    return {
      [MsgSrvMail.MaillListRec]: ({ data }) => mail.init(data),
      [MsgSrvMail.MailAdd]: body => mail.mailAdd(body.mail),
      [MsgSrvMail.MailopoRec]: ({ updates }) => mail.mailOperation(updates),
      [MsgSrvMail.MailDelRec]: ({ deletedIdHexList }) => mail.delMail(deletedIdHexList),
    }
  }
}
