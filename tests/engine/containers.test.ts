/*
 * Checks the components that arrange, scroll or take input, on a fresh scene for each test.
 * Fingers and wheel are played through the shared input, time passes only by calls of frame, and
 * positions are then compared with worked-out numbers. World coordinates grow upwards, and child
 * positions count from the parent's anchor. Events are collected in one shared log by note, so
 * their order across nodes can be compared too. EditBox.host and SafeArea.query are static, so the
 * tests that set them put them back.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import {
  alignTree,
  Component,
  cloneNode,
  EditBox,
  input,
  Label,
  Layout,
  Node,
  PageView,
  ProgressBar,
  SafeArea,
  ScrollView,
  Slider,
  Toggle,
  TouchType,
  Widget,
} from '#engine'
import { box, drag, frame, newScene } from './stage'

let scene: Node
let log: string[]
/**
 * Writes down just the type, not the node, so two nodes noted for the same type cannot be told
 * apart in the log.
 */
const note = (node: Node, ...types: string[]) => {
  for (const type of types) node.on(type, () => log.push(type))
}
/**
 * Enough frames for glides and bounces to come to rest before a test looks at the result.
 */
const settle = () => {
  for (let i = 0; i < 200; i++) frame()
}

beforeEach(() => {
  scene = newScene()
  log = []
})

/** A view of 400 x 400 in the middle of the screen. */
function scroller(
  parent: Node,
  width: number,
  height: number,
  fields: Partial<ScrollView> = {},
  anchor = [0.5, 0.5],
): ScrollView {
  // The view is always 400 x 400, so the way to scroll is the content's size less 400: a content
  // of 1000 gives a largest offset of 600.
  const view = box(parent, 'view', 0, 0, 400, 400)
  box(view, 'content', 0, 0, width, height).setAnchor(anchor[0]!, anchor[1]!)
  return view.addComponent(ScrollView, fields)
}

