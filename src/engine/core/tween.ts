import { raise } from '../errors'
import { type Easing, easings } from './easing'

/** The numeric properties of a target. */
export type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number }

/** One step of a chain: takes the seconds it is given and answers those it did not need, or -1 while it goes on. */
interface Step {
  begin(): void
  run(dt: number): number
}

function timed(duration: number, begin: () => void, apply: (part: number) => void): Step {
  let elapsed = 0
  return {
    begin: () => {
      elapsed = 0
      begin()
    },
    run: dt => {
      elapsed += dt
      const over = elapsed - duration
      apply(over >= 0 || duration === 0 ? 1 : elapsed / duration)
      return over >= 0 ? over : -1
    },
  }
}

function instant(act: () => void): Step {
  const run = (dt: number) => {
    act()
    return dt
  }
  return { begin: () => {}, run }
}

/** Changes numbers of one target over time, in a chain of steps. Nothing moves before `start`. */
export class Tween<T extends object> {
  private steps: Step[] = []
  /** What the chain moves or sets. */
  readonly keys = new Set<string>()
  private at = 0
  private begun = false
  private rounds = 1
  private roundsLeft = 1
  stopped = false

  constructor(readonly target: T) {}

  /** Moves numbers to the given values within `seconds`. */
  to(seconds: number, values: Numbers<T>, easing: Easing = 'linear'): this {
    return this.move(seconds, values, easing, false)
  }

  /** Moves numbers by the given amounts within `seconds`. */
  by(seconds: number, values: Numbers<T>, easing: Easing = 'linear'): this {
    return this.move(seconds, values, easing, true)
  }

  private move(seconds: number, values: Numbers<T>, easing: Easing, relative: boolean): this {
    const target = this.target as Record<string, number>
    const ends = values as Record<string, number>
    const keys = Object.keys(ends)
    for (const key of keys) this.keys.add(key)
    let from: number[] = []
    const ease = easings[easing]
    this.steps.push(
      timed(
        seconds,
        () => {
          from = keys.map(k => target[k]!)
        },
        part => {
          const e = part === 1 ? 1 : ease(part)
          keys.forEach((k, i) => {
            const end = relative ? from[i]! + ends[k]! : ends[k]!
            target[k] = part === 1 ? end : from[i]! + (end - from[i]!) * e
          })
        },
      ),
    )
    return this
  }

  delay(seconds: number): this {
    this.steps.push(
      timed(
        seconds,
        () => {},
        () => {},
      ),
    )
    return this
  }

  call(fn: () => void): this {
    this.steps.push(instant(fn))
    return this
  }

  set(values: Partial<T>): this {
    for (const key of Object.keys(values)) this.keys.add(key)
    return this.call(() => Object.assign(this.target, values))
  }

  /** Runs further chains side by side; the longest one decides when this chain goes on. */
  parallel(...branches: Tween<never>[] | Tween<T>[]): this {
    const all = branches as Tween<T>[]
    let ended: boolean[] = []
    this.steps.push({
      begin: () => {
        ended = all.map(() => false)
        for (const b of all) b.rewind()
      },
      run: dt => {
        let over = dt
        all.forEach((b, i) => {
          if (ended[i]) return
          const left = b.advance(dt)
          if (left < 0) over = -1
          else {
            ended[i] = true
            if (over >= 0) over = Math.min(over, left)
          }
        })
        return ended.every(Boolean) ? Math.max(0, over) : -1
      },
    })
    return this
  }

  /** Repeats the whole chain; without a number for ever. */
  repeat(times = Number.POSITIVE_INFINITY): this {
    this.rounds = times
    return this
  }

  start(): this {
    this.stopped = false
    this.rewind()
    running.add(this)
    // Steps that take no time at the beginning of a chain apply at once.
    this.advance(0)
    return this
  }

  stop(): void {
    this.stopped = true
  }

  /** Does at once all that is left of the chain, or of the running round of one that repeats for ever. */
  finish(): void {
    this.roundsLeft = 1
    this.advance(Number.MAX_VALUE)
    this.stop()
  }

  rewind(): void {
    this.roundsLeft = this.rounds
    this.at = 0
    this.begun = false
  }

  /** Answers the seconds left over when the chain has ended, else -1. */
  advance(dt: number): number {
    for (let turns = 0; alive(this); turns++) {
      const step = this.steps[this.at]
      if (!step) {
        if (--this.roundsLeft <= 0 || !this.steps.length) return dt
        this.at = 0
        this.begun = false
        // A chain without any duration must not hang the frame.
        if (turns > 1000) return -1
        continue
      }
      if (!this.begun) {
        this.begun = true
        step.begin()
      }
      dt = step.run(dt)
      if (dt < 0) return -1
      this.at++
      this.begun = false
    }
    return 0
  }
}

const running = new Set<Tween<object>>()

export function tween<T extends object>(target: T): Tween<T> {
  return new Tween(target)
}

/** Ends every chain of a target where it stands, also one that still waits. */
export function stopTweens(target: object): void {
  for (const t of running) if (t.target === target) t.stop()
}

/** Does at once what is left of a target's chains that change one of these properties. */
export function finishTweens(target: object, ...keys: string[]): void {
  for (const t of [...running]) if (t.target === target && !t.stopped && keys.some(key => t.keys.has(key))) t.finish()
}

export function tweenCount(): number {
  return [...running].filter(t => !t.stopped).length
}

const alive = (t: Tween<object>) => !t.stopped && (t.target as { isValid?: boolean }).isValid !== false

export function runTweens(dt: number): void {
  // Chains that start meanwhile wait for the next frame.
  for (const t of [...running]) {
    let over = true
    try {
      over = t.advance(dt) >= 0
    } catch (error) {
      raise(error, 'tween')
    }
    if (over || !alive(t)) running.delete(t)
  }
}
