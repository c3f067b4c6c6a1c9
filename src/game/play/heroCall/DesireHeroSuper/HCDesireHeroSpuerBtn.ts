/*
 * Draws the chosen blessed hero and the progress of the blessing from the saved data. A touch
 * opens the window for choosing, or shows a toast while wishes are closed.
 */
import { Component, type Label, type Node, type Sprite, TouchType } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { Game } from '#game/Game'
import { HCDesireHeroSuperMan } from './HCDesireHeroSuperMan'

/** The blessed hero, and how near the blessing is. */
export class HCDesireHeroSpuerBtn extends Component {
  add!: Node
  isRealize!: Node
  /** Fills against the clock. */
  bar!: Sprite
  hero!: NativeImg
  label!: Label

  onLoad(): void {
    this.node.on(TouchType.End, () => {
      if (Game.data.heroCallData.isOpenWishList) HCDesireHeroSuperMan.getIns().open()
      else Game.play.notice.showToast({ text: '心愿食灵功能开启后开启祝福哟~' })
    })
  }

  show(): void {
    const { superWishHero, superWishLastTime, superWishValue: value, superWishValueMax: max } = Game.data.heroCallData
    const row = superWishHero && Game.tpl.getInfo(TplType.Hero, superWishHero)
    const over = superWishLastTime <= 0
    this.add.active = !row
    this.hero.url = row ? `img/icon/${row.icon}` : ''
    this.isRealize.active = over
    // Negative, to fill in the opposite direction: 50 of 200 gives -0.25. The bar is empty when no
    // blessing is left, and a maximum of 0 must not become a divisor.
    this.bar.fillRange = over || !max ? 0 : -value / max
    this.label.string = max ? `祝福值\n${value}/${max}` : '本月次数\n已用完'
  }
}
