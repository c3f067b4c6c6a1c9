/*
 * Shows a skill's icon, its name with the level, and its description, all from the skill table; an
 * unknown id changes nothing.
 */
import type { Label, Node, RichText } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { BadgeSkillGridTool } from './BadgeSkillGridTool'

export class BadgeSkillTipView extends UIView<number> {
  icon!: Node
  labName!: Label
  decs!: RichText

  override onOpen(skillId: number): void {
    const skill = Game.tpl.getInfo(TplType.Skill, skillId)
    if (!skill) return
    BadgeSkillGridTool.initGrid(skillId, this.icon)
    // initGrid has just bound a tap that would open this same tip again, so it must be taken off
    // afterwards.
    BadgeSkillGridTool.offClick(this.icon)
    this.labName.string = LangTool.getStr('{s0}Lv.{s1}', [LangTool.getStr(skill.name), skill.level])
    this.decs.string = LangTool.getStr(skill.desc)
  }
}
