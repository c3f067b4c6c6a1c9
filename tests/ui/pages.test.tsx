/*
 * Exercises tabs, tab panels that load their pages, ring and leaf-through page views, and swipe
 * detection. Each test builds its nodes under 'place', a fresh node in the UI layer that is
 * destroyed afterwards. Touch goes through swipe() or tap(), and time is advanced by hand, because
 * turns, slides and flicks depend on it. Loading is asynchronous, so those tests await loaded()
 * before they look at pages, at the waiting sign or at reference counts. The sound spy is shared
 * by the whole file and cleared before each test.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, type Mock, test, vi } from 'vitest'
import { Box, director, input, Label, Node, prefab } from '#engine'
import { Cell } from '#game/base/ui/comp/Cell'
import { PageTouch } from '#game/base/ui/comp/PageTouch'
import { PageView } from '#game/base/ui/comp/PageView'
import { PageViewCell, type PageViewCtrl } from '#game/base/ui/comp/PageViewCtrl'
import { Tab } from '#game/base/ui/comp/Tab'
import { TabCell, type TabCell1 } from '#game/base/ui/comp/TabCell'
import { TabDouble } from '#game/base/ui/comp/TabDouble'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { LoadType, TabPanelAsync } from '#game/base/ui/comp/TabPanelAsync'
import { WaitSign } from '#game/base/ui/WaitSign'
import { Handler } from '#game/base/util/Handler'
import { MusicTool } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import { Carousel, Pages } from '#kit'
import Samples, { PageSamples } from '../../assets/res/kit/samples/Pages'
import { addWindow, counts, frame, loaded, pass, startGame, tap } from './game'

let place: Node
let sound: Mock

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  await startGame()
  sound = vi.spyOn(MusicTool, 'playSound').mockImplementation(() => {}) as Mock
})
beforeEach(() => {
  sound.mockClear()
  place = director.scene.find('Canvas/SafeArea/UILayer')!.addChild(new Node('place'))
})
afterEach(() => place.destroy())

/** Drags over so many units within so many milliseconds, from the middle of the screen, and lets go. */
function swipe(way: number, ms: number, steps = 10): void {
  input.down(0, { x: 540, y: 960 })
  for (let i = 1; i <= steps; i++) {
    // Time passes before each move, so the speed of the finger is way / ms. With steps = 1 the
    // whole distance comes in a single move.
    frame(ms / steps)
    input.move(0, { x: 540 + (way * i) / steps, y: 960 })
  }
  input.up(0, { x: 540 + way, y: 960 })
}

describe('tabs', () => {
  // Tabs stand 120 apart, at x 0, 120 and 240; the highlight test relies on these places.
  function addTabs<T extends Tab>(type: new () => T, count = 3): T {
    const cells = Array.from({ length: count }, (_, i) => {
      const node = place.addChild(new Node(`tab${i}`))
      node.setSize(100, 60)
      node.setPosition(i * 120, 0)
      return node.addComponent(TabCell)
    })
    return place.addChild(new Node('bar')).addComponent(type, { cells } as Partial<T>)
  }
  const events = (tab: Tab) => {
    const seen: unknown[][] = []
    for (const type of ['uiCellClick', 'uiSelectChange']) tab.node.on(type, (...args) => seen.push([type, ...args]))
    return seen
  }

  // The last column says whether the selection changes. Of these answers only undefined lets it
  // through; false and 0 veto it, so a handler without a return value does not block.
  test.each([
    ['false', false, false],
    ['0', 0, false],
    ['an empty text', '', false],
    ['nothing', undefined, true],
  ])('a veto handler that answers %s', (_name, answer, changes) => {
    const tab = addTabs(Tab)
    // Selected before the listeners are attached, so the log holds only what the tap causes.
    tab.superSelect(0)
    const seen = events(tab)
    tab.checkHandler = new Handler(() => answer)
    tap(tab.cells[1]!.node)
    expect(seen).toEqual([['uiCellClick', 1, undefined], ...(changes ? [['uiSelectChange', 1]] : [])])
    expect([tab.selectIndex, tab.cells.map(c => c.select)]).toEqual(
      changes ? [1, [false, true, false]] : [0, [true, false, false]],
    )
    // The sound belongs to the touch, so it is heard even if the change is refused.
    expect(sound.mock.calls).toEqual([['btn_page']])
  })

  test('the selected tab still clicks, but changes nothing', () => {
    const tab = addTabs(Tab)
    const seen = events(tab)
    tab.selectIndex = 2
    tap(tab.cells[2]!.node)
    expect(seen.map(e => e[0])).toEqual(['uiSelectChange', 'uiCellClick'])
    // Choosing by code was silent; the one sound comes from the tap.
    expect(sound).toHaveBeenCalledTimes(1)
  })

  test('a highlight slides to a touched tab, jumps to one chosen by code, and hides with its tab', () => {
    const tab = addTabs(TabDouble)
    const mid = place.addChild(new Node('mid'))
    tab.midNode = mid
    tab.selectIndex = 1
    expect(mid.x).toBe(120)
    tap(tab.cells[2]!.node)
    pass(100, 20)
    // Halfway between 120 and 240 after 100 ms. Both steps together last 220 ms, by which time the
    // slide is over.
    expect(mid.x).toBeCloseTo(180)
    pass(120, 20)
    expect(mid.x).toBe(240)
    // Hides the tab itself first; selecting it afterwards must hide the highlight too, or it would
    // mark an empty place.
    tab.activeCell(0, false)
    tab.selectIndex = 0
    expect(mid.active).toBe(false)
  })
})