describe('scroll view', () => {
  let middle: Node
  beforeEach(() => {
    middle = box(scene, 'middle', 500, 500)
  })

  test.each([
    [0.5, 0.5],
    [0, 1],
    [1, 0],
  ])('starts at its beginning, follows the finger and takes the touch from its cells (anchor %d, %d)', (ax, ay) => {
    const scroll = scroller(middle, 400, 1000, {}, [ax, ay])
    frame()
    expect([scroll.offset, scroll.maxOffset]).toEqual([
      { x: 0, y: 0 },
      { x: 0, y: 600 },
    ])
    // The view covers 300 to 700 in both directions. At the beginning the content's top edge lies
    // on the view's, at 700, so its bottom is at 700 - 1000 = -300, whatever its anchor is.
    expect(scroll.content.worldBox()).toEqual({ x: 300, y: -300, width: 400, height: 1000 })
    const cell = box(scroll.content, 'cell')
    // Takes the anchor out of the sum: the cell is centred 200 below the content's top edge, which
    // is 700 - 200 = 500 in the world, right under the finger.
    cell.setPosition(400 * (0.5 - ax), 1000 * (1 - ay) - 200)
    note(cell, TouchType.End, TouchType.Cancel)
    note(scroll.node, 'scroll-ended')
    // Ten units are still a tap: the cell gets its touchend and the list stays where it is.
    drag(1, [500, 500], [500, 510])
    input.up(1, { x: 500, y: 510 })
    expect([log, scroll.offset.y]).toEqual([['touchend'], 0])
    // Now the list takes the touch over, so the cell hears touchcancel instead of a second
    // touchend. Sideways nothing moves, since the content is no wider than the view.
    drag(1, [500, 500], [560, 700])
    expect(scroll.offset.x).toBeCloseTo(0)
    expect(scroll.offset.y).toBeGreaterThan(170)
    // The finger rests before it lifts, so no speed is left and the list does not glide on.
    // Without this pause the upper bound of 200 would not hold.
    frame(200)
    input.up(1, { x: 560, y: 700 })
    settle()
    expect(scroll.offset.y).toBeGreaterThan(170)
    expect(scroll.offset.y).toBeLessThanOrEqual(200)
    expect(log).toEqual(['touchend', 'touchcancel', 'scroll-ended'])
  })

  test('a quick drag goes on, stops at the end and comes back from beyond it; a touch stops it without a click', () => {
    const scroll = scroller(middle, 400, 5000)
    const cell = box(scroll.content, 'cell', 0, 0, 400, 5000)
    note(cell, TouchType.End)
    note(scroll.node, 'bounce-bottom', 'bounce-top')
    frame()
    const fling = () => {
      // Released without a pause, so the speed of the drag carries on.
      drag(1, [500, 400], [500, 600])
      input.up(1, { x: 500, y: 600 })
    }
    fling()
    const released = scroll.offset.y
    for (let i = 0; i < 5; i++) frame()
    expect(scroll.offset.y).toBeGreaterThan(released + 100)
    // The touch stops the glide and is used up by that: the offset stays where it was caught, and
    // the cell hears no touchend.
    input.down(1, { x: 500, y: 500 })
    const caught = scroll.offset.y
    input.up(1, { x: 500, y: 500 })
    settle()
    expect([scroll.offset.y, log]).toEqual([caught, []])
    // The end is at 5000 - 400 = 4600. Starting 100 before it, the fling runs beyond, which
    // farthest shows, and comes back to exactly 4600 with one bounce event.
    scroll.scrollToOffset({ y: 4500 })
    fling()
    let farthest = 0
    for (let i = 0; i < 200; i++) {
      frame()
      farthest = Math.max(farthest, scroll.offset.y)
    }
    expect(farthest).toBeGreaterThan(4600)
    expect([scroll.offset.y, log]).toEqual([4600, ['bounce-bottom']])
  })

  test('an inner one passes on what it cannot scroll, or does not want to', () => {
    const outer = scroller(middle, 400, 1000)
    const inner = scroller(outer.content, 1000, 400, { horizontal: true, vertical: false })
    // The outer content reaches from -300 to 700, so its centre is at 200, and 300 more puts the
    // inner view under the finger at 500.
    inner.node.y = 300
    frame()
    // Starts both from their beginnings, and reads the offsets before the finger lifts, so that no
    // glide is counted. Stopping both afterwards keeps one drag from running into the next.
    const moved = (dx: number, dy: number) => {
      outer.scrollToTop()
      inner.scrollToLeft()
      drag(1, [500, 500], [500 + dx, 500 + dy])
      const result = [inner.offset.x > 50, outer.offset.y > 50]
      input.up(1, { x: 500 + dx, y: 500 + dy })
      inner.stop()
      outer.stop()
      return result
    }
    expect(moved(-100, 20)).toEqual([true, false])
    expect(moved(-20, 100)).toEqual([false, true])
    // Allowed to go up and down, but its content is just as high as its view, so there is no way
    // to go and the drag still passes to the outer one.
    inner.vertical = true
    expect(moved(-20, 100)).toEqual([false, true])
    // With 400 to scroll the inner one keeps the drag. Both results are false because only its x
    // is looked at, and that did not move by 50.
    inner.content.height = 800
    expect(moved(-20, 100)).toEqual([false, false])
    inner.enabled = false
    expect(moved(-20, 100)).toEqual([false, true])
  })

  test('a mouse wheel moves the innermost list that can still go there, and stays within its ends', () => {
    const outer = scroller(middle, 400, 1200)
    const inner = scroller(outer.content, 400, 600)
    const strip = scroller(outer.content, 900, 100)
    Object.assign(strip, { vertical: false, horizontal: true })
    // The inner list can go 600 - 300 = 300, the outer one 1200 - 400 = 800.
    inner.node.setSize(400, 300)
    inner.view.setSize(400, 300)
    const roll = (dx: number, dy: number) => {
      input.wheel({ x: 500, y: 500 }, dx, dy)
      frame(150)
      frame(150)
      return [strip.offset.x, inner.offset.y, outer.offset.y]
    }
    frame()
    // The outer content's centre is at 700 - 600 = 100, so 400 more puts both under the pointer at
    // 500.
    inner.node.y = strip.node.y = 400
    strip.scrollToLeft()
    strip.node.active = false
    // This turn is followed by another before a frame passes, and the two add up to 200.
    input.wheel({ x: 500, y: 500 }, 0, 100)
    expect(roll(0, 100)).toEqual([0, 200, 0])
    // Only 100 of the 900 fit. The rest is dropped and not handed to the outer list, which moves
    // with the next turn, when the inner one is already at its end.
    expect(roll(0, 900)).toEqual([0, 300, 0])
    expect(roll(0, 100)).toEqual([0, 300, 100])
    strip.node.active = true
    inner.node.active = false
    expect(roll(50, 0)).toEqual([50, 300, 100])
    expect(roll(0, -100)).toEqual([50, 300, 0])
    // Nothing moves up and down here.
    outer.enabled = false
    // A turn up and down is then used sideways: 50 + 70 = 120.
    expect(roll(0, 70)).toEqual([120, 300, 0])
  })

  test('scrolls over time to a place within the content, which may change its size meanwhile', () => {
    const scroll = scroller(middle, 400, 1000)
    scroll.content.setAnchor(0, 1)
    note(scroll.node, 'scrolling')
    frame()
    log = []
    // The aim of 2000 is cut to the end at 600. When the content shrinks to 700 on the way, the
    // end becomes 300, and the movement finishes there.
    scroll.scrollToOffset({ x: 0, y: 2000 }, 0.3)
    frame(150)
    expect(scroll.offset.y).toBeGreaterThan(100)
    expect(scroll.offset.y).toBeLessThan(600)
    scroll.content.height = 700
    frame(160)
    expect([scroll.offset, log]).toEqual([{ x: 0, y: 300 }, ['scrolling', 'scrolling']])
    // No frame is needed here: a change of size pulls the offset back at once, to 500 - 400 = 100.
    scroll.content.height = 500
    expect(scroll.offset.y).toBe(100)
    scroll.content.height = 200
    // Content lower than the view has offset 0 and stays at the top: 500 + 200 = 700.
    expect([scroll.offset.y, scroll.content.worldBox().y]).toEqual([0, 500])
  })
})

