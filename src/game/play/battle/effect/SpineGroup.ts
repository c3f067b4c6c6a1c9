/*
 * Applies speed and pausing to every registered skeleton; members add and remove themselves, and
 * take over the current speed when created.
 */
import type { BattleSpine } from './BattleSpine'

/** All live skeletons of one kind; they share their speed. */
export class SpineGroup {
  readonly members = new Set<BattleSpine>()
  private rate = 1

  get playRate(): number {
    return this.rate
  }

  set playRate(rate: number) {
    // Written as a negation so that NaN is refused along with zero and negative rates.
    if (rate === this.rate || !(rate > 0)) return
    this.rate = rate
    for (const member of this.members) member.playRate = rate
  }

  pauseAll(): void {
    for (const member of this.members) member.pause()
  }

  resumeAll(): void {
    for (const member of this.members) member.resume()
  }
}
