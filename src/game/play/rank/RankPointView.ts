import type { Label } from '#engine'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { RankListCell } from './RankListCell'
import { RankTabsView } from './RankTabsView'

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
export class RankPointView extends RankTabsView {
  protected readonly bigRankId = 3001

  /** With any argument it begins with the tournament. */
  override onOpen(tournament?: unknown): void {
    this.tab.selectAnew(tournament ? 1 : 0)
  }
}
