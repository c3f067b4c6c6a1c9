/*
 * Exercises the UI parts that accompany lists: a fold list, a prize box, a page-turning drag and
 * scroll arrows. The game starts once and all tests share one scene, so nodes named 'sample' are
 * destroyed before each test. A test takes a fresh node from sample(), adds the component under
 * test, and drives it by code, input or passing time. Results are read back from node positions,
 * active flags and arrays that callbacks push into.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest'
import { Box, director, input, type Node, type Point, prefab, ScrollView, Sprite } from '#engine'
import { BoxPreNext } from '#game/base/ui/comp/BoxPreNext'
import { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import { FoldList } from '#game/base/ui/comp/FoldList'
import { FoldListCell } from '#game/base/ui/comp/FoldListCell'
import { FoldListData } from '#game/base/ui/comp/FoldListData'
import { ScrollArrow } from '#game/base/ui/comp/ScrollArrow'
import { UIEventType } from '#game/base/ui/UIDef'
import { box } from '../engine/stage'
import { frame, pass, startGame, tap } from './game'

beforeAll(startGame)
beforeEach(() => {
  // The loop runs over a copy of the children, so destroying nodes cannot disturb the iteration.
  for (const node of [...director.scene.children]) if (node.name === 'sample') node.destroy()
})
const sample = (width = 300, height = 300) => box(director.scene, 'sample', 500, 900, width, height)

describe('a fold list', () => {
  class Data extends FoldListData<number> {
    getSize() {
      // The two sizes differ clearly, so every expected offset below shows which items were open.
      return this.fold ? 300 : 711
    }
  }
  const redrawn: number[] = []
  class Cell extends FoldListCell<Data> {
    updateFold() {
      redrawn.push(this.data.data)
    }
  }
  // With the anchor at the top edge, a cell's y is the place where its item begins and can be
  // compared with the item's top.
  const template = prefab(Cell, () => <Box width={300} height={300} anchorY={1} />)
  const folds = (fields: Partial<FoldList<Data>> = {}) => {
    const node = sample(300, 500)
    node.addComponent(ScrollView)
    const list = node.addComponent(FoldList<Data>, { cellTemplate: template, spaceY: 10, ...fields })
    const changes: number[] = []
    node.on(UIEventType.UIFoldChange, (data: Data) => changes.push(data.data))
    list.datas = [0, 1, 2].map(n => new Data(n))
    frame()
    // Forgets the redraws of the first filling, so tests see only those caused by folding.
    redrawn.length = 0
    return { list, changes, content: node.getChildByName('content')! }
  }
  const cellsOf = (content: Node) => content.children.map(n => n.getComponent(Cell)!)

  test('unfolding one item folds the others, moves what lies below and makes cells only for what is seen', () => {
    const { list, changes, content } = folds()
    // Three folded items take 3 * 300 + 2 * 10 = 920. The third begins at 620, below the 500 high
    // view, and gets no cell.
    expect([content.height, cellsOf(content).map(c => c.data.data)]).toEqual([920, [0, 1]])
    cellsOf(content)[1]!.onClickFold()
    // With item 1 open, item 2 begins at 300 + 10 + 711 + 10 = 1031, and its own 300 bring the
    // height to 1331.
    expect([content.height, list.datas[2]!.top]).toEqual([1331, -1031])
    cellsOf(content)[0]!.onClickFold()
    frame()
    expect(list.datas.map(d => d.fold)).toEqual([false, true, true])
    expect([changes, redrawn]).toEqual([[1, 0], [1, 0, 1]]) // biome-ignore format: logs
    // The second one begins below the view now.
    expect(cellsOf(content).map(c => c.data.data)).toEqual([0])
    list.scrollTo(2)
    frame()
    expect(cellsOf(content).map(c => [c.data.data, c.node.y])).toEqual([
      [1, -721],
      [2, -1031],
    ])
  })

  test('several items can be open; code unfolds without an event', () => {
    const { list, changes } = folds({ uniUnfold: false })
    list.unFold(0)
    list.unFold(2)
    expect([list.datas.map(d => d.fold), changes]).toEqual([[false, true, false], []])
    list.uniUnfold = true
    // There is no item 9, yet in this mode the call still folds the ones that were open.
    list.unFold(9)
    expect(list.datas.every(d => d.fold)).toBe(true)
  })
})

// The last two columns are indexed by state 0, 1 and 2: the material of the closed chest, and
// whether that chest is active. Only an open chest image takes its place in state 2.
test.each([
  ['a mark', { imggot: true }, ['normal', 'normal', 'gray'], [true, true, true]],
  ['an open chest', { imgOpen: true }, ['normal', 'normal', 'normal'], [true, true, false]],
  ['nothing else', {}, ['gray', 'normal', 'gray'], [true, true, true]],
])('a prize box with %s shows its state and jumps only when ready', (_name, parts, looks, closed) => {
  const node = sample()
  const part = (name: string) => box(node, name)
  const imgClose = part('close')
  const sprite = imgClose.addComponent(Sprite)
  const others = Object.fromEntries(Object.keys(parts).map(key => [key, part(key)]))
  const prize = node.addComponent(BoxPrize, { imgClose, ...others })
  for (const state of [0, 1, 2]) {
    prize.state = state
    expect([sprite.material, imgClose.active]).toEqual([looks[state], closed[state]])
    for (const other of Object.values(others)) expect(other.active).toBe(state === 2)
    pass(250, 10)
    // State 2 follows state 1, so a y of 0 there also proves that leaving the ready state ends the
    // jump and puts the chest back.
    expect(Math.round(imgClose.y)).toBe(state === 1 ? 12 : 0)
    pass(850, 10)
    expect(Math.round(imgClose.y)).toBe(state === 1 ? 12 : 0)
  }
  expect(imgClose.scaleY).toBe(1)
})

test('a mouse drag turns pages when it is long enough and ends on the node', () => {
  const pager = sample(300).addComponent(BoxPreNext)
  const turns: string[] = []
  pager.startCheck(
    () => turns.push('previous'),
    () => turns.push('next'),
  )
  // The finger starts at -dx / 2, goes to via and is released at dx / 2. For dragBy(100, 400) the
  // last move is at x 850, far off the 300 wide node, and no page turns although the release is at
  // 550.
  const dragBy = (dx: number, via = dx) => {
    const at = (x: number): Point => ({ x: 500 + x, y: 900 })
    input.down(0, at(-dx / 2))
    input.move(0, at(via - dx / 2))
    input.up(0, at(dx / 2))
  }
  dragBy(80)
  dragBy(-81)
  dragBy(81)
  dragBy(100, 400)
  pager.stopCheck()
  dragBy(200)
  expect(turns).toEqual(['next', 'previous'])
})

test('an arrow shows while there is more to see, also after the content grew', () => {
  const node = sample()
  const scroll = node.addComponent(ScrollView)
  const arrow = box(node, 'arrow')
  scroll.content.setSize(300, 200)
  node.addComponent(ScrollArrow, { arrow })
  frame()
  const seen = [arrow.active]
  scroll.content.height = 500
  seen.push(arrow.active)
  // Content of 500 in a view of 300 scrolls by 200 at most, so 200 is the end and 199 leaves one
  // unit to see.
  for (const y of [200, 199]) {
    scroll.scrollToOffset({ y })
    seen.push(arrow.active)
  }
  expect(seen).toEqual([false, true, false, true])
})

test('the arrow at the right of tabs leads on to the next ones, up to the last', () => {
  const node = sample()
  const scroll = node.addComponent(ScrollView, { vertical: false, horizontal: true })
  const arrow = box(node, 'arrow', 200, 0, 50, 50)
  scroll.content.setSize(700, 300)
  node.addComponent(ScrollArrow, { arrow })
  frame()
  // The first tap moves on by the view's width of 300. The second would reach 600 but stops at 700
  // - 300 = 400, where the arrow goes out.
  const places = [1, 2].map(() => {
    tap(arrow)
    pass(400)
    return scroll.offset.x
  })
  expect([places, arrow.active]).toEqual([[300, 400], false])
})
