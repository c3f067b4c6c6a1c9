/*
 * Draws a hero's icon and the marks that tell where the hero stands. Everything derives from the
 * entry and from `PositionTool.curGroup`, so the cells need new data after the shown team changes.
 */
import type { Label, Node } from '#engine'
import { popIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { UITool } from '#game/base/util/tool/UITool'
import type { PositionHeroEntry } from './oneKey'
import { PositionTool } from './PositionTool'

/** A hero who may join the team, or stands in one already. */
export class PositionHeroCell extends ListCell<PositionHeroEntry> {
  ctn!: Node
  mask!: Node
  teamMark!: Node
  labTeam!: Label
  tick!: Node
  lock!: Node
  /** Recommended. */
  arrow!: Node

  override updateData(): void {
    const { hero, inPosition, team, rec, fake } = this.data
    const shown = PositionTool.curGroup + 1
    // `team` counts from 1 and belongs to the character, `inPosition` to this very hero. With team
    // 1 shown and `team` 2, a hero placed there gets mask, mark and lock; a twin of that hero gets
    // mask and lock only.
    const elsewhere = team > 0 && team !== shown
    const grid = GridTool.addItemGrid(hero, this.ctn)
    grid.touchEnabled = false
    UITool.setNodeGray(grid, fake)
    this.mask.active = inPosition || elsewhere
    this.teamMark.active = inPosition && elsewhere
    if (this.teamMark.active) this.labTeam.string = LangTool.getStr('队伍') + StrTool.getChineseNum(team)
    this.tick.active = inPosition && !elsewhere
    this.lock.active = elsewhere
    this.arrow.active = rec
  }

  override appear(delay: number): void {
    popIn(this, delay)
  }
}
