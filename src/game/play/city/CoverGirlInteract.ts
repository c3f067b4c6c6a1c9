import { Component, type Label, type Node, Skeleton, stopTweens, TouchType, tween } from '#engine'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { MusicTool } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'
import { MathTool } from '#game/base/util/tool/MathTool'
import { Game } from '#game/Game'
import { SwitchCoverMan } from './SwitchCoverMan'

const HOLD_MS = 3000
const ANSWER_MS = 3000
/** Seconds between two looks around. */
const LOOK_AROUND = 11

/** Lets the lobby character answer to touches. Held long enough, it has the screen for itself until the next touch. */
export class CoverGirlInteract extends Component {
  btnSwitch!: Node
  model!: SpineEffect
  /** What it says when it is touched. */
  bubble!: Node
  labWords!: Label
  longPress = false

  onLoad(): void {
    this.btnSwitch.active = this.bubble.active = false
    this.node.on(TouchType.Start, this.onTouchStart, this)
    this.node.on(TouchType.End, this.onTouchEnd, this)
    this.node.on(TouchType.Cancel, this.onTouchCancel, this)
    this.btnSwitch.on(TouchType.End, () => SwitchCoverMan.getIns().open())
    this.schedule(() => this.play('idle1'), LOOK_AROUND)
  }

  private onTouchStart(): void {
    TimerTool.once(HOLD_MS, this, this.onHold)
  }

  private onHold(): void {
    this.longPress = true
    Game.play.city.hideUI = true
  }

  private onTouchEnd(): void {
    this.btnSwitch.active = true
    TimerTool.once(ANSWER_MS, this, this.endAnswer)
    if (!this.longPress) Game.play.city.hideUI = false
    this.onTouchCancel()
    this.answer()
  }

  private onTouchCancel(): void {
    this.longPress = false
    TimerTool.clear(this, this.onHold)
  }

  private endAnswer(): void {
    this.btnSwitch.active = this.bubble.active = false
  }

  private answer(): void {
    this.play('cast')
    const { row } = Game.data.coverGirl
    if (row?.voice) MusicTool.playVoice(row.voice, true)
    const words = row?.words?.split('#') ?? []
    if (!words.length) return
    this.labWords.string = words[MathTool.randomInt(0, words.length - 1)]!
    this.bubble.active = true
    stopTweens(this.bubble)
    tween(this.bubble).set({ scale: 0.6 }).to(0.12, { scale: 1.06 }).to(0.08, { scale: 1 }).start()
  }

  /** One movement, then back to rest. */
  private play(animation: string): void {
    const skeleton = this.model.getComponent(Skeleton)
    if (!skeleton?.animationNames.includes(animation) || skeleton.animation === 'cast') return
    skeleton.setAnimation(animation, false)
    skeleton.addAnimation('idle', true)
  }
}
