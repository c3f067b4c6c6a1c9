/*
 * Tries out the small components that write, colour, move and size nodes, on a real scene but
 * without a server. The game starts once, and each test builds its nodes below a new place that is
 * destroyed afterwards. Time moves only through frame() and pass(), so a check right after a
 * change shows what happens at once, and one after a frame shows what waits for an update.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { Component, director, Label, Node, RICH_TEXT_LINK, RichText, Widget } from '#engine'
import { MsgCliZhuXian } from '#game/base/msg/def/story'
import { AutoHeight } from '#game/base/ui/comp/AutoHeight'
import { ColorGradient } from '#game/base/ui/comp/ColorGradient'
import { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { GradientMode, LabelEffect } from '#game/base/ui/comp/LabelEffect'
import { LablePop } from '#game/base/ui/comp/LablePop'
import { LangLabel } from '#game/base/ui/comp/LangLabel'
import { NodeMovement } from '#game/base/ui/comp/NodeMovement'
import { NodeOpacity } from '#game/base/ui/comp/NodeOpacity'
import { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { RichTextClick } from '#game/base/ui/comp/RichTextClick'
import { StringOrColor, SweepLight } from '#game/base/ui/comp/SweepLight'
import { WidgetReverse } from '#game/base/ui/comp/WidgetReverse'
import { Handler } from '#game/base/util/Handler'
import { frame, Game, pass, startGame } from './game'

let place: Node
/**
 * The default parent is evaluated at each call, so it is the place of the running test.
 */
const add = (width = 100, height = 100, parent = place) => {
  const node = new Node()
  node.setSize(width, height)
  return parent.addChild(node)
}

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  await startGame()
})
beforeEach(() => {
  place = director.scene.addChild(new Node('place'))
})
afterEach(() => place.destroy())

test('a text of the language table fills its label; without an id the layout’s own text stays', () => {
  // Every lookup returns this row, so the id shows only in the recorded calls; {s0} takes the
  // first parameter.
  const rows = vi.spyOn(Game.tpl, 'getInfo').mockReturnValue({ text: '第{s0}天' } as never)
  const label = add().addComponent(Label, { string: '原文' })
  const lang = label.node.addComponent(LangLabel)
  frame()
  expect(label.string).toBe('原文')
  lang.setContent({ id: 7, params: [1] })
  // Without an id the earlier one stays: the second lookup still asks for 7, now with 2 as
  // parameter.
  lang.setContent({ params: [2] })
  expect([label.string, rows.mock.calls[1]![1]]).toEqual(['第2天', 7])
  // This node has no Label, and refresh() must bear that without throwing.
  add().addComponent(LangLabel, { id: 7 }).refresh()
  rows.mockRestore()
})

test('a link reaches its handler with what the view attached, and nothing else, whatever a text names', () => {
  const text = add().addComponent(RichText)
  const click = text.node.addComponent(RichTextClick<string>)
  click.datas = ['a', 'b']
  const heard: unknown[] = []
  text.node.on('richTextClick', event => heard.push(event))
  // Watches the prototype, because a link named after an existing method must not call it.
  const destroy = vi.spyOn(Component.prototype, 'destroy')
  for (const [name, param] of [
    ['handler', '1'],
    ['handler', '2'],
    ['handler', ''],
    ['destroy', ''],
    ['constructor', '0'],
  ])
    text.node.emit(RICH_TEXT_LINK, name, param, null)
  // Only the three links named handler arrive. '1' finds 'b', '2' lies past the end of datas, and
  // an empty parameter becomes NaN, not 0.
  expect(heard).toEqual([
    { index: 1, data: 'b' },
    { index: 2, data: undefined },
    { index: Number.NaN, data: undefined },
  ])
  expect(destroy).not.toHaveBeenCalled()
  destroy.mockRestore()
})

describe('countdown', () => {
  const count = () => {
    const label = add().addComponent(Label)
    const cd = label.node.addComponent(LabelCountDown)
    let ends = 0
    cd.endCallback = new Handler(() => ends++)
    frame()
    // Hands out ends as a function, since a plain number would stay at the 0 of this moment.
    return { label, cd, ends: () => ends }
  }

  test('shows started seconds, ends once for each count, and keeps its handler', () => {
    const { label, cd, ends } = count()
    cd.updateLeftTime('[ss]', 10000)
    pass(800, 100)
    // 9,200 ms are left, and a started second counts in full, so 10 is shown.
    expect(label.string).toBe('10')
    pass(9100, 100)
    // After 9,900 ms a tenth of a second remains: still 01, and no end yet.
    expect([label.string, ends()]).toEqual(['01', 0])
    pass(500, 100)
    expect([label.string, ends()]).toEqual(['00', 1])
    // A count of 0 ends with the next frame, and a text without a placeholder is shown as it is.
    // The handler was kept, so it is called a second time.
    cd.updateLeftTime('永久开启', 0)
    frame()
    expect([label.string, ends()]).toEqual(['永久开启', 2])
  })

  test('its end can start the next count; stopped, it keeps its text', () => {
    const { label, cd, ends } = count()
    // Replaces the counting handler, which is why ends() stays 0 below. The first count ends after
    // 100 ms and starts one of five seconds from within its own end.
    cd.endCallback = new Handler(() => cd.updateLeftTime('再等[s]秒', 5000))
    cd.updateLeftTime('[s]', 100)
    pass(300, 100)
    expect(label.string).toBe('再等5秒')
    cd.stop()
    // Far longer than the five seconds, so a count that was still running would have changed the
    // text.
    pass(9000, 500)
    expect([label.string, ends()]).toEqual(['再等5秒', 0])
  })
})

