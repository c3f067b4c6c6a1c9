/*
 * Fills the window for a finished grade step: level caps, `cp` and attributes, each before and
 * after. The figures come from gradeStep, which works on copies of the hero set to the two grades,
 * so the hero's present grade does not matter to them. An opened skill is kept until closing.
 */
import type { Label, Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { UIView } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import type { HeroSkill } from '#game/base/util/tool/hero/templates'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { HeroNewSkillMan } from '../skill/HeroNewSkillMan'
import { gradeStep } from './gradeStep'

export interface GradeResult {
  heroData: HeroData
  oldGrade: number
  newGrade: number
}

/** Celebrates a new grade; a skill that it opened is shown afterwards. */
export class HeroUpGradeSuccView extends UIView<GradeResult> {
  ctn!: Node
  labGrade!: Label
  labOldLevel!: Label
  labNewLevel!: Label
  labOldCP!: Label
  labNewCP!: Label
  attrs!: AttrCell[]
  private skill?: HeroSkill

  override onOpen({ heroData, oldGrade, newGrade }: GradeResult): void {
    // A grade without a template row gives an empty label instead of an error.
    const capAt = (grade: number) => String(HeroTool.getHeroGradeTpl(heroData.tpl.protoId, grade)?.maxLevel ?? '')
    GridTool.addItemGrid(heroData, this.ctn).touchEnabled = false
    this.labGrade.string = LangTool.getStr('{s0}阶', [StrTool.getChineseNum(heroData.grade)])
    this.labOldLevel.string = capAt(oldGrade)
    this.labNewLevel.string = capAt(newGrade)
    const { cp, attrs, skill } = gradeStep(heroData, oldGrade, newGrade)
    this.labOldCP.string = String(cp[0])
    this.labNewCP.string = String(cp[1])
    // Cells and attributes are paired by position, so there must not be more cells than
    // attributes.
    this.attrs.forEach((cell, index) => void (cell.data = attrs[index]!))
    this.skill = skill
  }

  override onClose(): void {
    const { skill } = this
    // Cleared before the next window opens, so that closing again cannot show the same skill
    // twice.
    this.skill = undefined
    if (skill) HeroNewSkillMan.getIns().open(skill)
  }
}
