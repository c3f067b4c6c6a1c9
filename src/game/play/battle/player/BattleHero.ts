/*
 * Turns the results of a fight into what is seen of one fighter. Except for a buff removal,
 * resultHandle lets the data take the result in first, then sends up a word, and only then redraws
 * icons, health bar or figure, because these read the data and not the result. Walking is a tween
 * of the node itself while fading is a tween of the proxy, so either can end without the other. A
 * death fades the figure out once its motion is over, and a resurrection fades it in again.
 */
import { Node, type Point, Sprite } from '#engine'
import { UIEventType } from '#game/base/ui/UIDef'
import { Handler } from '#game/base/util/Handler'
import { UITool } from '#game/base/util/tool/UITool'
import { BattleTeam } from '../BattleDef'
import { BattleTween } from '../BattleTween'
import { effectRows } from '../effect/effectRows'
import { fieldView } from '../field/grid'
import type { Hero } from '../fighters'
import type { FlyWord } from '../flyWord/FlyWord'
import { wordOf } from '../flyWord/words'
import {
  BuffAddResult,
  BuffRemoveResult,
  BuffUpdateResult,
  DeadResult,
  HPChangeResult,
  HPMaxChangeResult,
  type Result,
  ResurrectResult,
  ShieldChangeResult,
} from '../results'
import { BattleHpBar } from './BattleHpBar'
import { BattleModel } from './BattleModel'
import { BuffShow } from './BuffShow'
import { OpacityProxy } from './OpacityProxy'
import { PidPlayer } from './PidPlayer'
import { WordLanes } from './WordLanes'

const WALK = 540
/** The column nearest the centre has the shortest way. */
const walkTime = (slot: number) => (slot <= 3 ? 1300 : slot <= 7 ? 1400 : 1500)

/** A fighter: its figure, its health and buffs, and all that befalls it. It stands in a layer of the field. */
export class BattleHero extends PidPlayer<Hero> {
  readonly model = new BattleModel()
  readonly infoCtn = this.addChild(new Node('infoCtn'))
  readonly hpBar = new BattleHpBar()
  resurrecting = false
  private readonly proxy = new OpacityProxy(this)
  /** Words fly above all layers of the field. */
  private readonly words = new WordLanes(() => this.parent?.parent ?? this.parent)
  /**
   * Made in initModel because its height comes from the data, so init has to run before any result
   * is handled.
   */
  private buffShow!: BuffShow

  private get hpHeight(): number {
    return this.data.modelConfig?.hpHeight ?? 0
  }

  protected initModel(): void {
    const { data, model, modelCtn, infoCtn, hpBar, hpHeight } = this
    const shadow = UITool.getImgNative()
    shadow.url = 'img/battle/atlas/yingzi'
    // The shadow goes in before the figure so that it lies beneath it.
    modelCtn.addChild(shadow.node)
    modelCtn.addChild(model)
    if (data.tpl?.model) model.init(`${data.tpl.model}/battle`)
    model.on(UIEventType.UISpineAnimation, this.motionEnded, this)
    // The setter turns 0 into 1 for the left team and -1 for the other; it reads the data, which
    // init has stored by now.
    this.modelScaleX = 0

    hpBar.y = hpHeight
    hpBar.init()
    infoCtn.addChild(hpBar)
    this.addBadge(hpHeight)
    this.buffShow = new BuffShow(infoCtn, hpHeight - 23, row => this.addEffect(row, true))
    this.changeHP()
    this.buffShow.refresh(data)
    // Somebody already dead when the field is built is hidden at once, without a dead motion or a
    // fade.
    if (data.hp <= 0) this.proxy.opacity = 0
  }

  private addBadge(hpHeight: number): void {
    const { tpl, level } = this.data
    const camp = UITool.getImgNative()
    camp.getComponent(Sprite)!.sizeMode = 'custom'
    camp.node.setSize(36, 36)
    camp.node.setPosition(-60, hpHeight + 16)
    if (tpl) camp.url = `img/base/atlas/hero/camp${tpl.camp}`
    const labLevel = UITool.getLabel({ color: '#ffffff', lineColor: '#000000', lineWidth: 2, fontSize: 24 })
    labLevel.string = String(level)
    labLevel.node.setAnchor(0, 0.5)
    labLevel.node.setPosition(-30, hpHeight + 18)
    for (const part of [camp, labLevel]) this.infoCtn.addChild(part.node)
  }

