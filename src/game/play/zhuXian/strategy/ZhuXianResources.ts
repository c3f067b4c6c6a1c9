import { TplType } from '#game/base/tpl/TplType'
import type { FoldList } from '#game/base/ui/comp/FoldList'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { Game } from '#game/Game'
import { ZhuXianResourceData } from './ZhuXianResourceCell'

/** What growth needs, each unfolding into the ways to get it. */
export class ZhuXianResources extends TabPanelView {
  list!: FoldList<ZhuXianResourceData>

  override onOpen(): void {
    this.list.datas = Game.tpl.getInfo(TplType.ZhuXianHeroResource).map(tpl => new ZhuXianResourceData({ tpl }))
    this.list.appearCell(0.05)
  }
}
