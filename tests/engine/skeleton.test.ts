/*
 * Checks posing and playback of a skeleton made of a few parts, with time moved by hand. `asset`
 * is shared by the tests, while the node and the list of reported ends are new for each one. Its
 * animation `default` moves the part `back` from 0 to 100 in one second, so that part's x shows
 * the progress in percent. `default1` moves nothing and serves to count passes of half a second.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { clock, director, Node, SKELETON_COMPLETE, Skeleton, SkeletonAsset, SpriteFrame } from '#engine'

let now = 1000
const frame = (ms: number) => {
  now += ms
  director.tick()
}
const asset = new SkeletonAsset('s', 's')
asset.pictures.set('p', Object.assign(new SpriteFrame('p', 'p'), { width: 10, height: 20 }))
asset.data = {
  width: 10,
  height: 10,
  parts: [
    { name: 'body', x: 0, y: 100, pivotX: 0.5, pivotY: 0.5, angle: 90, scale: 2 },
    { name: 'arm', parent: 'body', picture: 'p', x: 10, y: 0, pivotX: 0.5, pivotY: 0, opacity: 0.5, z: 5 },
    { name: 'back', picture: 'p', x: 0, y: 0, pivotX: 0.5, pivotY: 0.5, z: 1 },
  ],
  animations: {
    default: {
      seconds: 1,
      tracks: {
        back: {
          x: [
            [0, 0],
            [1, 100],
          ],
        },
      },
    },
    default1: { seconds: 0.5, tracks: {} },
  },
}

let skeleton: Skeleton
let ends: string[]
beforeEach(() => {
  clock.now = () => now
  director.runScene(new Node('Scene'))
  skeleton = director.scene.addChild(new Node()).addComponent(Skeleton, { asset })
  ends = []
  // Registered before any listener a test adds, so a name is noted even if a later listener
  // destroys the node.
  skeleton.node.on(SKELETON_COMPLETE, (name: string) => ends.push(name))
  frame(0)
})

test('parts hang on each other and are drawn in their order', () => {
  const [back, arm] = skeleton.pose()
  expect(back!.x).toBe(0)
  // 10 along the turned, doubled body lies 20 up; the picture's centre is 10 above its pivot, which is 20 to the left.
  expect([arm!.x, arm!.y].map(Math.round)).toEqual([-20, 120])
  expect(arm!.opacity).toBe(0.5)
})

test('plays once, then loops the next, and reports each pass', () => {
  skeleton.setAnimation('default', false, 0.25)
  skeleton.addAnimation('default1', true)
  skeleton.timeScale = 2
  frame(125)
  // It starts 0.25 s in, and 125 ms at double speed add another 0.25 s: half of the way.
  expect(skeleton.pose()[0]!.x).toBeCloseTo(50)
  frame(250)
  frame(250)
  frame(250)
  // Each 250 ms counts as 0.5 s. The first finishes `default`, and the next two are a full pass of
  // the looping `default1` each.
  expect(ends).toEqual(['default', 'default1', 'default1'])
  skeleton.paused = true
  frame(5000)
  expect(ends.length).toBe(3)
})

test('a missing skeleton or animation ends on the next frame, once, with one line', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  // The first round lacks the animation, the second the whole asset. Either way the two calls must
  // lead to one end, and not before a frame, so a caller can still add its listener after
  // `setAnimation`.
  for (const data of [asset, null]) {
    skeleton.asset = data
    skeleton.setAnimation('none', true)
    skeleton.setAnimation('none', true)
    expect(ends).toEqual([])
    frame(16)
    frame(16)
    // `splice` also empties the list, so the second round starts from nothing.
    expect(ends.splice(0)).toEqual(['none'])
  }
  // One warning for both rounds together: the same missing name is not reported again.
  expect(warn).toHaveBeenCalledTimes(1)
  warn.mockRestore()
})

test('the end may destroy the node or start something else', () => {
  skeleton.node.once(SKELETON_COMPLETE, () => skeleton.setAnimation('default', false))
  skeleton.setAnimation('default1', false)
  frame(600)
  // The listener started it from within the end of `default1`, and finishing that end must not
  // overwrite the new animation.
  expect(skeleton.animation).toBe('default')
  skeleton.node.on(SKELETON_COMPLETE, () => skeleton.node.destroy())
  frame(1100)
  // The node was destroyed in the frame before; another frame must neither fail nor report a
  // further end.
  frame(1100)
  expect(ends).toEqual(['default1', 'default'])
})
