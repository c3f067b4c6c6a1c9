/*
 * Draws the places for worn pieces and talents in the window about another's hero. Each cell gets
 * its data from a list that also holds entries for empty places, recognised by a missing or zero
 * `tid`. Taps are handled on the cell's own node, and do nothing while the place is empty.
 */
import { type Node, TouchType } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { GridTool, type Shown } from '#game/base/util/grid/GridTool'
import { Game } from '#game/Game'
import { SkillTipMan } from '../skill/SkillTipMan'
import type { Place } from './HeroOBView'

/** A place for something worn. A tap anywhere on it tells about the piece. */
export class HeroOBGridCell extends ListCell<Place> {
  ctn!: Node

  onLoad(): void {
    this.node.on(TouchType.End, () => GridTool.getChildGrid(this.ctn)?.clickHandle())
  }

  /**
   * The grid is made untouchable because the cell takes the tap and passes it on. A cell that
   * becomes empty must drop its grid, or the former piece would stay visible.
   */
  override updateData(): void {
    if (this.data.tid) GridTool.addItemGrid(this.data as Shown, this.ctn).touchEnabled = false
    else GridTool.removeGrid(this.ctn)?.destroy()
  }
}

export class HeroOBTalentCell extends ListCell<{ tid: number }> {
  icon!: NativeImg
  lock!: Node

  onLoad(): void {
    this.node.on(TouchType.End, () => {
      if (this.data.tid) SkillTipMan.getIns().open({ tid: this.data.tid })
    })
  }

  override updateData(): void {
    this.lock.active = false
    const row = this.data.tid ? Game.tpl.getInfo(TplType.Talent, this.data.tid) : null
    this.icon.url = row ? `img/icon/skill${row.icon}` : ''
  }
}
