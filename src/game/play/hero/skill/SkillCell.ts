import { type Label, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { SkillTipMan } from './SkillTipMan'
import { completeSkill, type SkillRef, skillIcon } from './skillRef'

/** A skill's picture and level, grey while it isn't in force. A tap explains it. */
export class SkillCell extends ListCell<SkillRef> {
  icon!: NativeImg
  labLevel!: Label
  /** A short label; its parent is hidden with it. */
  labDesc: Label | null = null

  onLoad(): void {
    this.node.on(TouchType.End, () => SkillTipMan.getIns().open(this.data))
  }

  override updateData(): void {
    const { tpl, active } = completeSkill(this.data)
    if (this.labDesc) {
      this.labDesc.node.parent!.active = !!tpl.jnjb
      this.labDesc.string = LangTool.getStr(tpl.jnjb)
    }
    this.labLevel.string = String(tpl.level)
    this.icon.url = skillIcon(tpl)
    for (const { node } of [this.labLevel, this.icon]) UITool.setNodeGray(node, !active)
  }
}
