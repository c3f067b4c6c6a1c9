/*
 * Shows the member list with its head count and lets the player impeach, quit or disband. Data
 * comes from Game.data.guild, and three client messages lead to the same refresh, so the list and
 * the buttons change together. The ways out go through a question first, and the request leaves
 * when the player says yes.
 */
import type { Label, Node } from '#engine'
import { byPresence } from '#game/base/data/friend/records'
import { type GuildMember, GuildPostion } from '#game/base/data/guild/records'
import { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { ownPost } from './ownPost'

/** All members, the highest posts first, and the ways out of the guild. */
export class GuildMembersView extends TabPanelView {
  labNum!: Label
  list!: List<GuildMember>
  btnImpeach!: Node
  btnQuit!: Node
  btnDisband!: Node

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refresh()
    return {
      [MsgCliGuild.UpdateGuildData]: refresh,
      [MsgCliGuild.UpdateMember]: refresh,
      [MsgCliGuild.UpdateBasic]: refresh,
    }
  }

  override getActions(): ClickActions {
    const ask = (text: string, yesCallback: () => void) => Game.play.notice.showMsgBox({ text, yesCallback })
    return [
      [
        this.btnImpeach,
        () => ask('会长很久没来了，由你接过大勺？', () => Game.msg.sendSrv(MsgSrvGuild.ImpeachPresidentReq)),
      ],
      [this.btnQuit, () => ask('真的要离开这家协会吗？', () => Game.msg.sendSrv(MsgSrvGuild.QuitGuildReq))],
      [
        this.btnDisband,
        () => ask('解散以后，招牌和等级都没有了。确定吗？', () => Game.msg.sendSrv(MsgSrvGuild.DisbandGuildReq)),
      ],
    ]
  }

  override onOpen(): void {
    this.refresh()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private refresh(): void {
    const { members, basic } = Game.data.guild
    // Without basic there are no counts to show, so list and buttons stay as they are until a
    // later message refreshes them.
    if (!basic) return
    this.labNum.string = `成员：${basic.memberNum}/${basic.memberLimit}`
    // The spread copies the members because sort works in place and would reorder the shared data.
    // Equal posts subtract to 0, and byPresence then decides.
    this.list.datas = [...members].sort((a, b) => b.position - a.position || byPresence(a, b))
    const leads = ownPost() === GuildPostion.President
    this.btnDisband.active = leads
    this.btnQuit.active = this.btnImpeach.active = !leads
  }
}
