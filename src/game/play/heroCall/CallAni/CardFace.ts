/*
 * Paints one hero row onto a card: stars, camp, rank, background and portrait all follow from the
 * row passed in. No row is kept, so a face can be painted again for another hero.
 */
import { Component } from '#engine'
import type { HeroRow } from '#game/base/data/rows/heroes'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { showSmallRank } from '#game/play/hero/rank'
import { showStars } from '../../hero/HeroCardCell'

/** The upper side of a card. */
export class CardFace extends Component {
  stars!: NativeImg[]
  camp!: NativeImg
  pinji!: NativeImg
  bg!: NativeImg
  /** Purple heroes sparkle, golden ones shine. */
  lizi!: SpineEffect
  lizi_xin!: SpineEffect
  /** Twins have one each. */
  portraits!: NativeImg[]

  show({ star, quality, camp, pinji, protoId }: HeroRow): void {
    showStars(this.stars, star, `img/hero/atlas/bag/star${quality}`)
    this.camp.url = `img/base/atlas/hero/camp_a${camp}`
    showSmallRank(this.pinji, pinji)
    this.bg.url = `img/heroCall/atlas/ani/quality${quality}`
    // Both are set on each call, so a reused face drops its former hero's effect; quality 5 lights
    // neither.
    this.lizi.node.active = quality === 3
    this.lizi_xin.node.active = quality === 4
    for (const portrait of this.portraits) portrait.url = `img/hero/kapai/kp${protoId}`
  }
}
