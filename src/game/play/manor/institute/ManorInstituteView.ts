import type { Node } from '#engine'
import { ManorBuildingId, ManorInstituteType } from '#game/base/data/manor/ManorEnum'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { ManorBase } from '../ManorBase'
import { BadgeSynthesisMan } from './badge/BadgeSynthesisMan'

/** Where badges are studied: its tabs show windows of their own. */
export class ManorInstituteView extends ManorBase<unknown> {
  tab!: Tab
  /** Holds the page of the tab. */
  bornNode!: Node

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, (index: number) => {
      if (index === ManorInstituteType.Bdage) BadgeSynthesisMan.getIns().open({ bornNode: this.bornNode, id: this.id })
    })
  }

  override onOpen(): void {
    this.id = ManorBuildingId.Institute
    this.tab.superSelect(-1)
    this.tab.selectIndex = ManorInstituteType.Bdage
  }

  /** The page goes along, whatever closes the window. */
  override onClose(): void {
    BadgeSynthesisMan.getIns().close()
  }
}
