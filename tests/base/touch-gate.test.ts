/*
 * Checks that touchGate holds back repeated touches on a button whose action asked the server. The
 * button pay calls requested() while its touch is handled, and look never does. A refused touch
 * reaches the button as Cancel instead of End, which heard records.
 */
import { beforeEach, expect, test } from 'vitest'
import { clock, director, input, Node, TouchType } from '#engine'
import { touchGate } from '#game/base/ui/touchGate'

let now = 0
let heard: string[] = []
let pay: Node
let look: Node

function button(x: number, act: () => void): Node {
  const node = director.scene.addChild(new Node())
  node.setPosition(x, 0)
  Object.assign(node, { width: 100, height: 100 })
  node.on(TouchType.End, act)
  node.on(TouchType.Cancel, () => heard.push('cancelled'))
  return node
}

function tap({ x, y }: Node): void {
  input.down(0, { x, y })
  input.up(0, { x, y })
}

beforeEach(() => {
  clock.now = () => now
  // The gate outlives each test, so this jump puts earlier requests well out of its reach.
  now += 10000
  heard = []
  director.runScene(new Node('Scene'))
  touchGate.install()
  pay = button(0, () => {
    heard.push('paid')
    touchGate.requested()
  })
  look = button(200, () => heard.push('looked'))
})

test('a button that asked the server takes no second quick touch, others do', () => {
  for (const node of [pay, pay, look, look]) tap(node)
  expect(heard).toEqual(['paid', 'cancelled', 'looked', 'looked'])
})

// After an answer 100 ms are too soon and 300 are enough; without one the button stays shut at 900
// ms and opens by 1000.
test.each([
  ['a slip, though the answer came', 100, true, 1],
  ['a new wish after the answer', 300, true, 2],
  ['impatience on a slow line', 900, false, 1],
  ['a new try after an answer got lost', 1000, false, 2],
])('%s', (_what, wait, answered, payments) => {
  tap(pay)
  if (answered) touchGate.answered()
  now += wait
  tap(pay)
  expect(heard.filter(what => what === 'paid')).toHaveLength(payments)
})