  resultHandle(result: Result): void {
    const { data } = this
    // A removal goes through buffRemove instead of apply and brings no word; the icons are redrawn
    // only if the data report a change.
    if (result instanceof BuffRemoveResult) {
      if (data.buffRemove(result)) this.buffShow.refresh(data)
      return
    }
    data.apply(result)
    const word = wordOf(result, this.wordsFrom, this.hpHeight * fieldView.size)
    if (word) this.pushFlyWord(word.word, word.lane)
    if (result instanceof BuffAddResult || result instanceof BuffUpdateResult) this.buffChanged(result)
    else if (result instanceof ResurrectResult) this.rise()
    else if (result instanceof DeadResult) this.fall()
    else if (
      result instanceof HPChangeResult ||
      result instanceof HPMaxChangeResult ||
      result instanceof ShieldChangeResult
    )
      this.changeHP()
  }

  /** Where the fighter stands in the layer of its words. */
  private get wordsFrom(): Point {
    const { x, y, parent } = this
    // Converts the height by hand from the fighter's layer to the one above it: in a layer at y
    // 100 with scale 0.8, a fighter at y 50 gives 100 + 50 * 0.8 = 140. Without a layer above,
    // words share the fighter's own parent and its position fits as it is, matching the choice
    // made for the words' layer.
    return parent?.parent ? { x, y: parent.y + y * parent.scaleY } : { x, y }
  }

  private buffChanged(result: BuffAddResult | BuffUpdateResult): void {
    this.buffShow.refresh(this.data)
    // These effects play once, when the buff is put on; an update only refreshes the lasting ones.
    if (result instanceof BuffAddResult)
      for (const row of effectRows(result.buff.tpl?.addEffect)) this.addEffect(row, false)
  }

  changeHP(): void {
    const { hp, hpm, startHpm, hdHp } = this.data
    this.hpBar.changeHP(hp, hpm, startHpm, hdHp)
  }

  /**
   * The delay is the time in milliseconds before the next word of the same lane may start.
   */
  pushFlyWord(word: FlyWord, lane: number, delay = 150): void {
    this.words.push(word, lane, delay)
  }

  showBeaten(): void {
    // Another motion would replace the dead one, whose end starts the fade-out.
    if (!this.data.dead) this.model.play('beaten')
  }

  showSettleEffect(ids: string | number | null | undefined, isBullet: boolean): void {
    // A bullet hits at the configured height of the body, other effects start at the figure's own
    // origin.
    this.showOwnEffects(ids, isBullet ? (this.data.modelConfig?.beatenY ?? 0) : 0)
  }

  /** Walks in from the edge of the field. */
  moveIn(): void {
    const { originX, originY, data, model } = this
    // Starts 540 outside the fighter's place, so originX must be set before: a left fighter who
    // belongs at -200 starts at -740. The way back to idle is asked for in the tween's handler,
    // because the walking motion loops and does not return to idle by itself.
    this.setPosition(originX + (data.team === BattleTeam.Left ? -WALK : WALK), originY)
    model.play('move')
    BattleTween.to<BattleHero>(this, walkTime(data.pos), {
      x: originX,
      y: originY,
      complete: new Handler(() => model.play(model.idleAction)),
    })
  }

  private fall(): void {
    this.changeHP()
    this.resurrecting = false
    this.model.play('dead')
    // A figure that is not loaded yet has no motion whose end could start the fade, so it starts
    // here.
    if (!this.model.ready) this.fade(0, 300)
  }

  private motionEnded(animation: string): void {
    // While the fighter rises, a late end of the dead motion must not replace the fade-in with a
    // fade-out.
    if (animation === 'dead' && !this.resurrecting) this.fade(0, 300)
  }

  private rise(): void {
    this.changeHP()
    this.resurrecting = true
    this.proxy.opacity = 0
    this.model.play(this.model.idleAction)
    // The flag stays up for the 500 ms of the fade-in; a fall during that time takes it down
    // itself.
    this.fade(255, 500, () => {
      this.resurrecting = false
    })
  }

  private fade(opacity: number, ms: number, done?: () => void): void {
    // Drops the running fade first, so that a rise within the 300 ms of a fade-out is not pulled
    // both ways.
    BattleTween.clearTarget(this.proxy)
    BattleTween.to(this.proxy, ms, { opacity, complete: done && new Handler(done) })
  }
}
