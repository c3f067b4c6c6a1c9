import type { Label } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { PropData } from '#game/base/data/bag/items'
import { KindGrid } from './KindGrid'
import { heroStandFor } from './propTypes'

const SIZE = 186

/** A hero. A tap sounds and opens nothing: what it means depends on where the hero is shown. */
export class HeroGrid extends KindGrid<HeroData> {
  declare labHeroLevel?: Label

  override initSize(): void {
    this.gridWidth = this.gridHeight = SIZE
  }

  override update(): void {
    this.updateBg()
    this.updateIcon()
    this.updateCamp()
    this.updateStar()
    this.updateLevel()
    this.updateNum()
  }

  override updateBg(): void {
    this.showBg('hero_grid')
  }

  override updateIcon(): void {
    this.showIcon(`img/icon/${this.data.tpl.icon}`)
  }

  updateCamp(): void {
    this.showCampIcon(this.data.tpl.camp, -64, 64)
  }

  updateStar(): void {
    this.showStars(this.data.tpl.star)
  }

  /** A level that is lent by others has a colour of its own. */
  updateLevel(): void {
    const { level, shareLevel, showLevel } = this.data
    if (level) this.labHeroLevel ??= this.addNum(78, 40)
    if (!this.labHeroLevel) return
    this.labHeroLevel.node.active = !!level
    this.labHeroLevel.string = String(showLevel)
    this.labHeroLevel.node.color = shareLevel ? '#2DFDFF' : '#FFFFFF'
  }
}

/** A prop that stands for a hero, in a place for heroes. */
export class PropHeroGrid extends KindGrid<PropData> {
  override initSize(): void {
    this.gridWidth = this.gridHeight = SIZE
  }

  override update(): void {
    super.update()
    const hero = heroStandFor(this.data)
    if (!hero) return
    this.updateType60Camp(hero.camp)
    this.updateType60Star(hero.star)
  }

  override updateBg(): void {
    this.showBg('hero_grid')
  }

  updateType60Camp(camp: number): void {
    this.showCampIcon(camp, -64, 64)
  }

  updateType60Star(star: number): void {
    this.showStars(star)
  }
}
