/*
 * Lists the formations of the modes under the selected tab, one card for each mode that has
 * position data. Selecting a tab empties the list and fills it from the position data, and a
 * server update fills it again in place. The list's own entries hold which team each card shows,
 * so fill reads them before it replaces them.
 */
import type { Node } from '#engine'
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, viewAround } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { GroupPreview } from './overview/PositionGroupPreviewCell'

const APPEAR_SECONDS = 0.01

/** How the player's heroes stand in each mode that keeps a formation: for attack, and for defence. */
export class PositionView extends TabPanelView {
  postionList!: List<GroupPreview>
  tab!: Tab
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvBattle.PositionUpdateRec]: () => {
        if (this.postionList.datas.length) this.fill()
      },
    }
  }

  override getActions(): ClickActions {
    // A page can't close by itself.
    return [[this.btnClose, () => viewAround(this.node.parent!)?.emitClose()]]
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, (index: number) => {
      if (index < 0) return
      // Emptied so that fill finds no earlier choice, and each card of the new tab begins with
      // team 1.
      this.postionList.datas = []
      this.fill()
    })
  }

  override onOpen(): void {
    this.tab.selectAnew(0)
  }

  /** Each card goes on showing the team that it showed. */
  private fill(): void {
    const { position } = Game.data
    // A card that stood on group 2 gets 2 again after an update; a mode that wasn't listed falls
    // back to 1.
    const before = new Map(this.postionList.datas.map(({ pData, group }) => [pData.funcId, group]))
    this.postionList.datas = (position.preFuncIds[this.tab.selectIndex] ?? []).flatMap(funcId => {
      const pData = position.getPositionData(funcId)
      return pData ? [{ pData, group: before.get(funcId) ?? 1 }] : []
    })
    this.postionList.scrollTo(0)
    this.postionList.appearCell(APPEAR_SECONDS)
  }
}
