/*
 * Fills the window on opening from the hero's table row. `CampType` and `JobType` turn the camp
 * and the job into the first and last line, while the middle one is a text of the row itself.
 */
import type { Label, Node, RichText } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIView } from '#game/base/ui/UIView'
import { CampType, JobType } from '#game/base/util/def/Type'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showQualityHead } from '../../bag/qualityHead'

/** Introduces a hero in three lines: where it comes from, what it does in a team, and what it is good at. */
export class HCHeroTipView extends UIView<{ heroData: ItemRecord }> {
  imgQuality!: NativeImg
  ctn!: Node
  labName!: Label
  labDesc!: RichText
  labPosition!: Label
  labSpecialty!: Label

  override onOpen({ heroData: { type, tid } }: { heroData: ItemRecord }): void {
    const row = Game.tpl.getInfo(TplType.Hero, tid)
    // Without a row nothing is written, and the window keeps what it showed before.
    if (!row) return
    showQualityHead(this.imgQuality, this.labName, LangTool.getStr(row.name), row.quality)
    // Just `type` and `tid` are passed on, so a count in `heroData` doesn't reach the grid.
    GridTool.addItemGrid({ type, tid }, this.ctn).touchEnabled = false
    this.labDesc.string = LangTool.getStr(CampType.getTip(row.camp))
    this.labPosition.string = LangTool.getStr(row.type)
    this.labSpecialty.string = LangTool.getStr(JobType.getTip(row.job))
  }
}
