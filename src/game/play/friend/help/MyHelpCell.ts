import { type Node, TouchType } from '#engine'
import { riseIn } from '#game/base/ui/comp/entrance'
import { HeroCardCell } from '../../hero/HeroCardCell'
import { HelpConfigMan } from './HelpConfigMan'
import { HelpSetUpMan } from './HelpSetUpMan'
import type { LentHero } from './MyHelpView'

/** A hero that is lent, or the place to choose one. */
export class MyHelpCell extends HeroCardCell<LentHero> {
  /** Takes the touches: the hero's picture, or the place for one. */
  head!: Node
  btnRequests!: Node
  /** The two looks. */
  chosen!: Node
  free!: Node
  private settings: HelpConfigMan | null = null
  private requests: HelpSetUpMan | null = null

  onLoad(): void {
    this.head.on(TouchType.End, () => {
      this.settings ??= new HelpConfigMan()
      this.settings.open()
    })
    this.btnRequests.on(TouchType.End, () => {
      this.requests ??= new HelpSetUpMan()
      this.requests.open()
    })
  }

  override updateData(): void {
    const { hero } = this.data
    this.chosen.active = !!hero
    this.free.active = !hero
    if (!hero) return
    this.showHero(hero.tpl)
    this.showLevel(hero)
  }

  override appear(delay: number): void {
    riseIn(this, delay, -100)
  }
}
