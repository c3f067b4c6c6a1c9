import { clock, input, type Node } from '#engine'

/** Milliseconds within which a second touch is taken for a slip of the finger. */
const SLIP = 250
/** Milliseconds after which a lost answer is waited for no longer. */
const PATIENCE = 1000

let requests = 0
let answers = 0
const asked = new WeakMap<Node, { at: number; answers: number }>()

function isWaiting(node: Node): boolean {
  const last = asked.get(node)
  if (!last) return false
  const passed = clock.now() - last.at
  return passed < SLIP || (passed < PATIENCE && last.answers === answers)
}

/**
 * Keeps every button from asking the server, and paying, once more by a second quick touch: after a touch that sent a
 * request, its node takes none until an answer came. The same holds for opening a window, which answers when it is
 * there. Buttons need to do nothing for it.
 */
export const touchGate = {
  install(): void {
    input.gate = (node, pass) => {
      if (isWaiting(node)) return false
      const before = { requests, answers }
      pass()
      if (requests > before.requests) asked.set(node, { at: clock.now(), answers: before.answers })
      return true
    }
  },
  requested(): void {
    requests++
  },
  answered(): void {
    answers++
  },
}
