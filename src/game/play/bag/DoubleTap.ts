import { clock } from '#engine'

/** Milliseconds: time enough for most answers, and short enough for whoever was refused. */
const PAUSE = 500

/** Keeps the second of two quick taps from asking, and paying, once more. */
export class DoubleTap {
  private until = 0

  /** Whether a tap counts: not while the answer to the one before it is on its way. */
  counts(): boolean {
    const now = clock.now()
    if (now < this.until) return false
    this.until = now + PAUSE
    return true
  }

  answered(): void {
    this.until = 0
  }
}
