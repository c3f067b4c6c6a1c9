/*
 * Shows one letter with its text, validity and rewards, and sends the requests to read, claim or
 * delete it. Claiming changes nothing here directly: on MailChange the view looks its letter up
 * again by uid and fills itself anew, or closes when the letter is gone.
 */
import type { Label, Node, RichText, ScrollView } from '#engine'
import { MsgCliMail, MsgSrvMail } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { TimerTool } from '#game/base/util/TimerTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { bodyOf, titleOf } from './mailText'
import type { MailRecord } from './messages'
import type { RewardCell } from './RewardCell'

/**
 * Twenty-eight days, counted from the letter's createTime.
 */
const VALID_MS = 28 * TimeTool.ONEDAYMILLISECONDS
const TEXT_HEIGHT = { alone: 750, withRewards: 570 }

/** One letter. */
export class MailDetailView extends UIView<MailRecord> {
  labTitle!: Label
  text!: RichText
  /** The text's window. */
  scroll!: ScrollView
  labValid!: Label
  rewards!: List<RewardCell['data']>
  center!: ListAutoCenter
  btnDelete!: Node
  btnGet!: Node
  private mail!: MailRecord

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliMail.MailChange]: () => {
        // The letter is set by onOpen, so before that there is no uid to look up.
        if (!this.opened) return
        const fresh = Game.data.mail.GetMail(this.mail.uid)
        if (fresh) this.fill(fresh)
        else this.emitClose()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnGet, () => Game.msg.sendSrv(MsgSrvMail.MailopoReq, { gotList: [this.mail.uid] })],
      [this.btnDelete, () => this.remove()],
    ]
  }

  override onOpen(mail: MailRecord): void {
    // Opening a letter counts as reading it; one that is already read sends nothing.
    if (!mail.read) Game.msg.sendSrv(MsgSrvMail.MailopoReq, { readList: [mail.uid] })
    this.fill(mail)
  }

  private fill(mail: MailRecord): void {
    this.mail = mail
    const { got } = mail
    const items = mail.reward?.items ?? []
    this.labTitle.string = titleOf(mail) ?? ''
    this.text.string = bodyOf(mail)
    this.labValid.string = `有效期: ${TimeTool.getDistanceTime(mail.createTime, VALID_MS)}`
    // The text gets less height when the rewards need their room.
    this.scroll.node.height = items.length ? TEXT_HEIGHT.withRewards : TEXT_HEIGHT.alone
    // Scrolls up 50 ms later, when the new text and height are already set.
    TimerTool.once(50, this, this.toTop)
    this.rewards.node.active = items.length > 0
    this.center.updateLength(items.length)
    this.rewards.datas = items.map(reward => ({ reward, got }))
    this.rewards.scrollTo(0)
    this.btnGet.active = items.length > 0 && !got
    // Exactly one of the two buttons shows. Two unclaimed items offer claiming; once they are
    // claimed, or when there are none, deleting takes its place.
    this.btnDelete.active = !this.btnGet.active
  }

  private toTop(): void {
    this.scroll.scrollToTop()
  }

  private remove(): void {
    Game.msg.sendSrv(MsgSrvMail.MailDelReq, { uidList: [this.mail.uid] })
    // Closes at once, without waiting for the server to confirm.
    this.emitClose()
  }
}
