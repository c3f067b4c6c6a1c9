import { Component, type Node, type Point, stopTweens, tween } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { TplType } from '#game/base/tpl/TplType'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { Game } from '#game/Game'
import type { PositionSetRoleLevelCell } from './PositionSetRoleLevelCell'

const IN_FRONT = 10
const LIFTED = { scale: 1.12, y: 16 } as const
const STANDING = { scale: 1, y: 0 } as const
/** From the middle of a figure to its level. */
const BESIDE = 58
const SECONDS = { lift: 0.1, step: 0.14 } as const

/** The figure of a hero on the board; it stands with its feet on the middle of its cell. */
export class PositionSetRole extends Component {
  role!: SpineEffect
  /** What grows when a finger lifts the figure. */
  body!: Node
  shadow!: Node
  /** Glows below a figure that is dragged. */
  circle!: Node
  level!: PositionSetRoleLevelCell
  /** The cell, 1 to 10. */
  pos = 0
  /** Where the middle of the cell is. */
  rawX = 0
  rawY = 0
  private hero: HeroData | null = null

  onLoad(): void {
    this.role.defaultAnimation = 'idle'
    // The fight that follows begins with the same figures: they stay loaded until this window is gone.
    this.role.clearType = 1
    // An empty cell lets the touch through to whoever stands behind it.
    this.node.hitTest = ({ x, y }) => {
      const { width, height } = this.node
      return !!this.hero && Math.abs(x) <= width / 2 && y >= -20 && y <= height
    }
  }

  get data(): HeroData | null {
    return this.hero
  }
  set data(hero: HeroData | null) {
    this.hero = hero
    if (hero) this.showModel(hero)
    else this.clear()
  }

  /** An enemy looks to the left and can't be touched. */
  showEnemy(hero: HeroData): void {
    this.hero = null
    this.role.node.scaleX = -1
    this.showModel(hero)
  }

  clear(): void {
    this.hero = null
    this.role.url = ''
    this.role.node.active = false
    this.showFeet(false)
  }

  private showModel({ tpl, showLevel }: HeroData): void {
    this.role.url = `${tpl.model}/battle`
    this.role.node.active = true
    this.level.data = { camp: tpl.camp, level: showLevel }
    // Beside the hat, away from the weapon: there it covers nobody, and nobody covers it.
    const config = tpl.modelConfig ? Game.tpl.getInfo(TplType.HeroModelConfig, tpl.modelConfig) : null
    this.level.node.setPosition(-BESIDE * this.role.node.scaleX, (config?.hpHeight ?? this.node.height) - 24)
    this.showFeet(true)
  }

  private showFeet(on: boolean): void {
    this.shadow.active = on
    this.level.node.active = on
  }

  /** Gives the figure the place of a cell, without moving it there. */
  settle(pos: number, { x, y }: Point): void {
    this.pos = pos
    this.rawX = x
    this.rawY = y
  }

  set dragging(on: boolean) {
    this.circle.active = on
    this.shadow.active = !on && !!this.hero
    if (on) this.node.zIndex = IN_FRONT
    stopTweens(this.body)
    tween(this.body)
      .to(SECONDS.lift, on ? LIFTED : STANDING, 'quadOut')
      .start()
  }

  /** Walks over to a place that isn't its own, to show what letting go would do. */
  visit({ x, y }: Point): void {
    stopTweens(this.node)
    tween(this.node).to(SECONDS.step, { x, y }, 'quadOut').start()
  }

  /** Back to its own place, at once or in a step. */
  goHome(step = true): void {
    this.showFeet(!!this.hero)
    stopTweens(this.node)
    const { rawX: x, rawY: y } = this
    if (step && this.node.activeInHierarchy) this.visit({ x, y })
    else this.node.setPosition(x, y)
  }
}
