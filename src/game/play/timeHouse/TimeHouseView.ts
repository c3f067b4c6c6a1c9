/*
 * Hosts a tabbed window whose panels share one hero filter, handed to them once at init. Opening
 * picks a tab by index and falls back to the first when the wanted one may not be entered. After
 * that the same test, mayTurnTo, is installed as the tab's check handler. Turning to another tab
 * or closing the window also clears the camp dots.
 */
import type { Node } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TweenTool } from '#game/base/util/tool/TweenTool'
import { Game } from '#game/Game'
import type { HeroFilter } from '../hero/filter/HeroFilter'
import { clearCampDots } from './campDots'
import type { TimeHousePanel } from './TimeHousePanel'
import { TimeHouseTool } from './TimeHouseTool'

const [AWAKEN, BACK] = [0, 3]
const NOBODY_TO_ROLL_BACK = 750009

export class TimeHouseView extends UIView<{ index?: number } | null> {
  tab!: Tab
  close!: Node
  /** All tabs filter with it. */
  heroFilter!: HeroFilter
  image!: Node
  panels!: TimeHousePanel[]

  override getActions(): ClickActions {
    return [[this.close, () => this.emitClose()]]
  }

  override onInit(): void {
    for (const panel of this.panels) panel.shareFilter(this.heroFilter)
    this.tab.node.on(UIEventType.UISelectChange, this.onTab, this)
  }

  override onOpen(param: { index?: number } | null): void {
    // The handler of an earlier opening goes first, so the two assignments below are not put to
    // it.
    this.tab.checkHandler = null
    // No tab has index -1, so the index set next differs from it even when the window reopens on
    // the same tab.
    this.tab.selectIndex = -1
    const index = param?.index ?? AWAKEN
    this.tab.selectIndex = this.mayTurnTo(index) ? index : AWAKEN
    this.tab.checkHandler = new Handler((index: number) => this.mayTurnTo(index))
    TweenTool.TweenOpacity2(this.image, 0.15)
  }

  override onClose(): void {
    clearCampDots()
  }

  /**
   * Refusing also shows a toast, so asking is not free of side effects. Only index 3 can be
   * refused, when there is no list of heroes to roll back.
   */
  private mayTurnTo(index: number): boolean {
    if (index !== BACK || TimeHouseTool.getBackHeroList()) return true
    Game.play.notice.showToast({ text: LangTool.getStr(NOBODY_TO_ROLL_BACK) })
    return false
  }

  private onTab(index: number): void {
    this.heroFilter.showAll = false
    if (index !== AWAKEN) clearCampDots()
  }
}