test('pages turn one at a time and say when there is no further one', () => {
  const view = box(box(scene, 'middle', 500, 500), 'pages', 0, 0, 400, 400)
  const pages = view.addComponent(PageView)
  for (let i = 0; i < 3; i++) pages.addPage(new Node(`${i}`))
  note(view, 'bounce-left', 'bounce-right')
  frame()
  const swipe = (dx: number) => {
    drag(1, [500, 500], [500 + dx, 500])
    input.up(1, { x: 500 + dx, y: 500 })
    settle()
    return [pages.currentPageIndex, pages.offset.x]
  }
  // Neither a drag of almost a whole page nor one of less than half a page turns more or less than
  // one. The third swipe finds no further page, stays at 800 and gives the one bounce in the log.
  expect([swipe(-350), swipe(-150), swipe(-150), swipe(150)]).toEqual([
    [1, 400],
    [2, 800],
    [2, 800],
    [1, 400],
  ])
  expect(log).toEqual(['bounce-right'])
  expect(pages.pages[1]!.worldPosition.x).toBeCloseTo(500)
  // A hidden page takes no room: two pages are left, so the end is at 400, and neither page 7 nor
  // another swipe leads past index 1.
  pages.pages[2]!.active = false
  pages.scrollToPage(7)
  expect([swipe(-150), pages.maxOffset.x]).toEqual([[1, 400], 400])
})

