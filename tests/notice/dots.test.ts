/*
 * Checks how dots, kept by id in DotTool with a set of reasons each, switch the nodes that show
 * them on and off. The ids are shared by the tests, which run in order: the later ones count on A
 * and B having been left without a reason.
 */
import { expect, test } from 'vitest'
import { Node } from '#engine'
import { DotTool } from '#game/base/util/tool/DotTool'
import { DotComp } from '#game/play/dot/DotComp'
import { DotCompFollow } from '#game/play/dot/DotCompFollow'

const [A, B, C] = [9001, 9002, 9003]

test('a dot shows until its last reason is gone, also on nodes that come later', () => {
  const early = new Node()
  early.addComponent(DotComp, { dotType: A })
  expect(early.active).toBe(false)
  DotTool.setDot(A, 'mail', true)
  // The same reason given twice counts once, so the single false for mail below removes it.
  DotTool.setDot(A, 'mail', true)
  DotTool.setDot(A, 'gift', true)
  const late = new Node()
  late.addComponent(DotComp, { dotType: A })
  DotTool.setDot(A, 'mail', false)
  expect([early.active, late.active]).toEqual([true, true])
  DotTool.setDot(A, 'gift', false)
  expect([early.active, late.active]).toEqual([false, false])
})

test('a dot node can change its dot or have none, and is let go when it ends', () => {
  const node = new Node()
  const dot = node.addComponent(DotComp)
  // Without a dot type the node is left showing.
  expect(node.active).toBe(true)
  DotTool.setDot(B, 'x', true)
  dot.updateType(A)
  expect(node.active).toBe(false)
  dot.updateType(B)
  expect(node.active).toBe(true)
  node.destroy()
  // The node stays as it was, because the destroyed component no longer listens.
  DotTool.setDot(B, 'x', false)
  expect(node.active).toBe(true)
})

test('a follower shows for any of its dots, and nothing of it stays when it is destroyed', () => {
  const node = new Node()
  const follower = node.addComponent(DotCompFollow, { dotType: [A, B] })
  // B turns the node on; without B only A is left, which is off; C is added while still off.
  const steps = [() => DotTool.setDot(B, 'x', true), () => follower.removeDotType([B]), () => follower.addDotType([C])]
  const seen = steps.map(step => {
    step()
    return node.active
  })
  DotTool.setDot(C, 'x', true)
  expect([...seen, node.active]).toEqual([true, false, false, true])
  follower.removeDotType([A, C])
  expect(node.active).toBe(false)
  follower.addDotType([C])
  expect(node.active).toBe(true)

  node.destroy()
  DotTool.setDot(C, 'x', false)
  // A follower still listening would switch the node on here.
  DotTool.setDot(C, 'x', true)
  expect(node.active).toBe(false)
})
