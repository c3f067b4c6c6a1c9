/*
 * Controls the speed, the pause and the round of a running fight. The two input boxes hold the
 * state: the buttons change the text in them, and speed is applied at once, whereas a round is
 * merely chosen until the goto button is pressed. Speed and pause go through playRate, and the
 * jump through the handler given on opening. The window closes itself when the battle does.
 */
import type { EditBox, Node } from '#engine'
import { MsgCliBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { TplModifyMan } from '../gm/TplModifyMan'
import type { BattlePlay } from './BattlePlay'
import { setPaused, setPlayRate } from './playRate'
import { BattleStatMan } from './stat/BattleStatMan'

export interface DebugOpenArgs {
  play: BattlePlay
  /**
   * Takes the round counted from 0, while the input box counts from 1.
   */
  gotoRound: Handler<[roundIndex: number]>
}

export class BattleDebugView extends UIView<DebugOpenArgs> {
  group!: Node
  btnHide!: Node
  inputRate!: EditBox
  btnSetRate!: Node
  btnFaster!: Node
  btnMuchFaster!: Node
  btnSlower!: Node
  btnMuchSlower!: Node
  btnPause!: Node
  btnResume!: Node
  inputRound!: EditBox
  btnFirst!: Node
  btnPrevious!: Node
  btnNext!: Node
  btnLast!: Node
  btnGoto!: Node
  btnTables!: Node
  btnStat!: Node
  btnClose!: Node

  private play!: BattlePlay
  private gotoRound!: Handler<[number]>
  private held = false

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliBattle.OnBattleClose]: () => this.emitClose(),
    }
  }

  override getActions(): ClickActions {
    // Slowing stops at the given minimum: small steps end at 0.1 and big ones at 1, so 1.5 less 1
    // becomes 1 and not 0.5.
    const step = (by: number, least = 0) => this.stepRate(by, least)
    return [
      [this.btnHide, () => (this.group.active = !this.group.active)],
      [this.btnSetRate, () => this.setRate()],
      [this.btnFaster, () => step(0.1)],
      [this.btnMuchFaster, () => step(1)],
      [this.btnSlower, () => step(-0.1, 0.1)],
      [this.btnMuchSlower, () => step(-1, 1)],
      [this.btnPause, () => (this.paused = true)],
      [this.btnResume, () => (this.paused = false)],
      [this.btnFirst, () => (this.round = 1)],
      [this.btnPrevious, () => (this.round -= 1)],
      [this.btnNext, () => (this.round += 1)],
      [this.btnLast, () => (this.round = this.play.rounds.length)],
      [this.btnGoto, () => this.jump()],
      [this.btnTables, () => TplModifyMan.getIns().open()],
      [this.btnStat, () => BattleStatMan.getIns().open({ play: this.play.origin })],
      [this.btnClose, () => Game.play.battle.close()],
    ]
  }

  override onOpen({ play, gotoRound }: DebugOpenArgs): void {
    this.play = play
    this.gotoRound = gotoRound
    // Releases a pause left from an earlier opening; if there was none, the setter returns at
    // once.
    this.paused = false
  }

  get paused(): boolean {
    return this.held
  }

  set paused(paused: boolean) {
    // Nothing is sent to playRate unless the state really changes.
    if (paused === this.held) return
    this.held = paused
    this.btnPause.active = !paused
    this.btnResume.active = paused
    setPaused(paused)
  }

  /** A text that is no speed changes nothing. */
  private setRate(): void {
    const rate = Number(this.inputRate.string)
    // Text that isn't a number becomes NaN, which fails this comparison just as 0 and negative
    // speeds do.
    if (rate > 0) setPlayRate(rate)
  }

  private stepRate(by: number, least: number): void {
    // An empty, unreadable or zero speed counts as 1, so a small step up from there gives 1.1.
    const rate = Math.max(least, (Number(this.inputRate.string) || 1) + by)
    // One decimal hides the rounding errors of adding tenths, such as 0.30000000000000004.
    this.inputRate.string = rate.toFixed(1)
    this.setRate()
  }

  private get round(): number {
    // Unreadable text counts as 0, from where the next button leads to round 1.
    return Number.parseInt(this.inputRound.string, 10) || 0
  }

  /** Counts from 1; stays where it is at both ends. */
  private set round(round: number) {
    if (round >= 1 && round <= this.play.rounds.length) this.inputRound.string = String(round)
  }

  private jump(): void {
    const { round } = this
    // The box may hold a typed number that never went through the setter, so the range is checked
    // again here.
    if (round < 1 || round > this.play.rounds.length) return
    // The pause is lifted before the jump, so the fight goes on from the chosen round.
    this.paused = false
    this.gotoRound.run(round - 1)
  }
}