describe('arrangement', () => {
  // Edges instead of positions, so that children with different anchors can be compared.
  const lefts = (node: Node) => node.children.filter(c => c.active).map(c => c.x - c.width * c.anchorX)
  const tops = (node: Node) => node.children.filter(c => c.active).map(c => c.y + c.height * (1 - c.anchorY))

  test('a row closes up when a child hides, leaves, comes or changes size, and can grow with them', () => {
    const row = box(scene, 'row', 0, 0, 500, 100)
    const [a, b] = [box(row, 'a'), box(row, 'b')]
    b.setAnchor(0, 0)
    const layout = row.addComponent(Layout, { type: 'row', spacingX: 10, paddingLeft: 20, align: 'center' })
    // The padding leaves -230 to 250, with its middle at 10. Two children and the gap take 210, so
    // the first starts at 10 - 105 = -95 and the second at -95 + 110 = 15.
    expect(lefts(row)).toEqual([-95, 15])
    a.active = false
    // Hiding a child only marks the row. The other one moves with the next frame, to 10 - 50 =
    // -40.
    expect(lefts(row)).toEqual([15])
    frame()
    expect(lefts(row)).toEqual([-40])
    a.active = true
    box(row, 'c', 0, 0, 50)
    b.width = 200
    layout.resize = 'container'
    layout.direction = 'reverse'
    layout.updateLayout()
    // 20 + 100 + 200 + 50 and two gaps of 10 make 390, so the row reaches from -195 to 195.
    // Reversed, a stands at the right end, 195 - 100 = 95, and c ends up right after the left
    // padding.
    expect([row.width, lefts(row)]).toEqual([390, [95, -115, -175]])
  })

  test('columns run down, grids wrap, and nested containers settle in one frame or one call', () => {
    const column = box(scene, 'column', 0, 0, 320, 0)
    column.setAnchor(0.5, 1)
    const grid = box(column, 'grid', 0, 0, 320, 0)
    for (let i = 0; i < 4; i++) box(grid, `${i}`)
    grid.addComponent(Layout, { type: 'grid', spacingX: 10, spacingY: 5, resize: 'container' })
    const text = box(column, 'text', 0, 0, 320, 0).addComponent(Label, {
      overflow: 'height',
      fontSize: 40,
      lineHeight: 50,
    })
    const layout = column.addComponent(Layout, { type: 'column', spacingY: 10, resize: 'container' })
    text.string = '一二三四五六七八九十'
    layout.updateLayout()
    // Three cells with two gaps fill the 320 exactly, so the fourth wraps: 2 x 100 + 5 = 205. Ten
    // characters of 40 need two lines of 50. With the gap of 10 the column is 205 + 10 + 100 = 315
    // high.
    expect([grid.height, column.height, tops(column)]).toEqual([205, 315, [0, -215]])
    expect([lefts(grid), tops(grid)]).toEqual([
      [-160, -50, 60, -160],
      [102.5, 102.5, 102.5, -2.5],
    ])
    grid.children[3]!.active = false
    frame()
    expect([column.height, tops(column)]).toEqual([210, [0, -110]])
  })

  test('widgets follow their parent, stretch between edges, and stand right before anything starts', () => {
    const root = box(scene, 'root', 0, 0, 400, 400)
    const mask = box(root, 'mask')
    // A negative distance reaches beyond the parent: the mask goes from -200 to 400, so it is 600
    // high with its middle at 100.
    const widget = mask.addComponent(Widget, { left: 0, right: 0, bottom: 0, top: -200 })
    const corner = box(mask, 'corner')
    corner.setAnchor(1, 1)
    corner.addComponent(Widget, { right: 10, verticalCenter: 5 })
    let started = 0
    class Reader extends Component {
      start() {
        started = corner.x
      }
    }
    corner.addComponent(Reader)
    frame()
    // The corner's anchor is its top right, so x is 200 - 10 = 190 and y is 5 + 50 = 55. The
    // reader saw 190 too, so alignment came before start.
    expect([mask.width, mask.height, mask.y, corner.x, corner.y, started]).toEqual([400, 600, 100, 190, 55, 190])
    root.setSize(600, 400)
    alignTree(root)
    expect([mask.width, corner.x]).toEqual([600, 290])
    // Held by one edge alone, the mask keeps the height it has and is no longer stretched.
    widget.top = null
    frame()
    expect([mask.height, mask.y]).toEqual([600, 100])
    widget.enabled = false
    mask.x = 7
    root.width = 100
    frame()
    expect([mask.width, mask.x]).toEqual([600, 7])
  })

  test('containers that never agree do not stop the game; the safe area follows its screen', () => {
    const row = box(scene, 'row')
    const child = box(row, 'child')
    row.addComponent(Layout, { type: 'row', resize: 'container' })
    // The child wants to be one wider than the row, and the row as wide as the child, so no size
    // suits both. The frame below must return all the same.
    child.addComponent(Widget, { left: 0, right: -1 })
    const canvas = box(scene, 'canvas', 0, 0, 1080, 1920)
    const query = SafeArea.query
    SafeArea.query = () => ({ x: 0, y: 0, width: canvas.width, height: canvas.height - 80 })
    const safe = box(canvas, 'safe')
    safe.addComponent(SafeArea)
    canvas.height = 2400
    frame()
    SafeArea.query = query
    // The free area is 2320 high and starts at the bottom, -1200, so its middle is at -1200 + 1160
    // = -40.
    expect([safe.width, safe.height, safe.y]).toEqual([1080, 2320, -40])
  })
})

