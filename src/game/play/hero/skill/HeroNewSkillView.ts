/*
 * Fills the celebration of a new skill from a `SkillRef`, whose table row `completeSkill` looks up
 * if the caller left it out.
 */
import { LangTool } from '#game/base/util/tool/LangTool'
import { LitSkillView } from './LitSkillView'
import { completeSkill, type SkillRef, skillIcon } from './skillRef'

export class HeroNewSkillView extends LitSkillView<SkillRef> {
  override onOpen(skill: SkillRef): void {
    const { tpl } = completeSkill(skill)
    this.celebrate(skillIcon(tpl), LangTool.getStr(tpl.name), LangTool.getStr(tpl.desc))
  }
}