describe('pages of tabs that load by themselves', () => {
  const opened: string[] = []
  class Page extends TabPanelView {
    override onOpen(): void {
      opened.push(this.node.name)
    }
  }
  beforeAll(() => {
    for (const name of ['A', 'B', 'C'])
      addWindow(
        `pages/${name}`,
        prefab(Page, () => <Box name={name} />),
      )
  })

  // Bracket access lets TypeScript read the member even if it is declared private.
  const waiting = () => WaitSign['awaited'].size

  // Clears the log of opened pages, then connects a tab component with a panel loader on a node of
  // its own. shown() lists just the active pages, while the children also include hidden ones.
  function panels(loadType: LoadType, panelUrls = ['pages/A', '', 'pages/B']) {
    opened.length = 0
    const tab = place.addChild(new Node()).addComponent(Tab)
    const part = place.addChild(new Node()).addComponent(TabPanelAsync, { loadType, tab, panelUrls })
    const shown = () => part.node.children.filter(n => n.active).map(n => n.name)
    return { tab, part, shown }
  }

  test('are made when their tab is first selected, and open once', async () => {
    const { tab, part, shown } = panels(LoadType.ONSELECTED)
    await loaded()
    expect(part.node.children).toEqual([])
    tab.selectIndex = 2
    tab.selectIndex = 1
    // Page B is still loading here, but its tab was left, so nothing is waited for. Coming back
    // raises the count to 1, and the finished load brings it to 0.
    const waits = [waiting()]
    tab.selectIndex = 2
    waits.push(waiting())
    await loaded()
    // Tab 2 was selected twice during one load, and still a single page is made and opened once.
    expect([shown(), opened, part.node.children.length]).toEqual([['B'], ['B'], 1])
    expect([...waits, waiting()]).toEqual([0, 1, 0])
    tab.selectIndex = 1
    expect([shown(), await part.getPanel(1)]).toEqual([[], null])
  })

  test('can be exchanged, also while the old one loads', async () => {
    const { tab, part, shown } = panels(LoadType.ONSTART)
    tab.selectIndex = 0
    part.setPanel(0, 'pages/B')
    // Asked for while B is the page of tab 0. The promise must follow the later exchange and
    // deliver C.
    const wanted = part.getPanel(0)
    part.setPanel(0, 'pages/C')
    await loaded()
    expect([shown(), opened, (await wanted)?.node.name]).toEqual([['C'], ['C'], 'C'])
    // The B found here is the page of tab 2, loaded at the start. The replaced A and the B meant
    // for tab 0 leave no node behind.
    expect(part.node.children.map(n => n.name).sort()).toEqual(['B', 'C'])
  })

  test('give their layouts back with the window, and a failed one leaves its tab empty', async () => {
    const errors = vi.spyOn(console, 'error').mockImplementation(() => {})
    vi.spyOn(console, 'warn').mockImplementation(() => {})
    const before = counts().references
    const { tab, part, shown } = panels(LoadType.ONSTART, ['pages/A', 'pages/none'])
    await loaded()
    // Only the page that loaded holds a reference; the failed one holds none.
    expect(counts().references).toBe(before + 1)
    tab.selectIndex = 1
    await loaded()
    expect([shown(), waiting()]).toEqual([[], 0])
    await expect(part.getPanel(1)).rejects.toThrow('pages/none')
    part.node.destroy()
    const late = panels(LoadType.ONSTART)
    // Destroyed while its pages are still loading. Their arrival must not leave references that
    // nobody would give back.
    late.part.node.destroy()
    await loaded()
    expect(counts().references).toBe(before)
    errors.mockRestore()
  })

  test.each([
    ['with the window', LoadType.ONSTART],
    ['when its tab is selected', LoadType.ONSELECTED],
  ])('a page that could not be loaded %s is tried again with the next tap on its tab', async (_when, loadType) => {
    const errors = vi.spyOn(console, 'error').mockImplementation(() => {})
    vi.spyOn(console, 'warn').mockImplementation(() => {})
    // Only the first call fails; later ones reach the real loader, so the count of 2 below means
    // one failure and one retry.
    const load = vi.spyOn(Game.resAsync, 'load').mockRejectedValueOnce(new Error('no network'))
    const { tab, shown } = panels(loadType, ['pages/A'])
    const cell = tab.node.addChild(new Node()).addComponent(TabCell)
    cell.node.setSize(100, 100)
    tab.pushCell(cell)
    tab.selectIndex = 0
    await loaded()
    expect(shown()).toEqual([])
    // The tab is already selected, so the selection does not change and the click alone has to
    // start the retry.
    tap(cell.node)
    await loaded()
    expect([shown(), load.mock.calls.length]).toEqual([['A'], 2])
    load.mockRestore()
    errors.mockRestore()
  })
})

