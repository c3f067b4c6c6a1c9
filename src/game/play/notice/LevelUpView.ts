import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { UIEventType } from '#game/base/ui/UIDef'
import { UIView } from '#game/base/ui/UIView'
import { UITool } from '#game/base/util/tool/UITool'

/** What the effect frames at its own size. */
const DRAWN = { width: 552, height: 47 }

/** Light around a toast that tells of a rise. It is opened with the number of the toast's characters. */
export class LevelUpView extends UIView<number> {
  private effect: SpineEffect | null = null

  override onOpen(characters: number): void {
    this.effect?.node.destroy()
    const effect = UITool.getSpineEffect()
    this.effect = effect
    effect.init({ defaultAnimation: 'default' })
    effect.url = 'ui/notice/levelup'
    effect.node.scaleX = (36 * characters + 100) / DRAWN.width + 0.2
    effect.node.scaleY = 70 / DRAWN.height
    effect.node.once(UIEventType.UISpineAnimation, this.emitClose, this)
    this.node.addChild(effect.node)
  }
}
