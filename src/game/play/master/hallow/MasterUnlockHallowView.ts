/*
 * Shows a skill's icon, name and description with a light that comes in once and then loops. The
 * skill is looked up by the id in the arguments, which the skill overview takes unchanged from the
 * unlock message.
 */
import type { Label, RichText } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { skillIcon } from '../../hero/skill/skillRef'
import { enter } from '../enter'

/** Presents a skill that a hallow has learnt. */
export class MasterUnlockHallowView extends UIView<{ hallowSkillId: number } | null> {
  light!: SpineEffect
  icon!: NativeImg
  labName!: Label
  labDesc!: RichText

  override onOpen(args: { hallowSkillId: number } | null): void {
    const tpl = args && Game.tpl.getInfo(TplType.Skill, args.hallowSkillId)
    // Without arguments or a known skill, the contents of the last opening stay.
    if (!tpl) return
    enter(this.light, 'ui/master/hallow/2')
    this.icon.url = skillIcon(tpl)
    this.labName.string = LangTool.getStr(tpl.name)
    this.labDesc.string = LangTool.getStr(tpl.desc)
  }
}
