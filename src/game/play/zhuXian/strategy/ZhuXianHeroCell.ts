import type { Node } from '#engine'
import { HeroData } from '#game/base/data/bag/HeroData'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { popIn } from '#game/base/ui/comp/entrance'
import { HeroCardCell } from '../../hero/HeroCardCell'

/** One of the player's heroes, or a hero as the tables have it. */
export type ShownHero = { hero: HeroData; isHero: true } | { hero: { tpl: HeroRow }; isHero: false }

export class ZhuXianHeroCell extends HeroCardCell<ShownHero> {
  override updateData(): void {
    const { hero } = this.data
    if (!hero.tpl) return
    this.showHero(hero.tpl)
    this.labLevel.node.parent!.active = this.data.isHero
    if (hero instanceof HeroData) this.showLevel(hero)
  }

  override appear(delay: number): void {
    popIn(this, delay)
  }
}

/** The same in a list where one is selected. */
export class ZhuXianHeroStrategyHeroCell extends ZhuXianHeroCell {
  bg!: Node

  override updateSelect(): void {
    this.bg.active = this.select
  }
}
