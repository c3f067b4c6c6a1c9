/*
 * Lists the skills it is opened with, under a title naming the job of the first one.
 */
import type { Label } from '#engine'
import type { List } from '#game/base/ui/comp/List'
import { UIView } from '#game/base/ui/UIView'
import { JobType } from '#game/base/util/def/Type'
import { LangTool } from '#game/base/util/tool/LangTool'
import type { VocationSkill } from './VocationSkillCell'

export class VocationSkillView extends UIView<readonly VocationSkill[]> {
  title!: Label
  list!: List<VocationSkill>

  override onOpen(skills: readonly VocationSkill[]): void {
    this.title.string = LangTool.getStr('{s0}职业技能', [JobType.getName(skills[0]?.vocation ?? 0) ?? ''])
    // Copied, because the argument is read-only and the list takes a mutable array.
    this.list.datas = [...skills]
  }
}
