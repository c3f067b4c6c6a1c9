/*
 * Checks the small helpers for nodes, numbers, addresses, movement and asset references. The clock
 * is set once for all tests and never goes back. pass() moves it in small steps and after each
 * step ticks the director, then TimerTool, so that tweens and timers both see time go by. The
 * scene made here is shared by the tests that move nodes.
 */
import { describe, expect, test, vi } from 'vitest'
import { Asset, clock, director, Label, Node } from '#engine'
import { AssetPool } from '#game/base/util/AssetPool'
import { TimerTool } from '#game/base/util/TimerTool'
import { CommonTool } from '#game/base/util/tool/CommonTool'
import { Jumper } from '#game/base/util/tool/Jumper'
import { MathTool } from '#game/base/util/tool/MathTool'
import { NodeTool } from '#game/base/util/tool/NodeTool'
import { ProgressBarTool } from '#game/base/util/tool/ProgressBarTool'
import { TweenTool } from '#game/base/util/tool/TweenTool'
import { UrlTool } from '#game/base/util/tool/UrlTool'

let now = 1000
clock.now = () => now
director.runScene(new Node('Scene'))
const pass = (ms: number, step = 10) => {
  for (const end = now + ms; now < end; ) {
    now += step
    director.tick()
    TimerTool.update()
  }
}

test('nodes are found by name and path', () => {
  const root = new Node('root')
  expect(NodeTool.getChildByPath(root, 'a/b')).toBe(root)
  const a = root.addChild(new Node('a'))
  const b = a.addChild(new Node('b'))
  expect(NodeTool.GetChildByName('root', root)).toBe(root)
  expect(NodeTool.GetChildByName('b', root)).toBe(b)
  expect(NodeTool.getChildByUrl(root, '')).toBe(root)
  // The node is there but has no Label, which counts as not found.
  expect(NodeTool.getChildByUrl(root, 'a/b', Label)).toBeNull()
  expect(NodeTool.getChildrenByUrl(root, ['a/b', 'x/y'])).toEqual([b, null])
  expect(NodeTool.getChildByPath(root, 'a/x')).toBeNull()
  // A missing last part gives null, but a missing part on the way throws an error that names the
  // path.
  expect(() => NodeTool.getChildByPath(root, 'x/b')).toThrow('x/b')
})

// The marks are evenly spaced, so each part is the value divided by 300: 50 gives 1/6. Past the
// last mark it stays at 1.
test.each([
  [0, 0],
  [50, 1 / 6],
  [150, 1 / 2],
  [200, 2 / 3],
  [300, 1],
  [999, 1],
])('progress %d of 100, 200, 300', (value, part) => {
  const marks = [100, 200, 300].map((num, i) => ({ id: i + 1, num }))
  expect(ProgressBarTool.getProgress(value, marks)).toBeCloseTo(part)
})

test('copies are their own, all the way down', () => {
  const act = () => 1
  const from = { list: [{ n: 1 }], act, tpl: { id: 1 }, deep: { tpl: 2 }, none: null }
  const copy = CommonTool.deepCopy(from)
  expect(copy).toEqual(from)
  copy.list[0]!.n = 2
  expect(from.list[0]!.n).toBe(1)
  // The base copy leaves out tpl at the top level only; the one inside deep stays. Functions are
  // shared, not copied.
  expect(CommonTool.deepCopyBase(from)).toEqual({ list: [{ n: 1 }], act, deep: { tpl: 2 }, none: null })
})

test('addresses give and take query parameters', () => {
  const url = 'https://x.cn/p/room_7%20a/?user=ab%26c&debug=1'
  expect(UrlTool.getQueryString('user', url)).toBe('ab&c')
  expect(UrlTool.getQueryString('use', url)).toBeNull()
  // The dot in the name must match literally, so axb isn't taken, and a value that can't be
  // decoded comes back as it is.
  expect(UrlTool.getQueryString('a.b', '?axb=1&a.b=%zz')).toBe('%zz')
  expect(UrlTool.getRouteArgs('room', url)).toBe('7 a')
  expect(UrlTool.setQueryString(url, 'debug', '0')).toBe(url.replace('debug=1', 'debug=0'))
  expect(UrlTool.setQueryString('https://x.cn', 'a', '1')).toBe('https://x.cn?a=1')
  expect(UrlTool.replaceLink(url, 'y')).toBe('y?user=ab%26c&debug=1')
  // Unlike getQueryString, this leaves the values encoded.
  expect(UrlTool.getQueryObj(url)).toEqual({ user: 'ab%26c', debug: '1' })
})

