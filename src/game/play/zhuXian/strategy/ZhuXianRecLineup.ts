/*
 * Fills the tab of recommended teams on opening, with one foldable entry for each table row, and
 * then lets the cells make their entrance.
 */
import { TplType } from '#game/base/tpl/TplType'
import type { FoldList } from '#game/base/ui/comp/FoldList'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Game } from '#game/Game'
import { ZhuXianRecLineupData } from './ZhuXianRecLineupCell'

/** Teams that work. */
export class ZhuXianRecLineup extends TabPanelView {
  list!: FoldList<ZhuXianRecLineupData>

  override onOpen(): void {
    this.list.datas = Game.tpl.getInfo(TplType.ZhuXianHeroLineupRec).map(tpl => new ZhuXianRecLineupData({ tpl }))
    this.list.appearCell(0.05)
  }
}
