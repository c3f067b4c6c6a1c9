import { Component, type Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { GridTool } from '#game/base/util/grid/GridTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { BoardSlot } from './messages'

/** A prize on a board. The last one of a board is the wish, which has no bubble. */
export class BoardSlotCell extends Component {
  coin!: Node
  pao: NativeImg | null = null
  /** Marks what can be drawn once. */
  changtailizi: Node | null = null

  show({ tid, reward, hasDraw }: BoardSlot): void {
    const grid = GridTool.addItemGrid(reward.items[0]!, this.coin)
    grid.touchEnabled = !!this.pao
    if (!this.pao || !this.changtailizi) return
    const row = Game.tpl.getInfo(TplType.AstrologyOrdinaryItems, tid)
    this.pao.url = `img/astrology/atlas/pao${row?.qut ?? 0}`
    const unique = !!row && !!Game.tpl.getInfo(TplType.AstrologyGrouping, null, { pos: row.groupId })[0]?.only
    this.changtailizi.active = unique && !hasDraw
    UITool.setNodeGray(this.node, unique && hasDraw)
  }
}