test('angles and circles agree with the scene', () => {
  const node = new Node()
  node.angle = MathTool.getAngleByTwoPos(1, 1, 1, 5)
  // A point 4 along the x axis of the turned node has to land straight above it, which ties the
  // angle to the scene's own direction of rotation.
  const tip = node.toWorld({ x: MathTool.getDisByTwoPos(1, 1, 1, 5), y: 0 })
  expect([tip.x, tip.y].map(Math.round)).toEqual([0, 4])
  // The first argument is a share of a full turn, so 0.25 points straight up.
  const quarter = MathTool.getPosByAngle(0.25, 10)
  expect([quarter.x, quarter.y].map(Math.round)).toEqual([0, 10])
  // Both bounds belong to the range. With 200 draws from three values, missing one is practically
  // impossible if they are equally likely.
  const drawn = new Set(Array.from({ length: 200 }, () => MathTool.randomInt(1, 3)))
  expect([...drawn].sort()).toEqual([1, 2, 3])
})

describe('moving nodes', () => {
  test('hopping nodes share one hop of 0.9 s and stand still when stopped', () => {
    const node = director.scene.addChild(new Node())
    node.setSize(10, 100)
    Jumper.start(node)
    // A second start must not add a second hop, or the height after 200 ms would be off.
    Jumper.start(node)
    pass(200)
    expect(node.y).toBeCloseTo((1.5 * 0.2 * 100) / 1.15)
    pass(700)
    // 900 ms after the start the hop is complete, so the node is back on the ground at full scale.
    expect([node.y, node.scaleY]).toEqual([0, 1])
    pass(100)
    Jumper.stop(node)
    pass(100)
    expect([node.y, node.scaleY]).toEqual([0, 1])
  })

  test('a button comes in from its side', () => {
    const button = director.scene.addChild(new Node())
    // There is no child named appear yet; the call has to put up with that.
    TweenTool.TweenBtn(button)
    const appear = button.addChild(new Node('appear'))
    button.x = -300
    TweenTool.TweenBtn(button)
    // The button stands left of the middle, so its content starts 40 to the left and unseen,
    // overshoots to 10 and settles at 0.
    expect([appear.x, appear.opacity]).toEqual([-40, 0])
    pass(150)
    expect(appear.x).toBeCloseTo(10)
    pass(120)
    expect([appear.x, appear.opacity]).toEqual([0, 255])
  })
})

test('the pool holds one reference for all users and gives it back half a minute after the last', () => {
  class Picture extends Asset {}
  const picture = new Picture('u', 'p')
  const pool = AssetPool.getIns()
  const [one, two] = [{}, {}]
  pool.addRef(picture, one)
  // Adding the same user twice counts once, so a single delRef is enough for it.
  pool.addRef(picture, one)
  pool.addRef(picture, two)
  pool.delRef(picture, one)
  pass(60000, 1000)
  expect(picture.refCount).toBe(1)
  pool.delRef(picture, two)
  pass(20000, 1000)
  // A new user 20 s after the last one left calls off the pending return; the minute that follows
  // would otherwise use up the reference.
  pool.addRef(picture, one)
  pass(60000, 1000)
  expect(picture.refCount).toBe(1)
  pool.delRef(picture, one)
  pass(29000, 1000)
  expect(picture.isValid).toBe(true)
  // That makes 41 s since the last user left, and giving back the only reference ends the asset.
  pass(12000, 1000)
  expect(picture.isValid).toBe(false)
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {})
  pool.delRef(picture, one)
  expect(logged).toHaveBeenCalledWith('意外的删除资源缓冲')
  logged.mockRestore()
})
