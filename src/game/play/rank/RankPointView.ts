import type { Label } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { RankListCell } from './RankListCell'
import { RankListView } from './RankListView'
import type { RankListRow } from './rows'

/** Whoever comes from another server is shown with it. */
export class RankPointCell extends RankListCell {
  labSever!: Label

  override updateData(): void {
    super.updateData()
    const { srvIdOrigin } = this.data.rank.owner.base
    this.labSever.node.active = srvIdOrigin !== Game.data.player.srvIdOrigin
    this.labSever.string = LangTool.getStr('[S{s0}]', [srvIdOrigin ?? 0])
  }
}

/** The best of the arena, and those of the elite tournament. */
export class RankPointView extends RankListView {
  tab!: Tab
  protected readonly bigRankId = 3001

  protected override get tplRank(): RankListRow {
    return this.rankIdTpls[Math.max(0, this.tab.selectIndex)]!
  }

  override onInit(): void {
    this.tab.node.on(UIEventType.UISelectChange, (index: number) => {
      if (index >= 0) this.showList()
    })
  }

  /** With any argument it begins with the tournament. */
  override onOpen(tournament?: unknown): void {
    this.tab.selectIndex = -1
    this.tab.selectIndex = tournament ? 1 : 0
  }
}
