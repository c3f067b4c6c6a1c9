/*
 * Fills one portrait card from a hero's table row and starts its rise after the delay that the
 * caller gives. `init` does all the work, and another call overwrites the pictures and the name
 * for a different hero.
 */
import { Component, type Label } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { showStars } from '../hero/HeroCardCell'

/** A hero's portrait with its stars, camp, job and name, for rows of cards that rise one after another. */
export class HCHeroCard extends Component {
  stars!: NativeImg[]
  head!: NativeImg
  camp!: NativeImg
  job!: NativeImg
  labName!: Label

  init({ templeteID, appearDelay }: { templeteID: number; appearDelay: number }): void {
    const row = Game.tpl.getInfo(TplType.Hero, templeteID)
    // An id without a row leaves the card as it was and starts no rise.
    if (!row) return
    showStars(this.stars, row.star, `img/hero/atlas/bag/star${row.quality}`)
    this.head.url = `img/hero/${row.portrait}`
    this.camp.url = `img/base/atlas/hero/camp_a${row.camp}`
    this.job.url = `img/base/atlas/hero/job${row.job}`
    this.labName.string = LangTool.getStr(row.name)
    riseIn(this, appearDelay)
  }
}