describe('typing', () => {
  const type = (text: string) => {
    const label = add().addComponent(LablePop)
    const log: string[] = []
    const receiver = {}
    // The message is heard for any label, so the target tells whether this one has ended.
    const heard = ({ body }: { body: { target: LablePop } }) => void (body.target === label && log.push('message'))
    Game.msg.regMsg(MsgCliZhuXian.LabelPlayEnd, receiver, heard)
    label.startPlay(text, new Handler(() => log.push('handler')))
    const tick = () => {
      pass(50, 50)
      return label.string
    }
    return { label, log, tick }
  }

  test('brings marks with the character before them, and no halves of characters', () => {
    const { label, log, tick } = type('你好，世界。😀！')
    expect(label.string).toBe('')
    const seen = [tick(), tick(), tick(), tick()]
    // One tick brings one character, and punctuation comes along with it: the second tick adds 好
    // and the comma, the fourth 界 and the full stop.
    expect([seen, label.playing, log]).toEqual([['你', '你好，', '你好，世', '你好，世界。'], true, []])
    // The emoji takes two code units but appears whole, together with its mark. The handler runs
    // before the message is sent.
    expect([tick(), label.playing, log]).toEqual(['你好，世界。😀！', false, ['handler', 'message']])
    tick()
    expect(log).toHaveLength(2)
  })

  test('can be shown at once, and again without its handler', () => {
    const { label, log, tick } = type('今天吃什么')
    tick()
    label.showAll()
    tick()
    // The first showAll() used up the handler, so the second one adds only a message.
    label.showAll()
    expect([label.string, log]).toEqual(['今天吃什么', ['handler', 'message', 'message']])
  })

  test('an empty text ends with the first tick', () => {
    const { log, tick } = type('')
    // The elements are evaluated in order: nothing is logged before the tick, handler and message
    // after it.
    expect([log.length, tick(), log.length]).toEqual([0, '', 2])
  })
})

// Progress is held between 0 and 1: 0.25 of 400 is 100, 1.5 stops at 400, and both -1 and NaN give
// 0.
test.each([
  [0.25, 100],
  [1.5, 400],
  [-1, 0],
  [Number.NaN, 0],
])('a bar at %f of 400 is %i wide', (progress, width) => {
  const bar = add().addComponent(ProgressBar, { mask: add(7), target: add(400) })
  bar.progress = progress
  expect(bar.mask.width).toBe(width)
})

test('a sweep of light follows each change of what is watched, but not the first value', () => {
  vi.spyOn(Game.res1, 'load').mockImplementation(() => {})
  const node = add()
  const label = node.addComponent(Label, { fontSize: 47 })
  const target = add(276)
  const light = node.addComponent(SweepLight, { target })
  // The first '1' is only remembered, the second is no change, and '2' sends the one sweep. The
  // colours that follow are not watched yet.
  for (const text of ['1', '1', '2']) light.string = text
  light.color = '#ff0000'
  light.color = '#00ff00'
  expect(target.children).toHaveLength(1)
  expect([target.children[0]!.scaleX, target.children[0]!.scaleY]).toEqual([0.7, 1])
  label.string = '3'
  // The label was changed directly, past the setter of light, so refreshStr() has to pick up the
  // new text.
  light.refreshStr()
  expect(target.children).toHaveLength(2)
  light.stringOrColor = StringOrColor.Color
  // Once colour is watched, the text no longer counts. '#0000ff' is the first value, its capitals
  // are no change, and only '#ffffff' adds the third sweep.
  light.string = '4'
  light.color = '#0000ff'
  light.color = '#0000FF'
  light.color = '#ffffff'
  expect(target.children).toHaveLength(3)
  place.active = false
  // After being hidden and shown again, the next colour counts as a first value and sends no
  // sweep.
  place.active = true
  light.color = '#123456'
  expect(target.children).toHaveLength(3)
})

