/*
 * Sets a hallow's new grade beside the one before it, with the attributes of both. The grade
 * passed in is the one already reached, so the old side is taken from grade - 1.
 */
import type { Label } from '#engine'
import { refiningAttr } from '#game/base/rules/hallows'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import type { AttrStep } from '#game/base/util/cell/AttrCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { attrSteps } from '../attrSteps'

/** Celebrates a new grade of a hallow. */
export class MasterHallowUpgradeView extends UIView<{ type: number; grade: number }> {
  labOldGrade!: Label
  labNewGrade!: Label
  attrs!: FullList<AttrStep>

  override onOpen({ type, grade }: { type: number; grade: number }): void {
    this.labOldGrade.string = LangTool.getStr('{s0}阶', [grade - 1])
    this.labNewGrade.string = LangTool.getStr('{s0}阶', [grade])
    // The new grade's attributes lead: one that has 50 now and was missing before is shown growing
    // from 0 to 50.
    this.attrs.datas = attrSteps(refiningAttr(Game.tpl, type, grade - 1), refiningAttr(Game.tpl, type, grade))
  }
}
