import type { RankListRow } from '#game/base/data/rank/rows'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { RankListView } from './RankListView'

/** A rank window with a tab for each of its lists. */
export abstract class RankTabsView extends RankListView {
  tab!: Tab
  /** The first tab's red dot, which the others follow; 0: the tabs have none. */
  protected readonly tabDots: number = 0

  protected override get tplRank(): RankListRow {
    return this.rankIdTpls[Math.max(0, this.tab.selectIndex)]!
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, (index: number) => {
      if (index >= 0) this.showList()
    })
  }

  override onOpen(_param?: unknown): void {
    this.tab.selectAnew(0)
  }

  protected override showDots(): void {
    super.showDots()
    if (!this.tabDots || !this.node.activeInHierarchy) return
    for (const [index, { id }] of this.rankIdTpls.entries()) {
      const dot = this.tabDots + index
      DotTool.setDot(dot, String(dot), Game.play.rank.getRankDot(id))
    }
  }
}
