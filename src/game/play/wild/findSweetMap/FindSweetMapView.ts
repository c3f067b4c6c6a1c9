import type { Node } from '#engine'
import { MsgCliWild } from '#game/base/msg/MsgDef'
import type { SweetChapter } from '#game/base/rules/sweetMap'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

const [MAP, CHAPTERS] = [0, 1]

/** The map of one chapter, and the list of all. */
export class FindSweetMapView extends UIView {
  close!: Node
  tab!: Tab

  override onOpen(): void {
    Game.data.findSweetMapData.isOne = true
    this.setSelectIdex(MAP)
  }

  /** Opens a page anew, also when it is shown already. */
  setSelectIdex(index: number): void {
    this.tab.selectAnew(index)
  }

  refreshChapter(data: SweetChapter): void {
    const { selectIndex } = this.tab
    if (selectIndex === CHAPTERS) Game.msg.sendCli(MsgCliWild.FMSUpdateOneData, { data })
    else this.setSelectIdex(selectIndex)
  }

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }
}
