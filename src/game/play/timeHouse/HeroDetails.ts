/*
 * Fills the hero panel from one table row: model, camp picture, name and stars.
 */
import { Component, type Label } from '#engine'
import type { HeroRow } from '#game/base/data/rows/heroes'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { LangTool } from '#game/base/util/tool/LangTool'
import { showStars } from '../hero/HeroCardCell'

/** The chosen hero, as it stands in the time house. */
export class HeroDetails extends Component {
  model!: SpineEffect
  camp!: NativeImg
  title!: Label
  stars!: NativeImg[]

  detailsUI({ model, camp, name, star, quality }: HeroRow): void {
    // The looping idle animation is set up before the url that names the model.
    this.model.init({ loop: true, defaultAnimation: 'idle' })
    this.model.url = `${model}/battle`
    this.camp.url = `img/base/atlas/hero/camp${camp}`
    this.title.string = LangTool.getStr(name)
    // `quality` picks the star picture: 3 gives `star3`.
    showStars(this.stars, star, `img/base/atlas/hero/star${quality}`)
  }
}
