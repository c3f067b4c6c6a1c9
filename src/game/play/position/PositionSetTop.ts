/*
 * Shows the names, powers and camp bindings of both sides and opens the binding and camp windows
 * on a tap. `setTop` lays out the bar, while the update methods fill in single values later. The
 * enemy line-up is kept from `updateBind`, because the right button works out its bindings only
 * when tapped.
 */
import { Component, type Label, type Node, stopTweens, TouchType, tween } from '#engine'
import type { Team } from '#game/base/data/position/PositionData'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { LineUp } from '#game/base/util/tool/hero/lineups'
import { Game } from '#game/Game'
import type { PositionSetArgs } from './args'
import { PositionBindingMan } from './PositionBindingMan'
import { PositionCampTableMan } from './PositionCampTableMan'
import type { PositionSetBindingCell } from './PositionSetBindingCell'
import { PositionTool } from './PositionTool'
import { campsOf } from './teams'

const TURN_SECONDS = 2

export const TopShow = { Own: 1, Both: 2 } as const

/**
 * A hero without a table row adds no camp.
 */
const campsOfEnemy = ({ grids }: LineUp) => grids.flatMap(({ hero }) => hero.tpl?.camp ?? [])

/** Both sides of the coming fight: names, power, and what their camps earn them. */
export class PositionSetTop extends Component {
  btnCamp!: Node
  btnLeftBind!: Node
  btnRightBind!: Node
  leftBind!: PositionSetBindingCell
  rightBind!: PositionSetBindingCell
  leftSex!: NativeImg
  leftName!: Label
  rightSex!: NativeImg
  rightName!: Label
  /** The enemy's side. */
  right!: Node
  vs!: Node
  /** Turns behind the own bindings when one was earned. */
  effect!: Node
  labCp!: Label
  labEnemyCp!: Label
  private enemy: LineUp | null = null

  onLoad(): void {
    const onTap = (node: Node, act: () => void) => node.on(TouchType.End, act)
    onTap(this.btnCamp, () => PositionCampTableMan.getIns().open())
    // The group is read at the tap, so the window gets the bindings of the team shown at that
    // moment.
    onTap(this.btnLeftBind, () => PositionBindingMan.getIns().open(PositionTool.getCurrentBind(PositionTool.curGroup)))
    onTap(this.btnRightBind, () => {
      const counts = PositionTool.getCampDic(this.enemy ? campsOfEnemy(this.enemy) : [])
      PositionBindingMan.getIns().open(PositionTool.checkBindingsActivated(counts))
    })
  }

  setTop(showType: number, { enemy, config }: { enemy?: LineUp; config?: PositionSetArgs['enemyConfig'] } = {}): void {
    const both = showType === TopShow.Both
    this.right.active = this.vs.active = both
    const { name, sex } = Game.data.player
    this.leftName.string = name
    this.leftSex.url = `img/base/atlas/sex${sex}`
    // Cleared on each call, so an earlier enemy's power doesn't linger; `updateEnemyCp` has to
    // come after `setTop`.
    this.labEnemyCp.string = ''
    if (!both) return
    if (enemy) this.updateBind(enemy, false)
    this.rightName.string = config?.name ?? ''
    // Compared with `undefined` and not by truth, so a value of 0 still shows its icon.
    this.rightSex.node.active = config?.sex !== undefined
    if (config?.sex !== undefined) this.rightSex.url = `img/base/atlas/sex${config.sex}`
  }

  /** `single`: what the one hero is worth by itself. */
  updateCp(team: Team, single = false): void {
    // The normal figure adds the leader's `masterCp` to the team's power; the single one leaves it
    // out. Fractions are cut: 1234.9 shows as 1234.
    const power = single
      ? PositionTool.getToltalRawCp(team)
      : PositionTool.getToltalCp(team) + Game.data.player.masterCp
    this.labCp.string = String(Math.floor(power))
  }

  updateEnemyCp(power: number): void {
    this.labEnemyCp.string = String(power)
  }

  updateBind(side: Team, own?: true): void
  updateBind(side: LineUp, own: false): void
  /**
   * The overloads tie the type of `side` to `own`, which is what makes the casts below hold. An
   * enemy's line-up is also stored for the right button.
   */
  updateBind(side: Team | LineUp, own = true): void {
    if (own) {
      this.leftBind.updateBind(PositionTool.getCampDic(campsOf((side as Team).grids)))
      return
    }
    this.enemy = side as LineUp
    this.rightBind.updateBind(PositionTool.getCampDic(campsOfEnemy(this.enemy)))
  }

  showBindingEffect(): void {
    const { effect } = this
    // Without this, the end of an earlier turn would hide the effect in the middle of the new one.
    stopTweens(effect)
    effect.angle = 0
    effect.active = true
    tween(effect)
      .to(TURN_SECONDS, { angle: 360 })
      .call(() => {
        effect.angle = 0
        effect.active = false
      })
      .start()
  }
}
