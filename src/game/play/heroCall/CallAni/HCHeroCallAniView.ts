import { Component, host, type Node, stopTweens, tween, VideoEvent } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { AssetHold } from '#game/base/util/AssetHold'
import { MusicTool } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import type { CommonSuccTitle } from '../../notice/CommonSuccTitle'
import type { Summoned } from '../messages'
import { type Film, SKIP_AFTER } from './film'
import { HCHeroCallAniCardCell } from './HCHeroCallAniCardCell'
import type { HCHeroCallAniHero } from './HCHeroCallAniHero'

const TICK = 0.1
/** In ticks: how long an ordinary card and a great one keep the next waiting, and the rest after the last. */
const HOLD = { card: 1, focus: 16, end: 8 }
/** Between two cards that fly in. */
const FLY_GAP = 0.1
/** How large a great hero's card grows among others, and alone on its larger table. */
const GROWN = { among: 2, alone: 1.15 }

interface Reveal {
  data: readonly Summoned[]
  onVideoEnd: () => void
  onFinish: () => void
}

/** Reveals who came: a film, a flash, cards that fly in and turn over one by one. It plays what it is given. */
export class HCHeroCallAniView extends Component {
  video!: Film
  /** For up to ten cards, and for a single one. */
  layer!: Node
  layer1!: Node
  layerHero!: HCHeroCallAniHero
  aniWhite!: Node
  title!: CommonSuccTitle
  /** Shared results begin without a film. */
  jumpVideo = false

  private data: readonly Summoned[] = []
  private cards: HCHeroCallAniCardCell[] = []
  private onFinish: (() => void) | null = null
  private onVideoEnd: (() => void) | null = null
  private isPause = true
  /** Ticks since the current card turned. */
  private nowTime = 0
  private nowCard = 0
  /** The great heroes themselves, fetched while the film plays. */
  private figures: AssetHold | null = null

  onLoad(): void {
    this.video.node.active = false
    this.layerHero.node.active = false
    this.aniWhite.active = false
    const { Clicked, Completed, Stopped } = VideoEvent
    for (const event of [Clicked, Completed, Stopped]) this.video.node.on(event, () => this.onVideoFinish(event), this)
    this.schedule(() => this.tick(), TICK)
  }

  /** Browsers on phones and the Windows client can't show videos; what the game draws itself plays everywhere. */
  private get isJumpView(): boolean {
    if (this.jumpVideo) return true
    const { isBrowser, isMobile, isNative, os } = host
    return !this.video.drawn && ((isBrowser && isMobile) || (isNative && os === 'windows'))
  }

  // ---- the reveal ----------------------------------------------------------------------------------

  init({ data, onVideoEnd, onFinish }: Reveal): void {
    this.lay(data)
    this.fetchFigures()
    this.onVideoEnd = onVideoEnd
    this.onFinish = onFinish
    HCHeroCallAniCardCell.canClick = false
    if (this.isJumpView) {
      this.showCards()
      return
    }
    const { video } = this
    video.node.active = true
    video.volume = Game.data.player.soundOn ? 1 : 0
    video.announce?.(data)
    video.play()
  }

  private fetchFigures(): void {
    const before = this.figures
    const great = this.data.filter(({ focus }) => focus)
    this.figures = new AssetHold(
      great.flatMap(({ tid }) => SpineEffect.needs({ url: `${Game.tpl.getInfo(TplType.Hero, tid)?.model}/ui` })),
      null,
    )
    before?.release()
  }

  onDestroy(): void {
    this.figures?.release()
  }

  /** Puts the cards on the table, their backs up, and hides all else. */
  private lay(data: readonly Summoned[]): void {
    const { layer, layer1, title, aniWhite, layerHero, video } = this
    this.data = data
    this.isPause = true
    this.nowTime = this.nowCard = 0
    for (const node of [layer, layer1, title.node, aniWhite, layerHero.node, video.node]) node.active = false
    this.cards = this.table.children.map(node => node.getComponent(HCHeroCallAniCardCell)!)
    this.cards.forEach((card, index) => {
      const entry = data[index]
      card.onFocus = hero => this.showHero(hero)
      card.grown = data.length > 1 ? GROWN.among : GROWN.alone
      if (entry) card.preload(entry)
      else card.hide()
    })
  }

  private get table(): Node {
    return this.data.length > 1 ? this.layer : this.layer1
  }

  onVideoFinish(event: string): void {
    const { video } = this
    if (event !== VideoEvent.Clicked) this.showCards()
    else if (video.playTime > SKIP_AFTER) video.stop()
  }

  private showCards(): void {
    this.video.node.active = false
    this.onVideoEnd?.()
    this.table.active = true
    this.flash()
    this.title.node.active = true
    MusicTool.playSound('open_gongxihuode')
    const flying = this.cards.slice(0, this.data.length)
    if (flying.length === 1) this.isPause = false
    else
      flying.forEach((card, index) => {
        const last = index === flying.length - 1
        card.playJump(index * FLY_GAP, () => {
          if (last) this.isPause = false
        })
      })
  }

  private flash(): void {
    const { aniWhite } = this
    stopTweens(aniWhite)
    aniWhite.active = true
    aniWhite.opacity = 255
    tween(aniWhite).to(1, { opacity: 0 }, 'quadOut').set({ active: false }).start()
  }

  private tick(): void {
    if (this.isPause) return
    const entry = this.data[this.nowCard]
    const over = this.nowTime >= (entry ? (entry.focus ? HOLD.focus : HOLD.card) : HOLD.end)
    if (!over) {
      if (entry && !this.nowTime) this.cards[this.nowCard]!.play()
      this.nowTime++
    } else if (entry) {
      this.nowTime = 0
      this.nowCard++
    } else this.finish()
  }

  private finish(): void {
    const { onFinish } = this
    this.isPause = true
    this.onFinish = null
    HCHeroCallAniCardCell.canClick = true
    onFinish?.()
  }

  /** The other cards wait until the player has looked at a great hero. */
  private showHero(entry: Summoned): void {
    this.isPause = true
    this.layerHero.onClose = () => {
      this.isPause = false
    }
    this.layerHero.play(entry)
  }

  // ---- shared results ------------------------------------------------------------------------------

  /** All cards at once, face up. */
  initNoPlay({ data }: { data: readonly Summoned[] }): void {
    this.lay(data)
    this.table.active = true
    for (const card of this.cards.slice(0, data.length)) card.justShow()
  }

  /** Only the page of the first hero. */
  initHeroNoPlay({
    data,
    onClose,
    shareName,
  }: {
    data: readonly Summoned[]
    onClose: () => void
    shareName: string
  }): void {
    this.lay([])
    this.layerHero.onClose = onClose
    this.layerHero.playNoAni(data[0]!)
    this.layerHero.showShare(shareName)
  }
}
