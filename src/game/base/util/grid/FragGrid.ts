/*
 * Draws a fragment as a piece-shaped picture, with the head of the hero it merges into cut to that
 * shape. The head and its stencil are built for the first fragment that has such a hero, then
 * reused by later updates, which swap the picture or hide both.
 */
import { Mask, Node } from '#engine'
import type { FragData } from '#game/base/data/bag/items'
import { TplType } from '#game/base/tpl/TplType'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { Game } from '#game/Game'
import { addImage } from './gridParts'
import { KindGrid } from './KindGrid'

export class FragGrid extends KindGrid<FragData> {
  /** The hero's head, cut to the shape of the piece. */
  declare fragHero?: NativeImg

  override update(): void {
    this.updateBg()
    this.updateIcon()
    this.updateCamp(this.data.tpl.camp)
    this.updateStar()
    this.updateNum()
  }

  override updateIcon(): void {
    const { quality, type, mergeHeroId } = this.data.tpl
    // Quality 4 with type 1 gives `suipian_Q4ZX`, any other type of that quality `suipian_Q4`.
    this.showIcon(`img/icon/suipian_Q${quality}${type === 1 ? 'ZX' : ''}`)
    if (!mergeHeroId) {
      // The parent is the stencil from `addHero`; switching it off takes the head along.
      if (this.fragHero) this.fragHero.node.parent!.active = false
      return
    }
    const hero = Game.tpl.getInfo(TplType.Hero, mergeHeroId)
    if (!hero) return
    this.fragHero ??= this.addHero()
    this.fragHero.node.parent!.active = true
    this.fragHero.url = `img/icon/${hero.icon}`
  }

  /**
   * Mask and shape picture share the stencil node, so the head must be its child to be clipped.
   */
  private addHero(): NativeImg {
    const stencil = new Node('fragHero')
    stencil.setSize(150, 150)
    stencil.addComponent(Mask, { type: 'picture' })
    stencil.addComponent(NativeImg, { url: 'img/icon/suipian_zhezhao' })
    this.ctn.addChild(stencil)
    return addImage(stencil, '', 0, 0, 120)
  }

  updateCamp(camp?: number | null): void {
    this.showCamp(camp)
  }

  updateStar(): void {
    this.showStars(this.data.tpl.star, -76)
  }
}
