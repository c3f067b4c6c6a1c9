/*
 * Draws the rows of the server selection window: folders, servers, and the player's roles inside
 * an unfolded server. Each cell takes its content from its data, and the nested list of a server
 * row is fed with that server's roles. A choice ends in one SelectSrv message, sent either by a
 * server row or by a role row.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgCliLogin } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FoldListCell } from '#game/base/ui/comp/FoldListCell'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { Folder } from './folders'
import type { RoleEntry } from './messages'
import type { SrvListData1 } from './SrvListView'
import { showStatus } from './serverStatus'

const USUAL_HEAD = 1001

/** A folder. */
export class SrvListCell extends ListCell<Folder> {
  lab!: Label
  sp!: Node

  override updateData(): void {
    this.lab.string = this.data.name
  }

  override updateSelect(): void {
    this.sp.active = this.select
  }
}

/** A server, with the player's roles there when it is unfolded. */
export class SrvListCell1 extends FoldListCell<SrvListData1> {
  labSrv!: Label
  status!: NativeImg
  rec!: Node
  /** Tells that the player has roles there. */
  juese!: Node
  clickNode!: Node
  subNode!: Node
  list!: FullList<RoleEntry>

  onLoad(): void {
    this.clickNode.on(TouchType.End, this.touched, this)
  }

  override updateData(): void {
    const srv = this.data.data
    this.updateFold()
    this.labSrv.string = srv.name
    showStatus(srv, this.status, this.rec)
    this.list.datas = srv.roles ?? []
    this.juese.active = !!srv.roles?.length
  }

  override updateFold(): void {
    // Shown only when unfolded and with at least one role, the same condition under which
    // SrvListData1 gives the row more height.
    this.subNode.active = !this.data.fold && !!this.data.data.roles?.length
  }

  private touched(): void {
    const srv = this.data.data
    this.onClickFold()
    // Without roles there is nothing to unfold, so the touch picks the server at once. With roles
    // the choice is left to SrvListCell2, which adds the role to the message.
    if (!srv.roles?.length) Game.msg.sendCli(MsgCliLogin.SelectSrv, { srv })
  }
}

/** One of the player's roles. */
export class SrvListCell2 extends ListCell<RoleEntry> {
  lab1!: Label
  head!: NativeImg

  onLoad(): void {
    this.node.on(TouchType.End, this.touched, this)
  }

  override updateData(): void {
    const { name, level, headIcon } = this.data.role
    this.lab1.string = `${name}  ${LangTool.getStr('{s0}级', [level])}`
    // A missing headIcon and one without a row both end at head 1001.
    const head = Game.tpl.getInfo(TplType.Head, headIcon ?? USUAL_HEAD) ?? Game.tpl.getInfo(TplType.Head, USUAL_HEAD)
    this.head.url = `img/icon/${head?.icon}`
  }

  private touched(): void {
    const { role, srv } = this.data
    // An entry without a server cannot be chosen; those made by foldersOf carry one.
    if (srv) Game.msg.sendCli(MsgCliLogin.SelectSrv, { srv, role })
  }
}
