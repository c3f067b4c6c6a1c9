import type { MasterHaloRow } from '#game/base/data/master/haloRows'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { SkillTipMan } from '../../hero/skill/SkillTipMan'

/** Tells what the skill of a halo's level does; one that sleeps says which level wakes it. */
export function explainHaloSkill({ type, lv, skill }: MasterHaloRow, active: boolean): void {
  if (!skill) return
  const name = LangTool.getStr(Game.tpl.getInfo(TplType.Halo, type)?.name)
  SkillTipMan.getIns().open({
    tid: skill,
    tpl: Game.tpl.getInfo(TplType.Skill, skill),
    active,
    activeDesc: LangTool.getStr('({s0}{s1}级解锁)', [name, lv]),
  })
}
