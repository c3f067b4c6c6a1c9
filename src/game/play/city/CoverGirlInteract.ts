/*
 * Turns touches on the lobby character into a hold or an answer. A touch starts a timer; if it
 * runs out, CityMan hides the interface around the character. Lifting the finger ends the wait,
 * plays the movement and voice, and offers the switch button for a while. Apart from touches, a
 * schedule makes the character look around.
 */
import { Component, type Node, Skeleton, TouchType } from '#engine'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { MusicTool } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'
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
  longPress = false

  onLoad(): void {
    this.btnSwitch.active = false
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
    // After a hold the flag is still set, so lifting that finger leaves the interface hidden; the
    // next short touch brings it back. This must come before onTouchCancel, which resets the flag.
    if (!this.longPress) Game.play.city.hideUI = false
    this.onTouchCancel()
    this.answer()
  }

  private onTouchCancel(): void {
    this.longPress = false
    TimerTool.clear(this, this.onHold)
  }

  private endAnswer(): void {
    this.btnSwitch.active = false
  }

  private answer(): void {
    this.play('cast')
    const { row } = Game.data.coverGirl
    if (row?.voice) MusicTool.playVoice(row.voice, true)
  }

  /** One movement, then back to rest. */
  private play(animation: string): void {
    const skeleton = this.model.getComponent(Skeleton)
    // A running 'cast' is not cut short, neither by another touch nor by the look around.
    // Skeletons without the wanted animation are left as they are.
    if (!skeleton?.animationNames.includes(animation) || skeleton.animation === 'cast') return
    skeleton.setAnimation(animation, false)
    skeleton.addAnimation('idle', true)
  }
}
