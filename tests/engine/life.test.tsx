/*
 * Checks the engine's scene tree from outside: the life cycle of components, building and copying
 * of node trees, tweens, layout, touch and coordinates. Time is simulated, because `clock.now`
 * reads a counter that `frame` moves on before it calls `director.tick`, so each test decides how
 * much time a frame covers. Life cycle hooks write to a shared `log`, and the order of its entries
 * is what the first tests compare. A fresh scene and an emptied log precede each test, while the
 * counter keeps running.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import {
  Box,
  Component,
  clock,
  cloneNode,
  director,
  input,
  Label,
  Layout,
  Node,
  prefab,
  stopTweens,
  Toggle,
  tween,
  use,
  Widget,
} from '#engine'

const log: string[] = []
class Talker extends Component {
  other: Node | null = null
  title!: Label
  boxes!: Node[]
  onLoad() {
    log.push(`load ${this.node.name}`)
  }
  onEnable() {
    log.push(`enable ${this.node.name}`)
  }
  start() {
    log.push(`start ${this.node.name}`)
  }
  onDisable() {
    log.push(`disable ${this.node.name}`)
  }
  onDestroy() {
    log.push(`destroy ${this.node.name}`)
  }
}

/**
 * It is not set back between tests, so engine state that outlives a scene never sees time run
 * backwards.
 */
let now = 1000
const frame = (ms = 16) => {
  now += ms
  director.tick()
}
beforeEach(() => {
  clock.now = () => now
  director.runScene(new Node('Scene'))
  // Cleared after the scene change, so that whatever components of the previous test write while
  // their scene is replaced does not count for the next one.
  log.length = 0
  frame()
})

describe('life of a component', () => {
  test('loads and enables within the attaching call, starts before its first frame, parents first', () => {
    const parent = new Node('p')
    parent.addComponent(Talker)
    parent.addChild(new Node('c')).addComponent(Talker)
    // The parent is not in the running scene yet, so adding components and children to it must not
    // call any hook.
    expect(log).toEqual([])
    director.scene.addChild(parent)
    // The whole subtree is loaded before any of it is enabled: both loads come first, then both
    // enables, and all of it before `addChild` returns.
    expect(log).toEqual(['load p', 'load c', 'enable p', 'enable c'])
    frame()
    expect(log.slice(4)).toEqual(['start p', 'start c'])
  })

  test('detaching keeps a node for later, moving does not disturb it, destroying ends the subtree once', () => {
    const a = director.scene.addChild(new Node('a'))
    const b = director.scene.addChild(new Node('b'))
    const n = a.addChild(new Node('n'))
    n.addComponent(Talker)
    frame()
    // Adding a node that already has a parent moves it. The log still holds just the three first
    // entries, so a move within the scene causes neither a disable nor a second load.
    b.addChild(n)
    expect(log).toEqual(['load n', 'enable n', 'start n'])
    n.detach()
    b.addChild(n)
    frame()
    // Coming back after `detach` enables again but neither loads nor starts again; those two
    // happen once in a component's life.
    expect(log.slice(3)).toEqual(['disable n', 'enable n'])
    b.destroy()
    b.destroy()
    n.destroy()
    // The first `destroy` of the parent already ended `n`, so the second one and the direct call
    // on `n` must add nothing.
    expect(log.slice(5)).toEqual(['disable n', 'destroy n'])
    expect(n.isValid).toBe(false)
  })
})

/**
 * The nodes behind `view.title` and `view.boxes` are bound while the tree is described, so `other`
 * can name a box by its place in the view. The inner `Talker` must then point into its own copy of
 * the tree.
 */
const Sample = prefab(Talker, view => (
  <Box name="root" width={300} height={100}>
    <Box name="row">
      <Box name="text" add={[use(Label, { string: '你好', fontSize: 20 }, view.title)]} />
      {[0, 1].map(i => (
        <Box name={`box${i}`} node={view.boxes[i]!} x={i * 10} />
      ))}
    </Box>
    <Box add={[use(Talker, { other: view.boxes[1]! })]} name="inner" />
  </Box>
))

test('a layout fills the typed fields of its view, and each copy refers to itself', () => {
  const first = Sample.create()
  const copy = cloneNode(first)
  for (const node of [first, copy]) {
    const view = node.getComponent(Talker)!
    // Two full-width characters at font size 20 make 2 x 20 = 40, measured without waiting for a
    // frame.
    expect(view.title.node.width).toBe(40)
    expect(view.title.node.parent!.parent).toBe(node)
    expect(view.boxes.map(b => b.name)).toEqual(['box0', 'box1'])
    expect(view.boxes[1]!.parent!.parent).toBe(node)
    // In the copy this has to be the copy's own second box; a reference carried over unchanged
    // would still lead into `first`.
    expect(node.find('inner')!.getComponent(Talker)!.other).toBe(view.boxes[1])
  }
  expect(Sample.size()).toEqual({ width: 300, height: 100 })
})