describe('a ring of pages', () => {
  class Banner extends Cell<string> {}
  const Page = prefab(Banner, () => <Box width={600} height={200} />)
  const Ring = prefab(null, () => <Carousel page={Page} width={600} height={200} />)

  function ring(count: number) {
    const view = place.addChild(Ring.create()).getComponent(PageView)!
    view.datas = Array.from({ length: count }, (_, i) => `${i}`)
    const turns: number[] = []
    view.node.on('pageChange', (index: number) => turns.push(index))
    /** What fills the view. */
    const shown = () => view.pages.findIndex(p => Math.abs(p.x + view.content.x) < 0.01)
    return { view, turns, shown }
  }

  test('turns by itself and comes round', () => {
    const { view, turns, shown } = ring(3)
    const seen: number[] = []
    for (let i = 0; i < 3; i++) {
      // Ten seconds bring on the turn, and the 400 ms after them let it finish before the page in
      // view is read.
      pass(10_000, 100)
      pass(400, 100)
      seen.push(shown())
    }
    // After the third turn the ring is back at page 0 with moveX at 0 again, so the position does
    // not grow with each round.
    expect([turns, seen, view.moveX]).toEqual([[1, 2, 0], [1, 2, 0], 0])
  })

  // Columns are distance, duration and the page that is reached. A drag of 1300 to the right
  // covers two pages of 600, and two back from 0 in a ring of three is 1. The same 150 units turn
  // the page in 200 ms but not in 400.
  test.each([
    ['a long drag to the right', 1300, 2000, 1],
    ['a flick to the left', -150, 200, 1],
    ['the same way slowly', -150, 400, 0],
    ['a tap', 0, 50, 0],
  ])('%s', (_name, way, ms, index) => {
    const { turns, shown } = ring(3)
    // One second before the automatic turn is due. If the touch did not restart the wait, a second
    // turn would fall into the 9000 ms that follow the swipe.
    pass(9000, 100)
    swipe(way, ms)
    pass(700, 50)
    // A touch that ends on the same page is also reported, with index 0.
    expect([turns, shown()]).toEqual([[index], index])
    // The wait for the next turn begins anew.
    pass(9000, 100)
    expect(turns).toHaveLength(1)
  })

  test('a drag is no click on the page below the finger, a tap is', () => {
    const { view } = ring(3)
    const heard: string[] = []
    for (const type of ['touchend', 'touchcancel']) view.pages[0]!.on(type, () => heard.push(type))
    swipe(-100, 400)
    pass(500, 50)
    swipe(0, 50)
    // The drag ends in a cancel, so a button on the page would not fire; the motionless touch ends
    // normally.
    expect(heard).toEqual(['touchcancel', 'touchend'])
  })

  test('one page stays, and pages that are no longer needed go with the view', () => {
    const { view, turns } = ring(3)
    view.datas = ['only']
    view.datas = []
    swipe(-500, 300)
    pass(12_000, 100)
    // Only one page is still in the content, but the view keeps all three for later datas. The two
    // outside are not reached through the content's children, so the view must destroy them
    // itself.
    expect([turns, view.moveX, view.content.children.length, view.pages.length]).toEqual([[0], 0, 1, 3])
    const { pages } = view
    view.node.destroy()
    expect(pages.some(p => p.isValid)).toBe(false)
  })
})

