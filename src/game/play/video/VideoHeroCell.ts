import { emitUp, type Label, type Node, TouchType } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import type { ReplayHero } from './messages'

export interface ReplayPlace {
  hero?: ReplayHero
  /** Whether the cell belongs to the side's formation. */
  position: boolean
}

/** Sent with the hero's cell to everything around it. */
export const HERO_CLICK = 'heroClick'

const FRAME = 'img/video/atlas/头像框/tx'

/** One cell of a formation that fought. */
export class VideoHeroCell extends Cell<ReplayPlace> {
  frame!: NativeImg
  icon!: NativeImg
  camp!: NativeImg
  labLevel!: Label
  /** Holds the stars, so that a few of them stand in the middle. */
  starRow!: Node
  stars: NativeImg[] = []

  onLoad(): void {
    this.node.on(TouchType.End, this.onTouch, this)
  }

  override updateData(): void {
    const { hero, position } = this.data
    const row = hero && Game.tpl.getInfo(TplType.Hero, hero.tid)
    for (const { node } of [this.icon, this.camp, this.labLevel]) node.active = !!row
    this.starRow.active = !!row
    if (!row) {
      this.frame.url = FRAME + (position ? '0' : '-null')
      return
    }
    this.frame.url = FRAME + row.quality
    this.icon.url = `img/icon/${row.icon}`
    this.camp.url = `img/base/atlas/hero/camp${row.camp}`
    this.labLevel.string = String(hero.level)
    const count = ((row.star - 1) % 5) + 1
    for (const [index, star] of this.stars.entries()) {
      star.node.active = index < count
      star.url = `img/base/atlas/hero/star${row.quality}`
    }
  }

  private onTouch(): void {
    const { hero } = this.data
    if (!hero) return
    MusicTool.playSound(soundType.btn_base)
    emitUp(this.node, HERO_CLICK, hero.pos)
  }
}
