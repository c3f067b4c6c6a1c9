import { Component, type Label, type Node, type Sprite } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { showRing } from '#game/base/ui/comp/ring'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** The global parameter with the badge that smiths wear. */
const BADGE = 701

/** The leader as a smith: the title, and on a ring how far the next one is. */
export class Smith extends Component {
  ironsmithL!: Label
  ring!: Sprite
  icon!: NativeImg
  badge!: Node
  /** Marks the end of a full ring. */
  begin!: Node

  refresh(): void {
    const { data } = Game.data.player.vehicleForgeData
    if (!data) return
    const [now, next] = [data.level, data.level + 1].map(level => Game.tpl.getInfo(TplType.MasterIronsmithLv, level))
    const fill = next ? Math.min(1, data.exp / next.totalExp) : 1
    this.ironsmithL.string = LangTool.getStr(now?.name)
    this.icon.url = now?.icon ?? ''
    const tid = Number(Game.tpl.getInfo(TplType.Global, BADGE)?.param)
    const grid = GridTool.addItemGrid({ type: ItemType.Badge, tid, num: 1 }, this.badge)
    grid.touchEnabled = false
    grid.hideBg()
    showRing(this.ring, this.begin, fill)
    this.begin.active = fill >= 1
  }
}
