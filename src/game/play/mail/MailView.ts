/*
 * Lists the letters and offers to claim, read or delete them in bulk. Opening only asks the server
 * for the list; drawing happens in refresh, which runs on MailChange and reads everything from the
 * mail data. The bulk buttons send requests and leave the rows alone until that message comes. A
 * click on a row opens MailDetailMan with its record.
 */
import type { Label, Node } from '#engine'
import { byUrgency } from '#game/base/data/mail/MailData'
import { MsgCliMail, MsgSrvMail } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { MailDetailMan } from './MailDetailMan'
import type { MailRecord } from './messages'

/**
 * Only shown beside the number of letters; nothing here enforces it.
 */
const ROOM = 100

const toast = (text: string) => Game.play.notice.showToast({ text })

/** The mailbox. */
export class MailView extends UIView {
  list!: List<MailRecord>
  empty!: Node
  labNum!: Label
  btnClose!: Node
  btnDelete!: Node
  btnGetAll!: Node
  btnReadAll!: Node

  override onInit(): void {
    this.list.node.on(UIEventType.UICellClick, (_index: number, mail: MailRecord) => MailDetailMan.getIns().open(mail))
  }

  override getHandlers(): MsgHandlers {
    return { [MsgCliMail.MailChange]: () => this.refresh() }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnDelete, () => this.deleteRead()],
      [this.btnGetAll, () => this.claimAll()],
      [this.btnReadAll, () => this.readAll()],
    ]
  }

  override onOpen(): void {
    Game.msg.sendSrv(MsgSrvMail.MainListReq)
    this.list.scrollTo(0)
  }

  private refresh(): void {
    const { mail } = Game.data
    this.labNum.string = `邮件数量：${mail.list.length}/${ROOM}`
    // The sort works in place, on the very array that mail.list hands out.
    this.list.datas = mail.list.sort(byUrgency)
    this.list.appearCell(0.08)
    this.empty.active = !mail.list.length
    const claimable = mail.GetRewardMail().length > 0
    // Claiming goes first: reading all is offered only when no reward is left to claim.
    this.btnGetAll.active = claimable
    this.btnReadAll.active = !claimable
  }

  private deleteRead(): void {
    const { mail } = Game.data
    // GetReadMail gives the letters still to be read. With 5 letters and 5 of them unread nothing
    // can be deleted; an empty mailbox, 0 and 0, ends here too.
    if (mail.list.length === mail.GetReadMail().length) {
      toast('没有可以删除的邮件！')
      return
    }
    // Carries no uids: the flags leave it to the server to pick the letters.
    const yesCallback = () => Game.msg.sendSrv(MsgSrvMail.MailDelReq, { deleteRead: true, deleteGot: true })
    Game.play.notice.showMsgBox({ text: '确定要删除所有已读邮件？', yesCallback })
  }

  private claimAll(): void {
    const gotList = Game.data.mail.GetRewardMail()
    if (gotList.length) Game.msg.sendSrv(MsgSrvMail.MailopoReq, { gotList })
    else toast('已经没有奖励可以领取了！')
  }

  private readAll(): void {
    const readList = Game.data.mail.GetReadMail()
    if (readList.length) Game.msg.sendSrv(MsgSrvMail.MailopoReq, { readList })
    else toast('没有可以读取的邮件！')
  }
}
