/*
 * Shows a halo skill's icon with the state of its unlocking, and explains the skill on a touch.
 */
import { type Label, TouchType } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { skillIcon } from '#game/play/hero/skill/skillRef'
import { explainHaloSkill } from '#game/play/master/halo/explain'
import type { HaloSkill } from './haloLevels'

/** A skill of a halo, grey until its level is reached. */
export class PropTip100063SkillCell extends ListCell<HaloSkill> {
  icon!: NativeImg
  labState!: Label

  onLoad(): void {
    // Reads the data at the touch, so the explanation fits the skill shown now.
    this.icon.node.on(TouchType.End, () => explainHaloSkill(this.data.tpl, this.data.haloUnlock))
  }

  override updateData(): void {
    const { skillId, haloUnlock, unlockLv } = this.data
    this.icon.url = skillIcon(Game.tpl.getInfo(TplType.Skill, skillId)!)
    UITool.setNodeGray(this.icon.node, !haloUnlock)
    // An unlocked skill says so whatever its level. A locked one names its level, such as 5,
    // except that level 1 reads as unlocked from the start.
    this.labState.string = haloUnlock
      ? '已解锁'
      : unlockLv === 1
        ? '初始解锁'
        : LangTool.getStr('{s0}级解锁', [unlockLv])
  }
}
