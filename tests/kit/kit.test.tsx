/*
 * Checks the layouts built with the kit as they come out on a real node tree: sizes, positions,
 * and touches that arrive through simulated input. Every test starts from a new scene with a
 * canvas of 1080 by 1920. After a change, frames have to pass before anything is measured, because
 * the layout follows on the frame and not at once.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import {
  Component,
  director,
  input,
  type Label,
  Node,
  type PrefabLayout,
  prefab,
  screen,
  type Toggle,
  TouchType,
} from '#engine'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { SubAndAdd } from '#game/base/ui/comp/SubAndAdd'
import { MusicTool } from '#game/base/util/MusicTool'
import { Area, Backdrop, Button, Card, Check, Column, Popup, Row, Screen, Stepper, Text } from '#kit'
import { frame, newScene } from '../engine/stage'

let canvas: Node

beforeEach(() => {
  // Taps on buttons would otherwise play sounds.
  vi.spyOn(MusicTool, 'playSound').mockImplementation(() => undefined)
  newScene()
  canvas = new Node('Canvas')
  canvas.setSize(1080, 1920)
  canvas.setPosition(540, 960)
  director.scene.addChild(canvas)
})

/** Shows a layout as a window manager does, and lets it settle. */
function show<V extends Component>(layout: PrefabLayout<V>): V {
  const node = canvas.addChild(layout.create())
  frame()
  frame()
  return layout.viewOf(node)!
}

/**
 * Presses the middle of the node's box in world coordinates, so the touch has to find its target
 * by position. The frame in between keeps press and release apart.
 */
const tap = (node: Node) => {
  const { x, y, width, height } = node.worldBox()
  const middle = { x: x + width / 2, y: y + height / 2 }
  input.down(1, middle)
  frame()
  input.up(1, middle)
}

class AskView extends Component {
  text!: Label
  extra!: Node
  no!: Node
  yes!: Node
  yesButton!: ScaleBtn
  close!: Node
  again!: Toggle
  count!: SubAndAdd
}

/**
 * Here ref hands a component to the view and node hands over the bare node, so the names in the
 * layout must match the fields of the class.
 */
const ask = prefab(AskView, view => (
  <Popup title="批量使用" close={view.close} width={800}>
    <Text ref={view.text} width={640}>
      打开吗？
    </Text>
    <Area node={view.extra} width={100} height={200} />
    <Stepper ref={view.count} />
    <Check ref={view.again}>不再提示</Check>
    <Row gap={32}>
      <Button node={view.no} kind="quiet">
        取消
      </Button>
      <Button node={view.yes} ref={view.yesButton}>
        确定
      </Button>
    </Row>
  </Popup>
))

test('a popup is as high as its content, and its close button keeps its corner', () => {
  const view = show(ask)
  const full = view.node.height
  view.extra.active = false
  frame()
  frame()
  // The hidden area takes its height of 200 with it, and also the gap of 24 that stood beside it.
  expect(full - view.node.height).toBe(200 + 24)
  const line = view.text.node.height
  // Six repeats are far too long for a width of 640, so the text has to wrap and grow by more than
  // one line's height.
  view.text.string = '每个礼盒里都有一件惊喜，'.repeat(6)
  frame()
  frame()
  const grown = view.text.node.height - line
  expect(grown).toBeGreaterThan(line)
  // The popup follows exactly: its first height, less the 224 of the hidden area, plus what the
  // text gained.
  expect(view.node.height).toBe(full - 224 + grown)
  const [root, close, yes] = [view.node.worldBox(), view.close.worldBox(), view.yes.worldBox()]
  // Measured from the upper right corner: the close button stands out by 16 above and 12 to the
  // right, even after the height has changed twice.
  expect(close.y + close.height - (root.y + root.height)).toBeCloseTo(16)
  expect(close.x + close.width - (root.x + root.width)).toBeCloseTo(12)
  expect(yes.y - root.y).toBeCloseTo(64)
})

test('fingers reach the buttons, the tick box and the quantity through the names that the view gave', () => {
  const view = show(ask)
  const taps = vi.fn()
  view.yes.on(TouchType.End, taps)
  tap(view.yes)
  expect(taps).toHaveBeenCalledOnce()
  view.yesButton.label = '打开'
  // Exactly one component may sit on the label's node, so a new label changes the text instead of
  // adding a second one.
  expect(view.yesButton.labNode.getComponents(Component)).toMatchObject([{ string: '打开' }])
  tap(view.again.node)
  expect(view.again.isChecked).toBe(true)
  // Starts at 1 of 10: one tap on plus gives 2, and the button for the most goes straight to 10
  // with the slider full.
  view.count.DataInit({ nowNum: 1, maxNum: 10 })
  tap(view.count.addbtn)
  expect(view.count.nowNum).toBe(2)
  tap(view.count.maxbtn)
  expect([view.count.num.string, view.count.slider.progress]).toEqual(['10/10', 1])
})

class LongView extends Component {
  list!: Node
  left!: Node
  right!: Node
  badge!: Node
}

test('a screen stretches with the phone, and a card spreads its children around what stands outside the line', () => {
  const view = show(
    prefab(LongView, v => (
      <Screen title="集市" bottomBar>
        <Column node={v.list} top={100} bottom={20} left={16} right={16}>
          <Card width={800} height={160} pad={[0, 40]} align="between">
            <Area node={v.badge} width={40} height={40} top={-10} left={-10} />
            <Area node={v.left} width={100} height={100} />
            <Area node={v.right} width={200} height={50} />
          </Card>
        </Column>
      </Screen>
    )),
  )
  const before = view.list.height
  // 1080 less 16 on either side.
  expect(view.list.width).toBe(1048)
  // Inside its padding of 40 the 800 wide card runs from -360 to 360. The left area, 100 wide, has
  // its middle at -310, and the right one, 200 wide, at 260.
  expect([view.left.x, view.right.x, view.left.y, view.right.y]).toEqual([-310, 260, 0, 0])
  // The badge is placed by its edges and takes no part in the line: -400 - 10 + 20 gives -390, and
  // 80 + 10 - 20 gives 70.
  expect([view.badge.x, view.badge.y]).toEqual([-390, 70])
  canvas.setSize(1080, 2400)
  frame()
  frame()
  // The list gains all that the canvas gained, 2400 - 1920 = 480, since it is held at top and
  // bottom.
  expect(view.list.height - before).toBe(480)
})

test('what stands behind a window covers screens of any height', () => {
  const picture = director.scene.addChild(prefab(null, () => <Backdrop />).create())
  // The heights run from tall to low, so the last check sees the picture at the lowest of them,
  // where its natural size is enough.
  for (const height of [840, 800, 640]) {
    screen.fit(360, height)
    expect(picture.height * picture.scale).toBeGreaterThanOrEqual(screen.height)
  }
  expect(picture.scale).toBe(1)
  picture.destroy()
})
