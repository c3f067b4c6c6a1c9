/*
 * Fills the shared LitSkill layout from HeroNewSkillView, adding a title of its own.
 */
import { prefab } from '#engine'
import { HeroNewSkillView } from '#game/play/hero/skill/HeroNewSkillView'
import { LitSkill } from '../../hero/litSkill'

export default prefab(HeroNewSkillView, view => <LitSkill view={view} title="开启新技能" />)
