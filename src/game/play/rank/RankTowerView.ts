/*
 * Shows the towers' rankings as tabs and refuses those whose tower is still locked. The check
 * given to the tab component in onInit answers whether a tab may be selected, and a refusal is
 * explained by a toast. Each opening scrolls the tab strip back to its start.
 */
import type { ScrollView } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { Handler } from '#game/base/util/Handler'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { RankTabsView } from './RankTabsView'

/** The towers' lists stand in the order of the towers, after this number. */
const BEFORE_FIRST = 1001
const MAIN_TOWER = 1

export class RankTowerView extends RankTabsView {
  protected readonly bigRankId = 1002
  protected override readonly tabDots = DotType.RankType1Tower0
  tabScroll!: ScrollView

  override onInit(): void {
    super.onInit()
    this.tab.checkHandler = new Handler(this.checkTab, this)
  }

  override onOpen(): void {
    super.onOpen()
    this.tabScroll.scrollToOffset({ x: 0, y: 0 })
  }

  /** The other towers open from a floor of the main one. */
  private checkTab(index: number): boolean {
    const rankId = this.rankIdTpls[index]?.id
    // List 1002 gives tower 1, the main one, and list 1003 gives tower 2. A tab without a list or
    // a tower row is let through.
    const tower = rankId && Game.tpl.getInfo(TplType.LarderConfig, rankId - BEFORE_FIRST)
    if (!tower || tower.id === MAIN_TOWER) return true
    const { mainLayer } = tower
    if (Game.data.wildLarderData.isLayer(Number(mainLayer))) return true
    Game.play.notice.showToast({ text: LangTool.getStr('通关缚灵之塔{s0}层开启', [Number(mainLayer)]) })
    return false
  }
}
