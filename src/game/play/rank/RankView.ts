/*
 * Shows the hall of rank lists, grouped by tab, with the leader of each list. Opening only sends a
 * request; the answer is stored and selects the first tab anew, and that selection fills the list
 * through showType. Closing drops the leaders, so the next opening waits for a new answer.
 */
import type { Node } from '#engine'
import { MsgSrvRank } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { RankHallEntry } from './RankCell'

export class RankView extends UIView {
  tab!: Tab
  list!: List<RankHallEntry>
  btnClose!: Node
  /** Who leads each list; absent until the server has answered. */
  private rankFirstDatas: MsgBody<typeof MsgSrvRank.RankDataRec>['data'] | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvRank.RankDataRec]: ({ data }) => {
        // An answer that comes after closing would otherwise bring back the data that onClose has
        // dropped.
        if (!this.opened) return
        this.rankFirstDatas = data
        this.tab.selectAnew(0)
      },
      [MsgSrvRank.RankRedDotDataRec]: () => {
        if (this.rankFirstDatas) this.list.refresh()
      },
    }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, this.showType, this)
  }

  override onOpen(): void {
    Game.msg.sendSrv(MsgSrvRank.RankDataReq)
  }

  override onClose(): void {
    this.rankFirstDatas = null
  }

  private showType(index: number): void {
    const firsts = this.rankFirstDatas
    if (!firsts || index < 0) return
    // Tabs count from 0 and groups from 1, so tab 0 reads group 1; an unknown group gives an empty
    // list.
    const entries = Game.play.rank.rankTpls.get(index + 1)?.arr ?? []
    this.list.datas = entries.map(tpl => ({ tpl, srv: firsts[tpl.rankId] }))
    this.list.appearCell(0.03, 1)
  }
}
