/*
 * Moves and fades in a set of buttons by counting steps from 0 to STEPS. Starting puts them at
 * step 0 and waits; a loop then advances the count, and each position is computed from the resting
 * places, not from the previous position. Finishing and interrupting both go through stop, which
 * clears the timers and shows the last step.
 */
import type { Node, Point } from '#engine'
import { TimerTool } from '#game/base/util/TimerTool'

const WAIT_MS = 250
const STEP_MS = 20
const STEPS = 10
const STEP_ANGLE = Math.PI / 2 / STEPS

/** Lets buttons swing a quarter turn around a point into their places, while they appear. */
export class SwingIn {
  private step = 0

  constructor(
    private readonly nodes: readonly Node[],
    private readonly places: readonly Point[],
    private readonly center: Point,
  ) {}

  start(): void {
    this.step = 0
    // Drawn before the wait, so the buttons are already transparent and turned away during it.
    this.show()
    TimerTool.clear(this, this.advance)
    TimerTool.once(WAIT_MS, this, this.begin)
  }

  /** Ends at once, with every button in its place. */
  stop(): void {
    TimerTool.clear(this, this.begin)
    TimerTool.clear(this, this.advance)
    this.step = STEPS
    this.show()
  }

  private begin(): void {
    TimerTool.loop(STEP_MS, this, this.advance)
  }

  private advance(): void {
    this.step++
    if (this.step >= STEPS) this.stop()
    else this.show()
  }

  private show(): void {
    const { center, step } = this
    this.nodes.forEach((node, index) => {
      const { x, y } = this.places[index]!
      // Uses the place itself, free of the rounding that sine and cosine bring.
      if (step === STEPS) node.setPosition(x, y)
      else {
        // With the centre at (121, 0), a button resting at (221, 0) has radius 100. It starts at
        // 90 degrees, (121, 100), and is at 45 degrees, about (192, 71), after step 5.
        const radius = Math.hypot(x - center.x, y - center.y)
        const angle = Math.atan2(y - center.y, x - center.x) + (STEPS - step) * STEP_ANGLE
        node.setPosition(center.x + radius * Math.cos(angle), center.y + radius * Math.sin(angle))
      }
      node.opacity = (255 * step) / STEPS
    })
  }
}
