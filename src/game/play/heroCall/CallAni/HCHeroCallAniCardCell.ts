import { Component, type Node, Skeleton, stopTweens, TouchType, tween } from '#engine'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { TplType } from '#game/base/tpl/TplType'
import { ColorType } from '#game/base/util/def/Type'
import { MusicTool } from '#game/base/util/MusicTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { TujianDetailMan } from '../../hero/tujian/TujianDetailMan'
import type { Summoned } from '../messages'
import type { CardFace } from './CardFace'

const TURN = { card: 0.3, focus: 1.2 }
const JUMP = { seconds: 0.2, height: -50 }
const PURPLE = 3
/** How dark the table grows around a great hero, and how far a very good one rises. */
const [DIM, POP] = [190, 1.12]

/** A card of a reveal: it flies in with its back up, and turns over. */
export class HCHeroCallAniCardCell extends Component {
  /** Whether a touch on any card tells of its hero. */
  static canClick = false

  /** One hero, or a pair of twins. */
  hero!: CardFace
  hero_2!: CardFace
  labDouble!: Node
  /** Where light sweeps over the card as it turns, and where twins burst. */
  saoguang!: Node
  double!: Node
  /** Shines behind a card that holds something great. */
  halo!: Node
  /** Gleams around the back of a card that is worth waiting for. */
  omen!: Node
  /** Hides the table while a great hero turns. */
  shade!: Node
  /** How large a great hero's card grows in the middle of the table. */
  grown = 1
  /** Called when the card has turned to a hero that gets a page of its own. */
  onFocus: ((entry: Summoned) => void) | null = null
  private entry: Summoned | null = null
  private row: HeroRow | null = null
  private home = { x: 0, y: 0 }
  private way = 0

  onLoad(): void {
    this.home = { x: this.node.x, y: this.node.y }
    this.node.on(TouchType.End, this.touched, this)
  }

  private touched(): void {
    if (!HCHeroCallAniCardCell.canClick || !this.row) return
    TujianDetailMan.getIns().open({ protoId: this.row.protoId, type: 0, hideFuncBtn: true })
  }

  private get face(): CardFace {
    return this.entry?.dup ? this.hero_2 : this.hero
  }

  preload(entry: Summoned): void {
    this.entry = entry
    this.row = Game.tpl.getInfo(TplType.Hero, entry.tid)
    this.stop()
    this.node.active = true
    this.node.zIndex = 1
    this.node.scale = 1
    this.halo.active = this.omen.active = this.shade.active = false
    for (const face of [this.hero, this.hero_2]) {
      face.node.active = face === this.face
      face.node.opacity = 0
    }
    this.labDouble.active = !!entry.dup
    this.labDouble.scale = 0
    this.draw()
  }

  /** The cells beyond the last hero. */
  hide(): void {
    this.stop()
    this.entry = null
    this.node.active = false
  }

  private stop(): void {
    const { node, hero, hero_2, labDouble, halo, omen, shade } = this
    for (const target of [this, node, hero.node, hero_2.node, labDouble, halo, omen, shade]) stopTweens(target)
  }

  draw(): void {
    if (this.row) this.face.show(this.row)
  }

  /** 0 in the middle of the table, 1 at home: a hop on the way. */
  get jump(): number {
    return this.way
  }
  set jump(way: number) {
    this.way = way
    const { home, node } = this
    const hop = 4 * way * (1 - way) * JUMP.height
    node.setPosition(home.x * way, home.y * way + hop)
    node.scale = way
  }

  playJump(delay: number, done: (() => void) | null = null): void {
    this.jump = 0
    tween<HCHeroCallAniCardCell>(this)
      .delay(delay)
      .call(() => MusicTool.playSound('herocall/cardJump'))
      .to(JUMP.seconds, { jump: 1 })
      .call(() => {
        this.gleam()
        done?.()
      })
      .start()
  }

  /** Tells who is worth waiting for, and later who was. */
  private gleam(): void {
    const { omen, row } = this
    if (!row || row.quality < PURPLE) return
    omen.active = true
    omen.opacity = 0
    omen.color = ColorType[`TextQ${row.quality}` as keyof typeof ColorType]
    tween(omen).to(0.35, { opacity: 255 }, 'quadOut').to(0.35, { opacity: 110 }, 'quadIn').repeat().start()
  }

  play(): void {
    const { entry, row, node, face } = this
    if (!entry) return
    const seconds = entry.focus ? TURN.focus : TURN.card
    const speed = entry.focus ? 1 : 2
    node.zIndex = 100
    stopTweens(this.omen)
    tween(this.omen).to(seconds, { opacity: 0 }).start()
    playOnce(this.saoguang, 'ui/heroCall/saoguang', speed)
    MusicTool.playSound(
      entry.focus ? 'herocall/cardOrange' : row?.quality === PURPLE ? 'herocall/cardPurple' : 'herocall/cardBlue',
    )
    tween(face.node)
      .to(seconds, { opacity: 255 }, 'quadIn')
      .call(() => {
        if (!entry.focus) node.zIndex = 1
      })
      .start()
    if (entry.dup) this.playTwins(seconds, speed)
    if (entry.focus) this.playFocus(seconds)
    else if (row && row.quality >= PURPLE)
      tween(node).to(seconds, { scale: POP }, 'quadOut').to(0.2, { scale: 1 }, 'quadIn').start()
  }

  private playTwins(seconds: number, speed: number): void {
    playOnce(this.double, 'ui/heroCall/double', speed)
    MusicTool.playSound('herocall/calldouble')
    tween(this.labDouble)
      .delay(seconds * 0.4)
      .to(seconds * 0.4, { scale: 1.5 })
      .to(seconds * 0.2, { scale: 1 }, 'quadIn')
      .start()
  }

  /** Steps into the middle of a dark table, shines, and goes back to its place behind the hero's page. */
  private playFocus(seconds: number): void {
    const { node, halo, shade, entry, home, grown } = this
    for (const [light, opacity] of [
      [halo, 255],
      [shade, DIM],
    ] as const) {
      light.active = true
      light.opacity = 0
      tween(light)
        .to(seconds * 0.4, { opacity })
        .delay(seconds * 0.8)
        .to(0.2, { opacity: 0 })
        .set({ active: false })
        .start()
    }
    tween(node)
      .to(seconds * 0.4, { x: 0, y: 0, scale: grown * 0.9 }, 'quadOut')
      .to(seconds * 0.8, { scale: grown })
      .call(() => this.onFocus?.(entry!))
      .to(0.2, { ...home, scale: 1 })
      .call(() => {
        node.zIndex = 1
        this.gleam()
      })
      .start()
  }

  justShow(): void {
    this.face.node.opacity = 255
    this.labDouble.scale = 1
  }
}

/** Plays an effect once above a place. */
function playOnce(place: Node, url: string, speed: number): void {
  const effect = UITool.showSpineEffect(place, url, false)
  const skeleton = effect?.getComponent(Skeleton)
  if (skeleton) skeleton.timeScale = speed
}
