/*
 * Fetches the server list, sorts it into folders and shows the servers of the chosen one. Opening
 * asks the service, the answer goes through srvListRec into the left list, and each selection
 * there rebuilds the second list. Failures end in a toast and leave the lists as they were.
 */
import type { Node } from '#engine'
import { MsgCliLogin } from '#game/base/msg/MsgDef'
import type { FoldList } from '#game/base/ui/comp/FoldList'
import { FoldListData } from '#game/base/ui/comp/FoldListData'
import type { List } from '#game/base/ui/comp/List'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { type Folder, foldersOf } from './folders'
import type { ServerRecord } from './messages'
import { type Answer, serverList } from './services'

/** Heights of a server's row, of each role in it, and of the gaps between and around them. */
export const sizes = { server: 106, role: 78, gap: 8, edge: 16 } as const

export class SrvListData1 extends FoldListData<ServerRecord> {
  override getSize(): number {
    const count = this.data.roles?.length ?? 0
    if (this.fold || !count) return sizes.server
    // Three unfolded roles take 106 + 78 * 3 + 8 * 2 + 16 = 372; there is one gap fewer than
    // roles.
    return sizes.server + sizes.role * count + sizes.gap * (count - 1) + sizes.edge
  }
}

export class SrvListView extends UIView {
  close!: Node
  /** The folders. */
  list!: List<Folder>
  /** The servers of the chosen folder. */
  list1!: FoldList<SrvListData1>

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UISelectChange, this.onList1Select, this)
  }

  override onOpen(): void {
    serverList(
      answer => this.srvListRec(answer),
      () => Game.play.notice.showToast({ text: '获取服务器列表失败，请稍后重新尝试' }),
    )
  }

  srvListRec({ code, message, data }: Answer<ServerRecord[]>): void {
    if (code !== 0) {
      Game.play.notice.showToast({ text: message })
      return
    }
    if (!data?.length) return
    // Sent before the check below, so the listeners get the servers even if this view is gone by
    // the time the answer comes.
    Game.msg.sendCli(MsgCliLogin.SrvListRec, { srvList: data })
    if (!this.isValid) return
    this.list.datas = foldersOf(data, Game.data.login.roles ?? [])
    // The second list is filled in onList1Select, so a selection has to follow the new folders.
    this.list.selectAnew(0)
  }

  private onList1Select(index: number): void {
    // A negative index stands for no folder and has no entry to read.
    if (index < 0) return
    this.list1.datas = this.list.datas[index]!.srvList.map(srv => new SrvListData1(srv))
    this.list1.scrollTo(0)
  }
}
