/** How one axis of a scroll view moves after the finger let go. */
export class Motion {
  /** In units a second. */
  speed = 0
  private moved = 0
  private since = 0

  /** A finger begins to drag. */
  begin(now: number): void {
    this.speed = 0
    this.moved = 0
    this.since = now
  }

  /** Follows the finger; `now` in milliseconds. */
  track(way: number, now: number): void {
    this.moved += way
    const ms = now - this.since
    if (ms <= 0) return
    const latest = (this.moved / ms) * 1000
    this.speed = ms > 100 || !this.speed ? latest : this.speed * 0.4 + latest * 0.6
    this.moved = 0
    this.since = now
  }

  /** The finger left the screen; one that had come to rest throws nothing. */
  release(now: number): void {
    if (now - this.since > 80) this.speed = 0
    this.speed = Math.max(-MAX_SPEED, Math.min(MAX_SPEED, this.speed))
  }

  /** Answers the next offset within 0 to `max`, or on its way back to it. */
  step(offset: number, max: number, dt: number, elastic: boolean): number {
    const edge = offset < 0 ? 0 : offset > max ? max : null
    if (edge === null) {
      offset += this.speed * dt
      this.speed *= Math.exp(-FRICTION * dt)
      if (Math.abs(this.speed) < 20) this.speed = 0
      if (elastic || (offset >= 0 && offset <= max)) return offset
      this.speed = 0
      return offset < 0 ? 0 : max
    }
    const over = (offset - edge) * Math.exp(-PULL * dt) + this.speed * dt
    this.speed *= Math.exp(-BRAKE * dt)
    if (Math.abs(this.speed) < 20) this.speed = 0
    const arrived = Math.abs(over) < 0.5 || over * (offset - edge) < 0
    if (arrived) this.speed = 0
    return arrived ? edge : edge + over
  }
}

const MAX_SPEED = 9000
/** Shares lost each second, as exponents: rolling freely, pulled back to the edge, slowed beyond the edge. */
const FRICTION = 2.4
const PULL = 11
const BRAKE = 25