test('sliders, toggles and bars show their values; only the player makes them speak', () => {
  const track = box(scene, 'track', 500, 500, 200, 20)
  const slider = track.addComponent(Slider, { handle: box(track, 'handle', 0, 0, 40, 60) })
  note(track, 'slide')
  slider.progress = 0.25
  expect([slider.handle!.x, log]).toEqual([-50, []])
  // At 520 the finger is above the track, which ends at 510, but still on the handle. It lets go
  // at 550, which is 150 of 200 along the track: 0.75.
  drag(1, [450, 520], [550, 525], 2)
  input.up(1, { x: 550, y: 525 })
  expect([slider.progress, log.length]).toEqual([0.75, 2])
  slider.progress = 0 / 0
  expect(slider.progress).toBe(0)

  const tick = box(scene, 'tick', 100, 100).addComponent(Toggle)
  tick.mark = box(tick.node, 'mark')
  note(tick.node, 'toggle')
  log = []
  // Set by code, so nothing is logged. The tap then turns it off again and is the one toggle in
  // the log.
  tick.isChecked = true
  input.down(1, { x: 100, y: 100 })
  input.up(1, { x: 100, y: 100 })
  expect([tick.isChecked, tick.mark.active, log]).toEqual([false, false, ['toggle']])

  const bar = box(scene, 'bar', 0, 0, 300, 20)
  const progress = bar.addComponent(ProgressBar, { bar: box(bar, 'fill'), progress: 0.5 })
  expect(progress.bar!.width).toBe(150)
  progress.progress = 3
  // The value is kept as it was given, and only the drawn width stops at the full 300.
  expect([progress.progress, progress.bar!.width]).toEqual([3, 300])
})

describe('edit box', () => {
  test('a tap opens the host; what is typed shows, is cut at the limit and is told once', () => {
    const edit = box(scene, 'edit', 100, 100, 300, 60).addComponent(EditBox, { placeholder: '请输入', maxLength: 4 })
    const field = { text: '', open: false }
    EditBox.host = {
      open: b => Object.assign(field, { text: b.string, open: true }),
      close: () => void (field.open = false),
      changed: b => void (field.text = b.string),
    }
    note(edit.node, 'editing-began', 'text-changed', 'editing-return', 'editing-ended')
    const shown = () => [edit.label!.string, edit.placeholderLabel!.node.active]
    expect(shown()).toEqual(['', true])
    input.down(1, { x: 100, y: 100 })
    input.up(1, { x: 100, y: 100 })
    expect(field.open).toBe(true)
    edit.type('厨神👨来了')
    // The limit counts characters as a reader sees them: the picture sign takes two units in a
    // string but counts as one of the four. The host is told the shortened text as well.
    expect([edit.string, field.text, ...shown()]).toEqual(['厨神👨来', '厨神👨来', '厨神👨来', false])
    // A listener may replace the text while it is being told. The host then gets the replaced
    // text, and this change by code raises no further event.
    edit.node.on('text-changed', () => void (edit.string = ''))
    edit.type('x')
    expect([field.text, ...shown()]).toEqual(['', '', true])
    edit.enter()
    EditBox.host = null
    expect(log).toEqual(['editing-began', 'text-changed', 'text-changed', 'editing-return', 'editing-ended'])
    expect(field.open).toBe(false)
  })

  test('a box whose page had no keys to give gets them with the next touch', () => {
    const edit = box(scene, 'edit', 100, 100, 300, 60).addComponent(EditBox)
    let opened = 0
    EditBox.host = { open: () => void opened++, close: () => {} }
    edit.focus()
    input.down(1, { x: 100, y: 100 })
    input.up(1, { x: 100, y: 100 })
    EditBox.host = null
    // The box was already being edited when the touch came, yet the host is opened a second time.
    expect([opened, edit.editing]).toEqual([2, true])
  })

  test('only one is edited; a hidden one lets go; a copy has texts of its own', () => {
    const a = box(scene, 'a').addComponent(EditBox, { string: 'secret', password: true })
    const b = scene.addChild(cloneNode(a.node)).getComponent(EditBox)!
    b.string = 'b'
    // The copy still has two children, so its label and placeholder were taken over and not made
    // again. A password shows one dot for each character.
    expect([a.label!.string, b.label!.string, b.node.children.length]).toEqual(['●●●●●●', '●', 2])
    a.focus()
    b.focus()
    expect([a.editing, b.editing]).toEqual([false, true])
    b.node.active = false
    expect(EditBox.focused).toBe(null)
  })
})
