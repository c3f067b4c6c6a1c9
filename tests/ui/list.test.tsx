/*
 * Exercises the list components: the scrolling List, ListNoScroll, FullList, and the helpers for
 * centring, nesting and cell entrances. place() builds a list node in the shared scene, with a
 * ScrollView where the type needs one, and the tests assign datas and compare the resulting cells
 * with the items. Filling is spread over passes, so a test either lets frames go by, raises
 * renderMax, or reads cells synchronously. Leaks and reuse are judged by the global count of live
 * nodes, and entrances by the shared log 'entered'. Both the old list nodes and that log are
 * cleared before each test.
 */
import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { Box, director, input, live, Node, type Point, prefab, ScrollView, setErrorHook } from '#engine'
import { riseIn } from '#game/base/ui/comp/entrance'
import { FullList } from '#game/base/ui/comp/FullList'
import { List } from '#game/base/ui/comp/List'
import { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { ListNested } from '#game/base/ui/comp/ListNested'
import { ListNoScroll } from '#game/base/ui/comp/ListNoScroll'
import { UIEventType } from '#game/base/ui/UIDef'
import Samples, { type ListSamples } from '../../assets/res/kit/samples/Lists'
import { drag } from '../engine/stage'
import { frame, pass, startGame, tap } from './game'

type Item = { id: number; height?: number }
const entered: [number, number][] = []
class ItemCell extends ListCell<Item> {
  updateData() {
    // A negative id stands for an item that cannot be drawn, which lets a test provoke a failure
    // in the middle of a pass.
    if (this.data.id < 0) throw new Error('a broken item')
    if (this.data.height) this.node.height = this.data.height
  }
  /**
   * Overrides the real entrance with a log entry of index and milliseconds, so the order and
   * delays can be compared without any animation.
   */
  appear(delay: number) {
    entered.push([this.index, Math.round(delay * 1000)])
  }
}
const cellOf = (width: number, height: number) => prefab(ItemCell, () => <Box width={width} height={height} />)
const items = (count: number): Item[] => Array.from({ length: count }, (_, id) => ({ id }))

function place<T extends List | ListNoScroll | FullList>(
  type: new () => T,
  fields: object,
  width = 300,
  height = 300,
): T {
  const node = director.scene.addChild(new Node('list'))
  node.setSize(width, height)
  node.setPosition(500, 900)
  // The ScrollView is added before the list, which works together with it on the same node. The
  // other two types get none.
  if (type === (List as unknown)) node.addComponent(ScrollView)
  return node.addComponent(type, { cellTemplate: cellOf(300, 100), ...fields } as object)
}
const list = (fields = {}, width?: number, height?: number) => place(List<Item>, fields, width, height)
const content = (l: List<Item>) => l.getComponent(ScrollView)!.content
/**
 * Pairs each index with the id its cell really holds. As items() makes ids equal to indexes, a
 * reused cell that kept old data would show up as an unequal pair.
 */
const shown = (l: { cells: ReadonlyMap<number, ListCell<Item>> }) => [...l.cells].map(([i, cell]) => [i, cell.data.id])
const drag1 = (from: Point, to: Point) => drag(0, [from.x, from.y], [to.x, to.y])

beforeAll(startGame)
beforeEach(() => {
  for (const node of [...director.scene.children]) if (node.name === 'list' || node.name === 'samples') node.destroy()
  entered.length = 0
})

describe('a list that scrolls', () => {
  test('fills three cells a frame, reuses those that left and keeps its nodes', () => {
    const l = list({ cellTemplate: cellOf(300, 50) })
    l.datas = items(10_000)
    const filled = [1, 2, 3].map(() => {
      frame()
      return content(l).children.length
    })
    // Six cells of 50 fill the 300 high view, so two passes of three are enough and the third adds
    // nothing.
    expect(filled).toEqual([3, 6, 6])
    pass(100)
    expect(shown(l)).toEqual([0, 1, 2, 3, 4, 5].map(i => [i, i]))
    l.scrollTo(9_999)
    pass(100)
    expect(shown(l).map(([i]) => i)).toEqual([9994, 9995, 9996, 9997, 9998, 9999])
    l.scrollTo(50)
    // Half a cell further, the view cuts the first and the last line, so seven cells are needed
    // instead of six. The node count is taken after this, when the list has made as many cells as
    // any later position can need.
    content(l).y += 25
    pass(100)
    const { nodes } = live
    expect(shown(l).map(([i]) => i)).toEqual([50, 51, 52, 53, 54, 55, 56])
    for (let i = 0; i < 200; i++) {
      // The jumps reach up to 199 * 41 = 8159, far apart from each other, so whole sets of cells
      // must be exchanged each time without a new node.
      l.scrollTo(i * 41)
      frame()
    }
    expect(live.nodes).toBe(nodes)
    l.node.destroy()
    expect(live.nodes).toBeLessThan(nodes)
  })

  // Columns after the fields are the item count, the cells in a line and the content height. In
  // the first case 7 items make 3 lines: 5 + 3 * 100 + 2 * 10 + 7 = 332. In the second, 3 cells
  // need 3 * 90 + 2 * 30 = 330, more than the 300 there are, and still share a line.
  test.each([
    ['gaps and paddings', { spaceX: 10, spaceY: 10, paddingTop: 5, paddingBottom: 7, paddingLeft: 20 }, 7, 3, 332],
    ['a line may hold one cell more than fits', { spaceX: 30 }, 12, 3, 400],
    ['never shorter than the list', {}, 1, 3, 300],
  ])('grid: %s', (_name, fields, count, inRow, height) => {
    // A renderMax of 99 fills everything in one pass, so getCell() finds its cell at the first
    // call.
    const l = list({ cellTemplate: cellOf(90, 100), ...fields, renderMax: 99 })
    l.datas = items(count)
    const second = l.getCell(1)
    if (second) expect(second.node.x - l.getCell(0)!.node.x).toBe(90 + l.spaceX)
    const wrapped = l.getCell(inRow)
    if (wrapped) expect(wrapped.node.x).toBe(l.getCell(0)!.node.x)
    expect(content(l).height).toBe(height)
  })

  test('sideways, columns fill downwards', () => {
    const node = director.scene.addChild(new Node('list'))
    node.setSize(300, 200)
    node.addComponent(ScrollView, { vertical: false, horizontal: true })
    const wide = node.addComponent(List<Item>, { cellTemplate: cellOf(100, 100), renderMax: 99 })
    wide.datas = items(20)
    const at = (i: number) => [wide.getCell(i)!.node.x, wide.getCell(i)!.node.y]
    // Two cells of 100 fit into the height of 200, so item 2 opens the next column.
    expect([at(0), at(1), at(2)]).toEqual([[50, -50], [50, -150], [150, -50]]) // biome-ignore format: points
    wide.scrollTo(10)
    // Item 10 begins column 5, and the 300 wide view shows three columns of two, which gives 10 to
    // 15.
    expect([...wide.cells.keys()]).toEqual([10, 11, 12, 13, 14, 15])
  })

  test('holes stay empty, also those made later; shrinking and growing reuses cells', () => {
    const l = list({ renderMax: 99 })
    const datas: (Item | null)[] = items(3)
    datas[1] = null
    l.datas = datas as Item[]
    expect(shown(l)).toEqual([[0, 0], [2, 2]]) // biome-ignore format: pairs
    datas[0] = null
    // The array was changed in place, which the list is told by refresh(); no new datas are
    // assigned.
    l.refresh()
    expect(shown(l)).toEqual([[2, 2]])
    const { nodes } = live
    l.datas = []
    expect(l.cells.size).toBe(0)
    l.datas = items(2)
    expect(shown(l)).toHaveLength(2)
    // Emptying the list took its cells off display but did not destroy them, so the two new items
    // need no new nodes.
    expect(live.nodes).toBe(nodes)
  })

  test('a cell that takes its size from its item hangs from its line', () => {
    const l = list()
    l.datas = [{ id: 0, height: 40 }]
    const { node } = l.getCell(0)!
    // The item makes the cell 40 high where the template has 100. Its top edge must still touch
    // the line's top at 0, so its centre lies at -20 and not at the template's -50.
    expect(node.y + node.height / 2).toBe(0)
  })

  test('a synchronous reader serves one pass', () => {
    const l = list({ cellTemplate: cellOf(300, 50) })
    const datas = items(6)
    l.datas = datas
    // Each reading call runs one pass of three cells. The first reaches items 0 to 2, so cell 5 is
    // missing; the second makes 3 to 5.
    expect(l.getCell(5)).toBeNull()
    expect(l.getCell(5)!.data).toBe(datas[5])
    const other = { id: 99 }
    l.setData(other, 5)
    // Place 6 is just past the end, and the call must not lengthen the array. Place 5 is written
    // into the very array that was assigned.
    l.setData(other, 6)
    expect([datas[5], datas.length, l.getCell(5)!.data]).toEqual([other, 6, other])
  })

  test('an item that cannot be drawn leaves the others alone', () => {
    const errors: unknown[] = []
    // The hook is global to the engine, so the earlier one is kept and put back at the end.
    const earlier = setErrorHook(error => errors.push(error))
    const l = list({ renderMax: 99 })
    l.datas = [{ id: 0 }, { id: -1 }, { id: 2 }]
    // The broken item keeps its cell, and its error goes to the hook instead of ending the pass.
    expect(l.cells.size).toBe(3)
    expect(errors).toHaveLength(1)
    setErrorHook(earlier)
  })

  test('goes on after a cell that fails to show its selection', () => {
    const l = list({ selectEnable: true })
    const broken = vi.spyOn(ListCell.prototype, 'updateSelect').mockImplementation(() => {
      throw new Error('broken')
    })
    l.datas = items(1)
    // Reading cells runs the pending pass, so the error surfaces here. The list must not stay
    // marked as busy afterwards, or the next datas would never be drawn.
    expect(() => l.cells).toThrow('broken')
    broken.mockRestore()
    l.datas = items(2)
    expect(l.cells.size).toBe(2)
  })

  test('touches select, report the first place of the item and tell about changes once', () => {
    const l = list({ renderMax: 99, selectEnable: true })
    const log: unknown[] = []
    l.node.on(UIEventType.UICellClick, (index: number, item: Item) => log.push(['click', index, item.id]))
    l.node.on(UIEventType.UISelectChange, (index: number) => log.push(['select', index]))
    const [a, b] = items(2) as [Item, Item]
    // The same object stands at places 1 and 2. A touch on the cell at 2 is therefore reported as
    // 1, and cell 1 is the one that shows the selection.
    l.datas = [a, b, b]
    tap(l.getCell(2)!.node)
    tap(l.getCell(2)!.node)
    // The second tap is again a click, but the selection is the same, so no second 'select'
    // follows.
    expect(log).toEqual([['click', 1, 1], ['select', 1], ['click', 1, 1]]) // biome-ignore format: a log
    expect([...l.cells.values()].map(c => c.select)).toEqual([false, true, false])
    expect([l.selectData, l.selectCell]).toEqual([b, l.getCell(1)])
  })

  test('scrolls to lines within the time, as far as the content reaches', () => {
    const l = list({ cellTemplate: cellOf(100, 100), paddingTop: 30, renderMax: 99 })
    l.datas = items(60)
    const scroll = l.getComponent(ScrollView)!
    const way = (index: number) => {
      l.scrollTo(index)
      return scroll.offset.y
    }
    expect([-2, 1, 7, 59].map(way)).toEqual([0, 0, 230, 20 * 100 + 30 - 300])
    l.scrollTo(0)
    l.scrollTo(7, 300)
    // Half of the 300 ms: the list must be on its way, neither still at the start nor already
    // there.
    pass(150)
    expect(scroll.offset.y).toBeGreaterThan(50)
    expect(scroll.offset.y).toBeLessThan(230)
    pass(200)
    expect(scroll.offset.y).toBe(230)
  })

  test('stays where it was scrolled when its node changes size', () => {
    const l = list({ renderMax: 99 })
    l.datas = items(100)
    for (const height of [500, 200]) {
      l.node.height = height
      pass(50)
      expect(l.getComponent(ScrollView)!.offset.y).toBe(0)
    }
  })

  // Arguments of appearCell() are the step in seconds and the number of cells that share a step.
  // Cell 9 is the sixth in view, thus in the third pair, and waits 2 * 50 = 100 ms. Counting from
  // item 0 would give it 200.
  test('cells come in from the first one in view, hidden until all are filled', () => {
    const l = list({ cellTemplate: cellOf(300, 50) })
    l.datas = items(100)
    l.scrollTo(4)
    l.appearCell(0.05, 2)
    pass(32)
    // Not all six cells exist yet after 32 ms, so the content is transparent and no entrance has
    // begun.
    expect([content(l).opacity, entered.length]).toEqual([0, 0])
    pass(100)
    expect(content(l).opacity).toBe(255)
    expect(entered).toEqual([[4, 0], [5, 0], [6, 50], [7, 50], [8, 100], [9, 100]]) // biome-ignore format: pairs
  })
})

describe('lists that do not scroll', () => {
  // The list is 300 high. Rows of 110 need 330 for three, and the third is made although it sticks
  // out. Twenty items are given, so the height alone limits the cells.
  test.each([
    [100, 3],
    [110, 3],
    [150, 2],
  ])('rows %i high: %i fit', (height, rows) => {
    const l = place(ListNoScroll<Item>, { cellTemplate: cellOf(300, height) })
    l.datas = items(20)
    expect([...l.cells.keys()]).toHaveLength(rows)
    expect(l.node.children).toHaveLength(rows)
  })

  test('a full list has a cell for each item and reuses them, last one first', () => {
    const l = place(FullList<Item>, { selectEnable: true })
    const clicks: unknown[] = []
    l.node.on(UIEventType.UICellClick, (index: number, item: Item) => clicks.push([index, item.id]))
    l.datas = items(3)
    const [first, , last] = l.cells
    l.datas = items(2)
    // The cell that showed item 2 now shows item 0, so a cell's identity says nothing about its
    // index after datas were assigned.
    expect([l.cells[0], l.node.children.length]).toEqual([last, 2])
    l.datas = items(4)
    expect(l.cells).toContain(first)
    tap(l.cells[3]!.node)
    expect([clicks, l.selectIndex, l.selectCell!.select]).toEqual([[[3, 3]], 3, true])
    l.appearCell(0.1, 2)
    expect(entered).toEqual([[0, 0], [1, 0], [2, 100], [3, 100]]) // biome-ignore format: pairs
    const { nodes } = live
    l.datas = []
    l.node.destroy()
    // The five are the list node and the four cells it had made. The cells were out of use by then
    // and must still go with the list.
    expect(live.nodes).toBe(nodes - 5)
  })

  // The node is fitted to its items: three take 3 * 100 + 2 * 10 = 320 in one line of 80. Ten need
  // two lines, 160 high, and the width stays at the original 700.
  test.each([
    [3, 320, 80],
    [10, 700, 160],
    [0, -10, 0],
  ])('a list for %i items shrinks to %i x %i', (count, width, height) => {
    const l = list({ cellTemplate: cellOf(100, 80), spaceX: 10 }, 700, 300)
    const center = l.node.addComponent(ListAutoCenter)
    center.updateLength(count)
    expect([l.node.width, l.node.height]).toEqual([width, height])
  })
})

test('of two nested scroll views the one moves that the finger means', () => {
  const l = list({ renderMax: 99 }, 300, 300)
  l.datas = items(50)
  const inner = l.getComponent(ScrollView)!
  l.node.addComponent(ListNested, { reverse: true })
  frame()
  const { x, y } = l.node.worldPosition
  const move = (dx: number, dy: number) => input.move(0, { x: x + dx, y: y + dy })
  input.down(0, { x, y })
  // This first small move settles nothing, since the next one can still turn the inner view off.
  move(3, -8)
  expect(inner.enabled).toBe(true)
  // Now the finger is 12 to the side and only 4 up or down from its start, so the vertical inner
  // view gives way. The next touch enables it again.
  move(12, -4)
  expect(inner.enabled).toBe(false)
  input.up(0, { x, y })
  input.down(0, { x, y })
  expect(inner.enabled).toBe(true)
  move(4, 12)
  move(4, 40)
  expect([inner.enabled, inner.offset.y > 0]).toEqual([true, true])
  input.up(0, { x, y })
})

describe('entrances of cells', () => {
  class Body extends ListCell {
    entries = 0
    /**
     * Counts how often an entrance really starts, as opposed to how often one is asked for.
     */
    doAppear() {
      this.entries++
      this.doAppearHeng()
    }
  }
  const bodied = (type: new () => ListCell) => {
    const node = director.scene.addChild(new Node('list'))
    return { cell: node.addComponent(type), body: node.addChild(new Node('appear')) }
  }

  test('a newer entrance takes the place of one that still waits', () => {
    const { cell, body } = bodied(Body)
    cell.appear(0.3)
    expect(body.opacity).toBe(255)
    pass(100)
    cell.appear(0)
    cell.appearHeng(0.5)
    // Asking for the delayed sideways entrance hides the body at once, whereas appear(0.3) above
    // left it visible while waiting.
    expect(body.opacity).toBe(0)
    // Stops 4 ms short of the 500 ms wait. The entrance asked for first would have been due after
    // 300 ms, so a count of 1 shows it was dropped and only appear(0) ran.
    pass(496)
    expect([(cell as Body).entries, body.opacity]).toEqual([1, 0])
    pass(300)
    expect([(cell as Body).entries, body.opacity, body.y, body.scale]).toEqual([2, 255, 0, 1])
  })

  test('the usual one rises a little too far, then rests', () => {
    const { cell, body } = bodied(ListCell)
    riseIn(cell, 0.1)
    pass(90, 10)
    expect(body.opacity).toBe(0)
    pass(160, 10)
    // 250 ms after the call the body is fully visible and 5 above its place; it settles at 0
    // within the next 60 ms.
    expect([Math.round(body.y), body.opacity]).toEqual([5, 255])
    pass(60, 10)
    expect(body.y).toBe(0)
  })
})

test('the sample window: ten thousand guests and some questions, by touch', () => {
  const node = Samples.create()
  node.name = 'samples'
  node.setPosition(540, 960)
  director.scene.addChild(node)
  pass(1000)
  const { list: guests, folds, labChosen } = Samples.viewOf(node) as ListSamples
  const { x, y } = guests.node.worldPosition
  // Repeated upward drags carry the list far from its start, and the long pass afterwards lets the
  // movement die down before a cell is picked.
  for (let i = 0; i < 5; i++) {
    drag1({ x, y: y - 300 }, { x, y: y + 300 })
    input.up(0, { x, y: y + 300 })
  }
  pass(3000)
  const [index, cell] = [...guests.cells][3]!
  expect(index).toBeGreaterThan(20)
  tap(cell.node)
  // The label counts from one, the list from zero.
  expect(labChosen.string).toBe(`第${index + 1}位：客人${index + 1}号`)
  expect(guests.selectIndex).toBe(index)

  expect(folds.datas.map(d => d.fold)).toEqual([true, false, true, true, true])
  const [first] = folds.getComponent(ScrollView)!.content.children
  tap(first!.children[1]!)
  pass(50)
  // Opening the first question closes the second, which was the open one.
  expect(folds.datas.map(d => d.fold)).toEqual([false, true, true, true, true])
})
