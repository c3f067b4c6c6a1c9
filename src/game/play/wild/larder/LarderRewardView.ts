import type { Node } from '#engine'
import { MsgCliWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { NamedTab, NamedTabs } from '#game/base/ui/comp/NamedTabs'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { LarderTier } from './LarderRewardCell'
import { towerName } from './towers'

/** The towers in the order of the tabs: the first one stands in the middle. */
const order = [6, 2, 3, 1, 4, 5, 7]

/** What heights are paid for, tower by tower. */
export class LarderRewardView extends UIView<number> {
  tab!: NamedTabs
  list!: List<LarderTier>
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWild.LarderRewardRec]: () => {
        if (this.opened) this.updateAll()
      },
    }
  }

  override onInit(): void {
    this.tab.names = order.map(towerName)
    this.tab.node.on(UIEventType.UISelectChange, this.showTower, this)
  }

  override onOpen(tower: number): void {
    this.tab.superSelect(order.indexOf(tower))
    this.showTower()
  }

  private showTower(): void {
    this.updateAll()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private updateAll(): void {
    const { wildLarderData } = Game.data
    for (const [index, cell] of this.tab.cells.entries())
      (cell as NamedTab).dot!.active = wildLarderData.isRewardDot(order[index]!)
    const tower = order[this.tab.selectIndex]!
    const { passedFloor: floor = 0, rewardGot = {} } = wildLarderData.getWower(tower) ?? {}
    this.list.datas = Game.tpl
      .getInfo(TplType.LarderReward, null, { type: tower })
      .map(tpl => ({ tpl, floor, isYes: !!rewardGot[tpl.id] }))
      .sort((a, b) => Number(a.isYes) - Number(b.isYes) || a.tpl.layer - b.tpl.layer)
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }
}
