/*
 * Base for windows that celebrate something learned: a subclass calls `celebrate` with a picture,
 * a name and a text. The light starts at once, and the icon fades in half a second later.
 */
import type { Label, Node, RichText } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UIView } from '#game/base/ui/UIView'
import { TimerTool } from '#game/base/util/TimerTool'
import { TweenTool } from '#game/base/util/tool/TweenTool'
import { UITool } from '#game/base/util/tool/UITool'

/** The light comes first, the skill steps into it. */
const ICON_DELAY_MS = 500

/** Celebrates something that was learned. */
export abstract class LitSkillView<Param> extends UIView<Param> {
  light!: Node
  iconNode!: Node
  icon!: NativeImg
  labName!: Label
  labDesc!: RichText

  protected celebrate(icon: string, name: string, desc: string): void {
    this.shine()
    this.labName.string = name
    this.labDesc.string = desc
    // Hidden on each call, since an earlier celebration leaves the icon visible.
    this.iconNode.active = false
    this.icon.url = icon
    TimerTool.once(ICON_DELAY_MS, this, this.showIcon)
  }

  private shine(): void {
    // Goes over a copy, because destroying a child can change the list of children. Without this
    // clearing, effects would pile up with each call.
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