test('pages to leaf through are drawn when they come near, and refuse to go beyond their ends', () => {
  const drawn: number[] = []
  class Mission extends PageViewCell<number> {
    override onUpdate(): void {
      drawn.push(this.data)
    }
  }
  const Page = prefab(Mission, () => <Box width={600} height={200} />)
  class Host extends Cell {
    pages!: PageViewCtrl<number>
  }
  const Leaf = prefab(Host, view => (
    <Box>
      <Pages ref={view.pages} page={Page} width={600} height={200} />
    </Box>
  ))
  const { pages } = place.addChild(Leaf.create()).getComponent(Host)!
  const [seen, failed] = [[] as number[], [] as number[]]
  pages.cbOnChangeSelect = index => seen.push(index)
  pages.cbOnChangeSelectFail = index => failed.push(index)
  pages.datas = [10, 11, 12, 13, 14]
  // Only the page in view and its neighbour are drawn at first, and with nothing before page 0 the
  // left button is hidden.
  expect([drawn, pages.btnLeft!.active, pages.btnRight!.active]).toEqual([[10, 11], false, true])
  pages.selectIndex = 3
  pass(500, 50)
  // Page 3 brings its neighbours 2 and 4 with it. The order of drawing is left open, hence the
  // sort.
  expect(drawn.slice(2).sort()).toEqual([12, 13, 14])
  tap(pages.btnRight!)
  pass(500, 50)
  expect([seen, pages.selectIndex, pages.btnRight!.active]).toEqual([[3, 4], 4, false])
  swipe(-200, 400)
  pass(500, 50)
  pages.selectIndex = 7
  // The swipe at the last page asked for 5, and the code for 7. Both are reported as failed and
  // page 4 stays selected.
  expect(failed).toEqual([5, 7])
  pages.datas = [20, 21]
  pass(500, 50)
  // Page 4 no longer exists with two items, so the selection falls back to the last one, 1. Five
  // draws came before, so slice(5) holds the new ones.
  expect([pages.selectIndex, drawn.slice(5).sort()]).toEqual([1, [20, 21]])
  pages.datas = [30, 31, 32]
  // Surplus pages are switched off instead of destroyed, and they keep the data they last had.
  expect(pages.pageView.pages.map(p => [p.active, p.getComponent(Mission)!.data])).toEqual([
    [true, 30],
    [true, 31],
    [true, 32],
    [false, 13],
    [false, 14],
  ])
})

// A short way is ignored however fast, a middling one counts only if it is quick, and a long one
// counts at any speed: 250 units in a second do nothing, 301 in five seconds do.
test.each([
  [99, 10, ''],
  [150, 200, 'right'],
  [-150, 200, 'left'],
  [250, 1000, ''],
  [-301, 5000, 'left'],
])('a swipe of %i units in %i ms', (way, ms, expected) => {
  const node = place.addChild(new Node())
  node.setSize(1080, 200)
  let heard = ''
  node.addComponent(PageTouch, { leftCallback: () => (heard = 'left'), rightCallBack: () => (heard = 'right') })
  swipe(way, ms, 1)
  expect(heard).toBe(expected)
})

test('the sample window by touch: banners, tabs, pages and texts', async () => {
  const window = place.addChild(Samples.create()).getComponent(PageSamples)!
  await loaded()
  pass(100)
  const { tab, recipes, news, banners } = window
  expect([recipes.opened, news.node.active, tab.getCell(0)!.select]).toEqual([true, false, true])
  tap(recipes.pages.btnRight!)
  pass(500, 50)
  expect(recipes.pages.selectIndex).toBe(1)
  const cell = tab.getCell(1) as TabCell1
  tap(cell.node)
  // Leaves the texts time to run, so that the speech has been written out in full when it is read
  // below.
  pass(1500, 50)
  expect([recipes.node.active, news.opened, cell.selectNode!.active, cell.normalNode!.active]).toEqual([
    false,
    true,
    true,
    false,
  ])
  expect(news.cd.getComponent(Label)!.string).toBe('距离庆典结束还有01:02:04')
  expect([news.pop.string, news.pop.playing]).toEqual(['欢迎光临，今天想吃点什么？', false])
  const { node, lines } = news.text
  const link = lines[0]!.pieces.filter(p => p.click)[1]!
  // Positions of text pieces count from the left edge, those of the node from its middle, so half
  // the width is taken off. The 5 puts the finger inside the link and not on its border.
  const point = node.toWorld({ x: link.x + 5 - node.width / 2, y: 0 })
  input.down(0, point)
  input.up(0, point)
  expect(news.labChosen.string).toBe('2. 砂锅煲的做法')
  const box = banners.node.worldPosition
  input.down(0, box)
  for (let x = 0; x >= -500; x -= 50) input.move(0, { x: box.x + x, y: box.y })
  input.up(0, { x: box.x - 500, y: box.y })
  pass(500, 50)
  // The finger covered 500, and after the release the view went on by itself until it rested at
  // -840.
  expect(banners.moveX).toBe(-840)
})
