/*
 * Lists the open applications and can answer them all with one message. Nothing is kept here:
 * refresh reads Game.data.friend anew on opening and on each FriendAdm message, whose tw decides
 * whether the cells are animated.
 */
import type { Label, Node } from '#engine'
import { friendLimit } from '#game/base/data/friend/FriendData'
import { type Application, byPresence } from '#game/base/data/friend/records'
import { MsgCliFriend, MsgSrvFriend } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { showWithSeveral } from './AddView'

/** Those who want to be the player's friends. */
export class ApplyView extends TabPanelView {
  labNum!: Label
  list!: List<Application>
  empty!: Node
  btnAccept!: Node
  btnRefuse!: Node

  override getHandlers(): MsgHandlers {
    return { [MsgCliFriend.FriendAdm]: ({ tw }) => this.refresh(tw) }
  }

  override getActions(): ClickActions {
    return [
      [this.btnAccept, () => this.answerAll(true)],
      [this.btnRefuse, () => this.answerAll(false)],
    ]
  }

  override onOpen(): void {
    Game.msg.sendSrv(MsgSrvFriend.FriendRecReq)
    this.refresh(true)
  }

  private get applications(): readonly Application[] {
    // Data without applications counts as an empty list, so the callers need no check.
    return Game.data.friend.data.apply?.items ?? []
  }

  private refresh(animate = false): void {
    const { applications } = this
    this.labNum.string = `申请数量：${applications.length}/${friendLimit('applications')}`
    // Sorts a copy, because sort works in place and would reorder the shared friend data.
    this.list.datas = [...applications].sort((a, b) => byPresence(a.applicant, b.applicant))
    this.list.scrollTo(0)
    if (animate) this.list.appearCell(0.08)
    this.empty.active = !applications.length
    for (const button of [this.btnAccept, this.btnRefuse]) showWithSeveral(button, applications)
  }

  private answerAll(ok: boolean): void {
    // Names no applicant, unlike the request in ApplyCell, which carries applicantIdHex to answer
    // a single one.
    if (this.applications.length) Game.msg.sendSrv(MsgSrvFriend.FriendApplyReq, { ok })
    else Game.play.notice.showToast({ text: '当前没有好友申请哦!' })
  }
}