test('a gradient takes the node’s colour where it has none of its own', () => {
  const label = add().addComponent(Label)
  label.node.color = '#111111'
  const gradient = label.node.addComponent(ColorGradient)
  expect(label.gradient).toBeNull()
  gradient.colors = ['#aa0000', '#bb0000']
  // Two of four colours are given, so the node's own colour fills the other two.
  expect(label.gradient).toEqual(['#aa0000', '#bb0000', '#111111', '#111111'])
  label.node.color = '#222222'
  // The gradient follows a new node colour only when frames run.
  pass(32)
  expect(label.gradient![3]).toBe('#222222')
  gradient.enabled = false
  expect(label.gradient).toBeNull()
})

test('nodes float and blink by frames', () => {
  const floating = add()
  floating.y = 50
  floating.addComponent(NodeMovement, { speed: 32 })
  const blinking = add()
  const blink = blinking.addComponent(NodeOpacity)
  const at = (frames: number) => {
    for (let i = 0; i < frames; i++) frame()
    return blinking.opacity
  }
  expect(at(1)).toBe(255)
  expect(floating.y).toBeCloseTo(60)
  // 44 frames up to 300, then down by 5.
  expect([at(44), at(29), at(1)]).toEqual([255, 155, 150])
  blink.stopMove()
  expect(at(10)).toBe(150)
  blink.startMove()
  // It goes on downwards from 150 and reaches 0 after 30 frames. It stays at 0 for some frames
  // before it rises by 5 a frame.
  expect([at(35), at(2), at(1)]).toEqual([0, 5, 10])
})

// The three pairs lie on one line, 0.5625 times the height plus 365: for 1920 that is 1080 + 365 =
// 1445.
test.each([
  [1920, 1445],
  [2400, 1715],
  [1600, 1265],
])('below a parent of %i a node is %i high', (height, expected) => {
  const parent = add(1080, 1000)
  const node = add(10, 10, parent)
  node.addComponent(AutoHeight)
  frame()
  // No frame follows, so the node has to react to the new size of its parent at once.
  parent.height = height
  expect(node.height).toBeCloseTo(expected)
})

test('a node wraps its child with margins, once that one changes its size', () => {
  const wrap = (settings: Partial<WidgetReverse>) => {
    const node = add(300, 200)
    const target = add(10, 10, node)
    // The child has a Widget of its own that aligns it to the left; the positions expected below
    // follow the margins of WidgetReverse instead.
    target.addComponent(Widget, { left: 0 })
    node.addComponent(WidgetReverse, { target, ...settings })
    const before = [node.width, target.x]
    target.setSize(100, 50)
    frame()
    return { before, now: [node.width, node.height, target.x, target.y], node, target }
  }
  const all = { isAlignTop: true, isAlignBottom: true, isAlignLeft: true, isAlignRight: true }
  const wrapped = wrap({ ...all, top: 10, bottom: 30, left: 20, right: 40 })
  // Width is 20 + 100 + 40 = 160 and height 10 + 50 + 30 = 90. Measured from the middle, the child
  // lies at -80 + 20 + 50 = -10 and at 45 - 10 - 25 = 10.
  expect([wrapped.before, wrapped.now]).toEqual([
    [300, 0],
    [160, 90, -10, 10],
  ])
  // With one side aligned the node keeps its size, and only the child moves: 150 - 15 - 50 = 85.
  expect(wrap({ isAlignRight: true, right: 15 }).now).toEqual([300, 200, 85, 0])
  // A child that has moved to another parent must no longer resize the node it left.
  place.addChild(wrapped.target)
  wrapped.target.setSize(500, 500)
  expect(wrapped.node.width).toBe(160)
})

test('the label shader gets its settings as shares of the label', () => {
  const label = add().addComponent(Label, { overflow: 'clamp', string: '字' })
  label.node.setSize(200, 50)
  label.node.color = '#ff0000'
  const effect = label.node.addComponent(LabelEffect, { shadowUse: true, shadowOffset: [4, 5], flRot: 45, flSpeed: 2 })
  frame()
  frame(500)
  // Offsets are divided by the size of the label and turned round: 4 of 200 becomes -0.02, 5 of 50
  // becomes -0.1. Without a gradient its mode is -1, and the first colour is that of the node.
  expect(label.effect).toMatchObject({
    i_resolution: [200, 50],
    i_shadow: 1,
    i_shadowOffset: [-0.02, -0.1],
    i_gradient: -1,
    i_color1: [1, 0, 0, 1],
    i_glow: 0,
  })
  // The angle is bent to the shape of the label: the arctangent of 50 / 200 times tan 45° is about
  // 14.036°.
  expect(label.effect!.i_flRot).toBeCloseTo(14.036, 3)
  expect(label.effect!.i_flTime).toBeCloseTo(0.3096, 4)
  effect.gradient = GradientMode.TriColor
  frame()
  expect(label.effect).toMatchObject({ i_gradient: 2, i_color3: [0, 0, 1, 1] })
  effect.destroy()
  expect(label.effect).toBeNull()
})
