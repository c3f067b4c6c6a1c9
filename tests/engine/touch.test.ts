/*
 * Checks which node receives a touch and how the event then travels through the tree. Fingers are
 * simulated with `input`, positions are in scene coordinates, and `box` makes nodes anchored in
 * their middle. Listeners write the node's name and the kind of event to `log`, whose order is
 * compared. Scene and log are new for each test.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import { BlockInput, input, keyboard, Mask, type Node, PolygonCollider, type TouchEvent, TouchType } from '#engine'
import { box, frame, newScene } from './stage'

let scene: Node
let log: string[]
const { Start, Move, End, Cancel } = TouchType

/**
 * Without types it listens to all four touch events. `slice(5)` cuts off "touch" or "mouse", both
 * five letters long, so `touchend` is logged as "end". The callback reads the variable `log` when
 * it runs, so a test may put a new array there.
 */
const listen = (node: Node, ...types: string[]) => {
  for (const type of types.length ? types : [Start, Move, End, Cancel])
    node.on(type, () => log.push(`${node.name} ${type.slice(5)}`))
}
const tap = (x: number, y: number) => {
  input.down(1, { x, y })
  input.up(1, { x, y })
}

beforeEach(() => {
  scene = newScene()
  log = []
})

describe('who is touched', () => {
  test('the frontmost listener in drawing order; what has no listener or is hidden lets touches through', () => {
    const back = box(scene, 'back', 100, 100)
    const front = box(scene, 'front', 100, 100)
    const glass = box(scene, 'glass', 100, 100)
    listen(back, End)
    listen(front, End)
    tap(100, 100)
    back.zIndex = 1
    tap(100, 100)
    back.active = false
    tap(100, 100)
    glass.addComponent(BlockInput)
    listen(box(glass, 'child', 20, 0, 10, 10), End)
    tap(100, 100)
    tap(120, 100)
    // Five taps give four entries. While `glass` has no listener, taps fall through to the boxes
    // behind it; with `BlockInput` the fourth tap is swallowed. The fifth lands on the small
    // child, which covers x from 115 to 125.
    expect(log).toEqual(['front end', 'back end', 'front end', 'child end'])
  })

  test('a mask hides what lies outside of it from touches, an inverted one what lies inside', () => {
    const mask = box(scene, 'mask', 200, 200).addComponent(Mask, { type: 'ellipse' })
    listen(box(mask.node, 'wide', 0, 0, 400, 400), End)
    const hits = (x: number, y: number) => {
      log = []
      tap(x, y)
      return log.length > 0
    }
    // The ellipse has a radius of 50. The point (245, 245) lies within the mask's square but about
    // 64 from its centre, so it is outside; inverting the mask turns all three answers round.
    expect([hits(200, 200), hits(245, 245), hits(300, 200)]).toEqual([true, false, false])
    mask.inverted = true
    expect([hits(200, 200), hits(245, 245), hits(300, 200)]).toEqual([false, true, true])
  })

  test('an area outlined by points, on a scaled node', () => {
    const node = box(scene, 'land', 500, 500, 10, 10)
    node.scale = 2
    const points = [
      { x: 0, y: 0 },
      { x: 100, y: 0 },
      { x: 0, y: 100 },
    ]
    const area = node.addComponent(PolygonCollider, { points })
    // Replaces the node's rectangle, just 10 x 10, by the outline. Points arrive in local
    // coordinates: (560, 560) becomes (30, 30) inside the triangle, while (660, 660) becomes (80,
    // 80), beyond its slanted side.
    node.hitTest = p => area.contains(p)
    listen(node, End)
    tap(560, 560)
    tap(660, 660)
    expect(log).toHaveLength(1)
    expect([area.containsWorld({ x: 690, y: 502 }), area.containsWorld({ x: 490, y: 502 })]).toEqual([true, false])
  })
})

