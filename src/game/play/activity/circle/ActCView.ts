import type { Label, Node } from '#engine'
import { MsgCliActivityCircle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { Tab } from '#game/base/ui/comp/Tab'
import type { TabPanelAsync } from '#game/base/ui/comp/TabPanelAsync'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** The tabs, in their order. */
export const CircleTab = {
  monthSign: 0,
  accRecharge: 1,
  timeLimitMain: 2,
  timeLimitShop: 3,
  herocallPoster: 4,
  herocallPosterEx: 5,
  storage: 6,
  pointGold: 7,
} as const

/** Where callers can lead the player, by their `toTab`. */
const targets: readonly number[] = [
  CircleTab.monthSign,
  CircleTab.accRecharge,
  CircleTab.timeLimitShop,
  CircleTab.storage,
]

export class ActCView extends UIView<{ toTab?: number } | null> {
  tab!: Tab
  panels!: TabPanelAsync
  btnBack!: Node
  /** Of the tab that is named by its event: not selected, and selected. */
  labDrop!: Label[]
  imgDrop!: NativeImg[]

  override getHandlers(): MsgHandlers {
    return { [MsgCliActivityCircle.refreshEnter]: () => this.refAll() }
  }

  override getActions(): ClickActions {
    return [[this.btnBack, () => this.emitClose()]]
  }

  refAll(): void {
    const states = Game.play.activityCircle.getTabStates()
    for (const [index, shown] of states.entries()) this.tab.activeCell(index, shown)
    if (states[CircleTab.timeLimitMain]) this.nameDrop()
  }

  private nameDrop(): void {
    const { name, icon } = Game.data.activity.timeLimit.row
    for (const label of this.labDrop) label.string = LangTool.getStr(name)
    for (const [look, image] of this.imgDrop.entries()) image.url = `img/activity/icon/${icon}${look}`
  }

  override onOpen(param: { toTab?: number } | null): void {
    this.refAll()
    if (param) this.tab.selectIndex = -1
    const index = param ? (targets[param.toTab ?? -1] ?? -1) : this.usualTab()
    if (!this.isShown(index)) {
      this.emitClose()
      Game.play.notice.showToast({ text: param ? '当前活动未开启' : '功能尚未开启' })
      return
    }
    this.select(index)
  }

  /** The page opens anew also when it is the one that was shown last. */
  select(index: number): void {
    this.tab.selectIndex = -1
    this.tab.selectIndex = index
  }

  private isShown(index: number): boolean {
    return !!this.tab.getCell(index)?.node.active
  }

  /** The one shown last, if it is still there. */
  private usualTab(): number {
    const { selectIndex, cells } = this.tab
    return this.isShown(selectIndex) ? selectIndex : cells.findIndex(({ node }) => node.active)
  }
}
