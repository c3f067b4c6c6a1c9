/*
 * Lists guilds that the player may join, by search or as the server offers them, and leads to
 * founding one. Opening empties the view and asks without a name; each answer replaces the list
 * and scrolls to its top.
 */
import type { EditBox, Node } from '#engine'
import type { GuildBasic } from '#game/base/data/guild/records'
import { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { GuildCreateMan } from './GuildCreateMan'

/** Guilds to join, for players without one. */
export class GuildListView extends UIView {
  inputName!: EditBox
  btnSearch!: Node
  btnJoinAny!: Node
  btnCreate!: Node
  list!: List<GuildBasic>
  empty!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvGuild.GuildListRes]: ({ list }) => {
        this.list.datas = list
        this.list.scrollTo(0)
        this.list.appearCell(0.03)
        this.empty.active = !list.length
      },
      // Sets the same guilds again in a new array, so that the cells show the new applications
      // without asking the server.
      [MsgCliGuild.UpdateMyApply]: () => (this.list.datas = [...this.list.datas]),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnSearch, () => this.ask(this.inputName.string)],
      [this.btnJoinAny, () => Game.msg.sendSrv(MsgSrvGuild.QuickJoinReq)],
      [this.btnCreate, () => GuildCreateMan.getIns().open()],
    ]
  }

  override onOpen(): void {
    this.inputName.string = ''
    // Hidden until the answer comes, or an unanswered request would look like no result.
    this.empty.active = false
    this.list.datas = []
    this.ask('')
  }

  private ask(name: string): void {
    // An empty name is left out of the request, so an empty search asks the same as opening does.
    Game.msg.sendSrv(MsgSrvGuild.GuildListReq, name ? { name } : {})
  }
}
