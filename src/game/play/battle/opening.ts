/*
 * Plays the start effect, then shows the banners of the teams, and calls done once they are hidden
 * again. The first part is timed by TimerTool and the second by a sequence on the battle's clock,
 * so just the second follows the battle's speed. Opening passes the play and done along this chain
 * and keeps the effect, so that it can be replaced next time.
 */
import { Component, type Label, type Node } from '#engine'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { MusicTool } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'
import { UITool } from '#game/base/util/tool/UITool'
import type { PositionSetBindingCell } from '../position/PositionSetBindingCell'
import { PositionTool } from '../position/PositionTool'
import type { BattlePlay } from './BattlePlay'
import { sequence } from './field/sequence'
import type { Side } from './record'

/** Names the skill that a team earned by its camps. */
export class BindingBanner extends Component {
  labName!: Label
  cell!: PositionSetBindingCell
  side: Side = 1

  /** Comes in, unless the team has no such skill. */
  play(camps: readonly number[]): void {
    const { node } = this
    const name = PositionTool.getBindingSkillName(camps)
    node.active = !!name
    if (!name) return
    // Side 1 slides in from the left, from -750 to -230; the other side mirrors it, from 750 to
    // 230.
    const turn = this.side === 1 ? -1 : 1
    this.labName.string = name
    this.cell.updateBind(PositionTool.getCampDic(camps))
    node.x = 750 * turn
    sequence(node, [[500, { x: 230 * turn }]])
  }
}

/** Device time: the start effect doesn't follow the battle's speed. */
const START_MS = 1850
const BINDINGS_MS = 2000

/** What is seen before the first round, while the teams walk in. */
export class Opening {
  private startEffect: SpineEffect | null = null

  constructor(
    private readonly startNode: Node,
    private readonly banners: readonly BindingBanner[],
  ) {}

  play(play: BattlePlay, done: () => void): void {
    // The effect of an earlier opening may still hang on the start node and would show beside the
    // new one.
    if (this.startEffect?.isValid) this.startEffect.node.destroy()
    const { playMax = 1, playIndex = 1 } = play.origin.story
    const effect = UITool.getSpineEffect()
    // In a series the index picks the animation: playMax 3 and playIndex 2 give default2, while a
    // single fight gives plain default.
    effect.init({ loop: false, defaultAnimation: `default${playMax > 1 ? playIndex : ''}` })
    effect.url = 'ui/battle/zhandoukaishi'
    MusicTool.playSound('battle_start')
    this.startNode.active = true
    this.startNode.addChild(effect.node)
    this.startEffect = effect
    TimerTool.once(START_MS, this, this.jibanBoBao, [play, done])
  }

  private jibanBoBao(play: BattlePlay, done: () => void): void {
    this.startNode.active = false
    for (const banner of this.banners) banner.play(play.getTeamCamps(banner.side))
    // One step without values is a mere wait, so the object given as target isn't changed.
    sequence(this as object, [[BINDINGS_MS]], () => {
      this.hide()
      done()
    })
  }

  private hide(): void {
    this.startNode.active = false
    for (const { node } of this.banners) node.active = false
  }

  clear(): void {
    // Needs the same owner and method as the call that set the timer; while that is pending,
    // clearing keeps the banners from appearing.
    TimerTool.clear(this, this.jibanBoBao)
    this.hide()
  }
}
