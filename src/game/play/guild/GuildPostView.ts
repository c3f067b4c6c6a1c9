/*
 * Shows one guild member with the decisions open to the player, and sends the chosen one to the
 * server. The member comes in through onOpen and is kept, since the buttons and later updates both
 * need it. Each request passes through decide, which may ask first and closes the window after
 * sending.
 */
import type { Label, Node } from '#engine'
import { type GuildMember, GuildPostion, postNames } from '#game/base/data/guild/records'
import { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '../player/PlayerHeadCell'
import { decidesAbout, ownPost } from './ownPost'

const { Member, Elder, VicePresident, President } = GuildPostion

type Request =
  | typeof MsgSrvGuild.AppointVicePresidentReq
  | typeof MsgSrvGuild.AppointElderReq
  | typeof MsgSrvGuild.RecallVicePresidentReq
  | typeof MsgSrvGuild.RecallElderReq
  | typeof MsgSrvGuild.AbdicatePresidentReq
  | typeof MsgSrvGuild.KickOutMemberReq

/** What the player can decide about another member. */
export class GuildPostView extends UIView<GuildMember> {
  head!: PlayerHeadCell
  labName!: Label
  labPost!: Label
  btnVice!: Node
  btnElder!: Node
  btnRecall!: Node
  btnAbdicate!: Node
  btnRemove!: Node
  btnClose!: Node
  private member!: GuildMember

  override getHandlers(): MsgHandlers {
    return { [MsgCliGuild.UpdateMember]: () => this.follow() }
  }

  override getActions(): ClickActions {
    // A function, so that the post is read at the tap: an update may have changed it since the
    // window opened. What is not an Elder is recalled as vice president, which fits because show
    // hides the button for a plain Member.
    const recall = () =>
      this.member.position === Elder ? MsgSrvGuild.RecallElderReq : MsgSrvGuild.RecallVicePresidentReq
    return [
      [this.btnVice, () => this.decide(MsgSrvGuild.AppointVicePresidentReq)],
      [this.btnElder, () => this.decide(MsgSrvGuild.AppointElderReq)],
      [this.btnRecall, () => this.decide(recall())],
      [this.btnAbdicate, () => this.decide(MsgSrvGuild.AbdicatePresidentReq, '把大勺交给{s0}，自己回到灶台前？')],
      [this.btnRemove, () => this.decide(MsgSrvGuild.KickOutMemberReq, '真的要请{s0}离开吗？')],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  private decide(request: Request, question?: string): void {
    // Taken before the question is shown, so the answer concerns the member that was asked about
    // even if this.member is replaced meanwhile.
    const { uid, base } = this.member
    const yesCallback = () => {
      Game.msg.sendSrv(request, { uid })
      this.emitClose()
    }
    // The name is given through a function because replace reads patterns such as $& in a plain
    // string, and a player's name may contain them.
    if (question) Game.play.notice.showMsgBox({ text: question.replace('{s0}', () => base.name), yesCallback })
    else yesCallback()
  }

  /** Others decide too, and whoever left is no longer here to be asked. */
  private follow(): void {
    // Looked up by uid rather than by object, so the window goes on with the entry that the list
    // holds now.
    const member = Game.data.guild.members.find(({ uid }) => uid === this.member.uid)
    if (member && decidesAbout(member)) this.show(member)
    else this.emitClose()
  }

  override onOpen(member: GuildMember): void {
    this.show(member)
  }

  private show(member: GuildMember): void {
    this.member = member
    this.head.data = member
    this.labName.string = member.base.name
    this.labPost.string = postNames[member.position]
    const leads = ownPost() === President
    // Each appointment is hidden for whoever already has that post. To a president, an Elder shows
    // vice, recall and abdicate, but not elder; to others these four buttons stay hidden.
    this.btnVice.active = leads && member.position !== VicePresident
    this.btnElder.active = leads && member.position !== Elder
    this.btnRecall.active = leads && member.position !== Member
    this.btnAbdicate.active = leads
  }
}
