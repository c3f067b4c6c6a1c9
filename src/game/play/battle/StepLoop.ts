/**
 * Runs a chain of steps that each ask for the next one, however many of them do so at once: a step that is asked for
 * within another follows it, on the same call and without growing the stack.
 */
export class StepLoop {
  private waiting: (() => void)[] = []
  private running = false

  /** Answers whether all steps are done; no: the call that runs them still goes on. */
  run(step: () => void): boolean {
    this.waiting.push(step)
    if (this.running) return false
    this.running = true
    try {
      for (let next = this.waiting.shift(); next; next = this.waiting.shift()) next()
    } finally {
      this.running = false
      this.waiting = []
    }
    return true
  }

  /** Forgets what waits; the step that runs now ends as it is. */
  clear(): void {
    this.waiting = []
  }
}
