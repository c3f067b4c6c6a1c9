/*
 * Draws the two kinds of cell in the atlas list: a grade's header and a character's card. The list
 * gives a cell its data and then calls appear with a delay that grows with idx, so the entrances
 * follow one another. A card also works out whether its reward can be claimed, keeps that on the
 * TujianCard itself as canActive, and reads it back when touched.
 */
import { type Label, type Node, stopTweens, TouchType, tween } from '#engine'
import type { TujianCard } from '#game/base/data/tujian/records'
import { AppearCell } from '#game/base/ui/comp/AppearCell'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { showStars } from '../HeroCardCell'
import { showRank } from '../rank'
import { TujianDetailMan } from './TujianDetailMan'

export interface TujianTitle {
  /** The grade. */
  titleId: number
  /**
   * Place in the order of entrances, one before the grade's first card. With 0.03 seconds between
   * neighbours, idx 5 waits 0.15 seconds.
   */
  idx: number
  /** Cards whose reward was claimed, and all of the grade. */
  count: number
  total: number
}

export class TujianTitleCell extends AppearCell<TujianTitle> {
  tag!: NativeImg
  count!: Label

  override updateData(): void {
    const { titleId, count, total } = this.data
    showRank(this.tag, titleId, 82)
    this.count.string = LangTool.getStr('{s0}/{s1}', [count, total])
  }

  override appear(delay: number): void {
    const { node } = this.tag
    // Only the tag fades in; the count is not part of the tween.
    stopTweens(node)
    node.opacity = 0
    tween(node).delay(delay).to(0.15, { opacity: 255 }).start()
  }
}

/** A character in the atlas: grey until it was met, with a dot while its reward waits. */
export class TujianItemCell extends AppearCell<TujianCard> {
  img_head!: NativeImg
  camp!: NativeImg
  job!: NativeImg
  labName!: Label
  stars!: NativeImg[]
  dot!: Node
  grey!: Node

  onLoad(): void {
    this.node.on(TouchType.End, this.touched, this)
  }

  override updateData(): void {
    const { hero, srv } = this.data
    this.img_head.url = `img/hero/${hero.portrait}`
    this.camp.url = `img/base/atlas/hero/camp_a${hero.camp}`
    this.job.url = `img/base/atlas/hero/job${hero.job}`
    this.labName.string = LangTool.getStr(hero.name1)
    showStars(this.stars, hero.star, `img/hero/atlas/bag/star${hero.quality}`)
    // No srv means grey and no dot, srv that isn't active means a dot, and active srv means
    // neither.
    this.data.canActive = !!srv && !srv.active
    this.grey.active = !srv
    this.dot.active = this.data.canActive
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }

  private touched(): void {
    const { canActive, heroIdx } = this.data
    // heroIdx becomes detailIdx, so it must be the card's index in the filtered list. A waiting
    // reward opens tab 1, where it is claimed.
    TujianDetailMan.getIns().open({ type: canActive ? 1 : 0, detailIdx: heroIdx })
    MusicTool.playSound(soundType.btn_base)
  }
}
