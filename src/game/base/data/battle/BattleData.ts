import { MsgCliBattle } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'

const REAL_RATES: Record<number, number> = { 1: 1.2, 2: 2, 3: 3 }

/** How fast the player watches battles. */
export class BattleData {
  private _playRate = 1

  /** The chosen step: 1, 2 or 3. */
  get playRate(): number {
    return this._playRate
  }

  set playRate(step: number) {
    if (step === this._playRate) return
    this._playRate = step
    Game.msg.sendCli(MsgCliBattle.playRateChange)
  }

  /** The factor at which everything in a battle runs. */
  get realPlayRate(): number {
    return REAL_RATES[this._playRate] ?? 1.2
  }
}
