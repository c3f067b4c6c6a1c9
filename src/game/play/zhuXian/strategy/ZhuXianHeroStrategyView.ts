/*
 * Holds the tabs of the strategy window, keeps the title in step with the selected one and starts
 * from the same tab at each opening.
 */
import type { Label, Node } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'

/**
 * The order must match the tabs in the layout, since the selected index picks the title.
 */
export const strategyTabs = ['食灵提升', '资源获取', '阵容推荐', '常见问题']
const FIRST_TAB = 1

export class ZhuXianHeroStrategyView extends UIView {
  labTitle!: Label
  tab!: Tab
  btnClose!: Node

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, (index: number) => {
      this.labTitle.string = strategyTabs[index] ?? ''
    })
  }

  override onOpen(): void {
    this.tab.selectAnew(FIRST_TAB)
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }
}
