import { type Label, TouchType } from '#engine'
import type { MasterHaloRow } from '#game/base/data/master/haloRows'
import { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { skillIcon } from '../../hero/skill/skillRef'
import { explainHaloSkill } from './explain'

export interface HaloSkillEntry {
  skillId: number
  tpl: MasterHaloRow
  /** Of a halo that sleeps: the level that brings the skill. */
  unlockLv?: number
  /** Of one that is awake: whether its level is reached. */
  activated?: boolean
}

export class MasterHaloSkillCell extends ListCell<HaloSkillEntry> {
  icon!: NativeImg
  /** Says when the skill comes; of a halo that sleeps. */
  labState!: Label

  onLoad(): void {
    this.icon.node.on(TouchType.End, () => explainHaloSkill(this.data.tpl, !!this.data.activated))
  }

  override updateData(): void {
    const { skillId, unlockLv, activated } = this.data
    this.icon.url = skillIcon(Game.tpl.getInfo(TplType.Skill, skillId)!)
    UITool.setNodeGray(this.icon.node, activated === false)
    this.labState.node.active = unlockLv !== undefined
    this.labState.string = unlockLv === 1 ? '初始解锁' : LangTool.getStr('{s0}级解锁', [unlockLv])
  }
}