describe('how a touch travels', () => {
  test('captures downwards, then bubbles up; stopping one step leaves the later ones alone', () => {
    const layer = box(scene, 'layer', 100, 100)
    const button = box(layer, 'button')
    listen(layer)
    listen(button)
    const filter = (e: TouchEvent) => {
      log.push('filter')
      e.stopPropagation()
    }
    // The last argument asks for the downward phase, so the filter runs before the target and
    // stops the start for `button` and for the layer's own ordinary listener.
    layer.on(Start, filter, null, true)
    input.down(1, { x: 100, y: 100 })
    layer.off(Start, filter)
    input.move(1, { x: 101, y: 100 })
    // Added after the logging listener of the same node, which has already run; only the layer
    // above is kept from hearing the end.
    button.on(End, (e: TouchEvent) => e.stopPropagation())
    input.up(1, { x: 101, y: 100 })
    expect(log).toEqual(['filter', 'button move', 'layer move', 'button end'])
  })

  test('keeps its target; a release elsewhere is a cancel; each event stays as it was', () => {
    const a = box(scene, 'a', 100, 100)
    listen(a)
    listen(box(scene, 'b', 300, 100))
    const seen: TouchEvent[] = []
    for (const type of [Start, Move, Cancel]) a.on(type, (e: TouchEvent) => seen.push(e))
    input.down(1, { x: 100, y: 100 })
    input.down(2, { x: 300, y: 100 })
    input.move(1, { x: 290, y: 110 })
    input.up(1, { x: 300, y: 110 })
    input.up(2, { x: 300, y: 100 })
    // The first finger is released over `b`, yet its events still go to `a`, where the touch
    // began, and the release turns into a cancel.
    expect(log).toEqual(['a start', 'b start', 'a move', 'a cancel', 'b end'])
    // Read after everything is over, so these values must not change with later events. The move
    // covers 290 - 100 = 190 and the cancel another 10. The lifted finger is no longer counted
    // among the touches of its own cancel, which leaves one.
    expect(seen.map(e => [e.location.x, e.delta.x, e.startLocation.x, e.touches.length])).toEqual([
      [100, 0, 100, 1],
      [290, 190, 100, 2],
      [300, 10, 100, 1],
    ])
  })

  test('ends with a cancel for those around when its target goes away, also within a listener', () => {
    const panel = box(scene, 'panel', 100, 100)
    listen(panel)
    for (const leave of [(n: Node) => n.destroy(), (n: Node) => void (n.active = false)]) {
      const child = box(panel, 'child')
      child.on(Start, () => leave(child))
      log = []
      input.down(1, { x: 100, y: 100 })
      input.move(1, { x: 110, y: 100 })
      input.up(1, { x: 110, y: 100 })
      // The child leaves during its own start. That event still bubbles to the panel, which then
      // gets a cancel in place of any further move or end.
      expect(log).toEqual(['panel start', 'panel cancel'])
    }
  })

  test('a mouse drag reports its release on the node below it, or that it left', () => {
    const area = box(scene, 'area', 100, 100, 200, 100)
    listen(area, TouchType.MouseUp, TouchType.MouseLeave)
    listen(box(area, 'cell', -50, 0, 50, 50), End)
    input.down(1, { x: 50, y: 100 })
    input.up(1, { x: 190, y: 100 })
    input.down(1, { x: 50, y: 100 })
    input.move(1, { x: 250, y: 100 })
    input.move(1, { x: 260, y: 100 })
    input.up(1, { x: 260, y: 100 })
    // The area spans x from 0 to 200. The release at 190 is off the cell but over the area, so it
    // is reported as up. In the second drag the pointer leaves at 250; moving and releasing
    // further outside add nothing.
    expect(log).toEqual(['area up', 'area leave'])
  })
})

test('keys know whether shift is held', () => {
  const heard = (e: { key: string; shift: boolean }) => log.push(`${e.key} ${e.shift}`)
  keyboard.on('keyup', heard)
  for (const [down, up] of [
    ['Shift', ''],
    ['q', 'Q'],
    ['', 'Shift'],
    ['', 'w'],
  ] as const) {
    if (down) input.keyDown(down)
    if (up) input.keyUp(up)
  }
  keyboard.off('keyup', heard)
  // Letters are reported in upper case however they were typed, and letting go of shift is itself
  // already reported without shift.
  expect(log).toEqual(['Q true', 'Shift false', 'W false'])
})

test('a touch on a tree of 300 nodes takes well under a millisecond', () => {
  for (let i = 0; i < 30; i++) {
    const row = box(scene, 'row', 500, i * 60, 1000, 50)
    for (let k = 0; k < 9; k++) listen(box(row, 'cell', k * 100 - 400, 0), End)
  }
  frame()
  // Taps that are not measured, so that the code has been compiled and warmed up before timing
  // starts.
  for (let i = 0; i < 500; i++) tap(100, 5)
  const start = performance.now()
  // Hits the first cell of the first row, which lies behind all other rows in drawing order.
  for (let i = 0; i < 200; i++) tap(100, 5)
  expect((performance.now() - start) / 200).toBeLessThan(1)
})