test('a tween runs its chain over frames, applies leading steps at once and ends with its target', () => {
  const n = director.scene.addChild(new Node())
  const seen: string[] = []
  tween(n)
    .set({ y: -40 })
    .to(0.1, { y: 5, opacity: 0 })
    .call(() => seen.push('mid'))
    .to(0.05, { y: 0 })
    .start()
  // The leading `set` takes effect in `start` itself, before any frame.
  expect(n.y).toBe(-40)
  frame(50)
  // Half of the 0.1 s step is over: -40 + 45 x 0.5 = -17.5.
  expect(n.y).toBeCloseTo(-17.5)
  frame(75)
  // 125 ms have passed in all. The first step used 100, so the 25 left over run on into the 50 ms
  // step from 5 to 0 within the same frame, which gives 2.5.
  expect(n.y).toBeCloseTo(2.5)
  expect([n.opacity, seen.length]).toEqual([0, 1])
  stopTweens(n)
  frame(100)
  expect(n.y).toBeCloseTo(2.5)
})

test('a tween can end those of another node, in the middle of a frame too', () => {
  const [a, b] = [new Node(), new Node()]
  tween(a)
    .delay(0.1)
    .call(() => stopTweens(b))
    .start()
  tween(b).to(1, { x: 100 }).start()
  frame(100)
  // Whether `b` still moved in the frame that stopped it is left open; the rule is just that it
  // stays where it was then.
  const { x } = b
  frame(100)
  expect(b.x).toBe(x)
})

test('a branch that repeats does so in each round of its chain', () => {
  const n = new Node()
  let calls = 0
  const branch = tween(n)
    .delay(0.1)
    .call(() => calls++)
    .repeat(3)
  // One round of the branch takes 3 x 0.1 s and the chain has two rounds, so 6 calls need 0.6 s.
  // The ten frames below cover a full second, which would also show a call too many.
  tween(n).parallel(branch).repeat(2).start()
  for (let i = 0; i < 10; i++) frame(100)
  expect(calls).toBe(6)
})

test('what moved goes on where it was after minutes without a frame', () => {
  const n = new Node()
  let turns = 0
  tween(n)
    .to(0.5, { y: 10 })
    .call(() => turns++)
    .repeat()
    .start()
  tween(n).to(5, { x: 100 }).start()
  frame(600_000)
  // Ten minutes in one frame advance the tweens by a single second: two rounds of 0.5 s, and a
  // fifth of the way to 100.
  expect([turns, n.x]).toEqual([2, 20])
})

test('a component that was taken off its node hears no more touches there', () => {
  const n = director.scene.addChild(new Node())
  n.setSize(100, 100)
  const toggle = n.addComponent(Toggle)
  n.removeComponent(toggle)
  // This listener shows that the node itself is still touched, so the unchecked toggle is not
  // merely the result of a touch that missed.
  n.on('touchend', () => log.push('touched'))
  input.down(0, { x: 0, y: 0 })
  input.up(0, { x: 0, y: 0 })
  expect([toggle.isChecked, log]).toEqual([false, ['touched']])
})

test('a copy keeps components off that were switched off', () => {
  const n = new Node()
  n.addComponent(Widget, { left: 0 }).enabled = false
  expect(cloneNode(n).getComponent(Widget)!.enabled).toBe(false)
})

test('a copy of a filled cell leaves out what code drew into it from data', () => {
  class Icon extends Node {
    constructor(readonly item: { path: string }) {
      // Reads `item.path` at once, so an `Icon` cannot be built without its data. The copy
      // therefore holds the plain `title` child alone.
      super(item.path.slice(1))
      this.addChild(new Node('picture')).addComponent(Talker)
    }
  }
  const cell = new Node('cell')
  cell.addChild(new Node('title'))
  cell.addChild(new Icon({ path: '/salt' }))
  expect(cloneNode(cell).children.map(c => c.name)).toEqual(['title'])
})

test('a container places its children again when an anchor changes', () => {
  const row = director.scene.addChild(new Node())
  row.setSize(300, 100)
  const child = row.addChild(new Node())
  child.setSize(100, 100)
  row.addComponent(Layout, { type: 'row' })
  row.anchorX = 0
  frame()
  // With its anchor at 0 the row spans 0 to 300, and the first child, 100 wide and anchored in its
  // middle, sits at 50. Once the child is anchored at its left edge as well, the same place is
  // written as 0.
  expect(child.x).toBe(50)
  child.anchorX = 0
  frame()
  expect(child.x).toBe(0)
})

test('coordinates: a point goes to the world and back through turned, scaled and skewed parents', () => {
  const a = director.scene.addChild(new Node())
  const b = a.addChild(new Node())
  Object.assign(a, { x: 100, y: 50, angle: 90, scale: 2 })
  Object.assign(b, { x: 10, y: 0, skewX: 8, scaleX: -1, width: 40, height: 20, anchorX: 0 })
  // The offset of 10 is doubled to 20 by the parent and turned by 90 degrees to point up, so 50
  // becomes 70 while x stays 100.
  expect(b.worldPosition.x).toBeCloseTo(100)
  expect(b.worldPosition.y).toBeCloseTo(70)
  const back = b.toLocal(b.toWorld({ x: 3, y: 7 }))
  expect(back.x).toBeCloseTo(3)
  expect(back.y).toBeCloseTo(7)
  // In its own coordinates `b` covers x from 0 to 40 and y from -10 to 10. The mirrored, skewed
  // axes must not change which local points count as inside.
  expect(b.hits(b.toWorld({ x: 39, y: -9 }))).toBe(true)
  expect(b.hits(b.toWorld({ x: -1, y: 0 }))).toBe(false)
})
