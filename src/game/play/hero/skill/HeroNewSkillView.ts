import type { Label, Node, RichText } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIView } from '#game/base/ui/UIView'
import { TimerTool } from '#game/base/util/TimerTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TweenTool } from '#game/base/util/tool/TweenTool'
import { UITool } from '#game/base/util/tool/UITool'
import { completeSkill, type SkillRef, skillIcon } from './skillRef'

/** The light comes first, the skill steps into it. */
const ICON_DELAY_MS = 500

export class HeroNewSkillView extends UIView<SkillRef> {
  light!: Node
  iconNode!: Node
  icon!: NativeImg
  labName!: Label
  labDesc!: RichText

  override onOpen(skill: SkillRef): void {
    const { tpl } = completeSkill(skill)
    this.shine()
    this.labName.string = LangTool.getStr(tpl.name)
    this.labDesc.string = LangTool.getStr(tpl.desc)
    this.iconNode.active = false
    this.icon.url = skillIcon(tpl)
    TimerTool.once(ICON_DELAY_MS, this, this.showIcon)
  }

  private shine(): void {
    for (const old of [...this.light.children]) old.destroy()
    const effect = UITool.getSpineEffect()
    effect.init({
      loop: true,
      animationSeq: [
        { animation: 'default', loop: false },
        { animation: 'default1', loop: true },
      ],
    })
    effect.url = 'ui/hero/3'
    this.light.addChild(effect.node)
  }

  private showIcon(): void {
    this.iconNode.active = true
    TweenTool.TweenOpacity(this.iconNode)
  }
}
