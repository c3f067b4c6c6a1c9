/*
 * Keeps the mailbox's red dot and its number up to date. It refreshes once at the start, then on
 * each mail change and when the mail function opens, and unregisters both messages on destruction.
 */
import { Component, type Label } from '#engine'
import { MsgCliFunc, MsgCliMail } from '#game/base/msg/MsgDef'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'

/** Counts the letters to be read, on the way into the mailbox. */
export class MailDot extends Component {
  label!: Label

  start(): void {
    Game.msg.regMsg(MsgCliMail.MailChange, this, this.refresh)
    Game.msg.regMsg(MsgCliFunc.Open, this, this.funcOpen)
    this.refresh()
  }

  onDestroy(): void {
    Game.msg.unregMsg(MsgCliMail.MailChange, this, this.refresh)
    Game.msg.unregMsg(MsgCliFunc.Open, this, this.funcOpen)
  }

  private funcOpen({ body }: { body: { funcId: number } }): void {
    if (body.funcId === FuncId.mail) this.refresh()
  }

  private refresh(): void {
    // Without mail data there is nothing to count yet.
    if (!Game.data.mail.data) return
    // While the function is closed the count is 0, so waiting letters raise no dot.
    const unread = Game.play.func.checkOpen(FuncId.mail, false) ? Game.data.mail.GetReadMail().length : 0
    DotTool.setDot(DotType.MailEnter, '邮件入口', unread > 0)
    if (unread) this.label.string = `${unread}`
  }
}
