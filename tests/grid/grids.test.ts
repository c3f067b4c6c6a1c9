/*
 * Checks how items look inside a container and how they react to touch. `show` puts a record into
 * the shared `box`, and `seen` turns the resulting node tree into a list of pictures and texts
 * with their places, which the tables of cases compare. Further tests cover reuse, scaling, leaks,
 * taps and the cell that wraps a grid. `box` lives through the whole file and is emptied after
 * each test, so a test that changes its size has to put that back.
 */
import { afterEach, beforeAll, describe, expect, it, vi } from 'vitest'
import { Label, type Node, Node as SceneNode, Sprite, TouchType } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { UILayer } from '#game/base/ui/UILayer'
import { GridTool, type Shown } from '#game/base/util/grid/GridTool'
import type { HeroGrid } from '#game/base/util/grid/heroGrids'
import { ItemGridCell } from '#game/base/util/grid/ItemGridCell'
import { MusicTool } from '#game/base/util/MusicTool'
import { VehicleTipMan } from '#game/play/master/vehicle/VehicleTipMan'
import { encodeFile } from '../../content/write-tables'
import { counts, Game, loaded, pass, press, release, startGame, tap } from '../ui/game'

const item = (id: number, icon: string | number, more: object = {}) => ({
  id,
  name: `名${id}`,
  icon,
  quality: 3,
  ...more,
})

/**
 * The rows refer to one another, so ids can't be changed singly. Prop 4 leads through the
 * decoration row to title 9, fragment 1 to hero 101, spice 1 to field 5, and crates 11 to 13 find
 * their type in the table of boxes.
 */
const world = {
  [TplType.Wealth]: [item(0, 'gold'), item(27, 'pig')],
  [TplType.Prop]: [
    item(1, 'salt', { type: 1, quality: 6 }),
    item(2, 'gift', { type: 4 }),
    item(3, 'any', { type: 60 }),
    item(4, 'card', { type: 6 }),
    ...[1, 2, 3].map(n => item(10 + n, 'crate', { type: 17 })),
  ],
  [TplType.EquipBox]: [1, 2, 3].map(n => ({ id: 10 + n, type: n })),
  [TplType.VirtualHero]: [{ id: 3, star: 7, camp: 2 }],
  [TplType.DecorateActiveItem]: [{ id: 4, type: 4, itemId: 9 }],
  [TplType.Title]: [{ id: 9, name: '食神', lineColor: '3b1f5c' }],
  [TplType.Hero]: [item(101, 'noodle', { star: 7, camp: 3, protoId: 100 })],
  [TplType.Fragment]: [
    item(1, 'x', { type: 0, star: 3, camp: 1, mergeHeroId: 101 }),
    item(2, 'x', { type: 1, star: 0, camp: 0, mergeHeroId: 0 }),
  ],
  [TplType.Equip]: [item(1, 'pan', { elite: 0 })],
  [TplType.Badge]: [item(1, 'star', { level: 4 })],
  [TplType.Spices]: [item(1, 'chili', { pos: 5 }), item(2, 'dust', { pos: 0 })],
  [TplType.SpicesField]: [{ id: 5, pos: '辣' }],
  [TplType.Spirit]: [item(1, 'lid')],
  [TplType.Treasure]: [item(1, 350, { level: 0 })],
  [TplType.Vehicle]: [item(1, 'cart')],
  [TplType.Furniture]: [item(1, 'sofa')],
}

let box: Node

beforeAll(async () => {
  // The fixture's pictures exist only by name.
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockImplementation(() => {})
  await startGame()
  await loaded()
  Game.tpl.parse(encodeFile(Object.entries(world).map(([name, rows]) => [name, { rows }])))
  box = UILayer.getIns().layer.addChild(new SceneNode('box'))
  // The grids of most kinds below appear at their natural size in this box, which keeps scaling
  // out of the other tests.
  box.setSize(164, 164)
})

afterEach(() => {
  box.destroyAllChildren()
  // Destroying the children leaves listeners on the box itself, and one of the tap tests adds one.
  box.listeners.clear()
})

/**
 * One decimal is enough to tell places apart and hides the noise of fractions.
 */
const round = (n: number) => Math.round(n * 10) / 10

/** What one sees of a grid, back to front: pictures by the end of their path, texts in quotes, each with its place. */
function seen(grid: Node): string[] {
  const found: string[] = []
  const visit = (node: Node, x: number, y: number) => {
    // An inactive node hides everything below it, so the walk must stop before the children.
    if (!node.active) return
    // A picture counts by the address it was asked to load, because the file behind it need not
    // exist.
    const url = node.getComponent(Sprite) && node.getComponent(NativeImg)?.url
    const text = node.getComponent(Label)?.string
    // Places are sums of offsets from the grid's own origin. Scale is not taken into account.
    const place = `@${round(x)},${round(y)}`
    // Shortens the path: `img/base/atlas/hero/camp2` becomes `hero/camp2`, while `img/icon/noodle`
    // loses only `img/`.
    if (url) found.push(`${url.replace(/^img\/(base\/atlas\/)?/, '')}${place}`)
    if (text) found.push(`"${text}"${place}`)
    for (const child of node.children) visit(child, x + child.x, y + child.y)
  }
  visit(grid, 0, 0)
  return found
}

const show = (shown: Shown) => GridTool.addItemGrid(shown, box)
/**
 * The first two entries are the frame and the picture of the item, which have a test of their own.
 * What remains are the marks on top.
 */
const marks = (shown: object) => seen(show(shown as ItemRecord)).slice(2)

describe('each kind shows what matters about it', () => {
  const square = '纯白@-62,62'
  // The lists are compared in drawing order, so a mark that slips behind another fails too. Stars
  // are centred: star 7 gives two pictures at -9 and 9, star 3 gives three at -18, 0 and 18. Camp
  // 0 and star 0, as on the fragment of choice, must leave no mark at all.
  it.each<[string, object, string[]]>([
    ['a count', { type: 0, tid: 0, num: 123456 }, ['"123K"@68,-75']],
    ['no count for one', { type: 0, tid: 0, num: 1 }, []],
    ['savings', { type: 0, tid: 27 }, ['activity/atlas/stored/jbh2@-24,46', '"储蓄"@-50,54']],
    ['a timed prop', { type: 3, tid: 1, expireTime: 5 }, ['item_time@-52,52']],
    ['a random gift', { type: 3, tid: 2 }, ['item_tag@-34,56', '"随机"@-57,62']],
    ['a crate with a choice', { type: 3, tid: 11 }, ['item_tag@-34,56', '"自选"@-57,62']],
    ['a crate of four', { type: 3, tid: 12 }, []],
    ['a random crate', { type: 3, tid: 13 }, ['item_tag@-34,56', '"随机"@-57,62']],
    ['a title', { type: 3, tid: 4 }, ['"食神"@0,-2']],
    [
      'a prop for any hero',
      { type: 3, tid: 3 },
      [square, 'hero/camp2@-55,55', 'hero/star3@-9,-82', 'hero/star3@9,-82'],
    ],
    [
      'the same in the form of a hero',
      { type: 3, tid: 3, propHero: true },
      ['hero/camp2@-64,64', 'hero/star3@-9,-82', 'hero/star3@9,-82'],
    ],
    [
      'a hero',
      { type: 1, tid: 101, level: 50 },
      ['hero/camp3@-64,64', 'hero/star3@-9,-82', 'hero/star3@9,-82', '"50"@78,40'],
    ],
    [
      'a hero without a level, though others lend one',
      { type: 1, tid: 101, shareLevel: 9 },
      ['hero/camp3@-64,64', 'hero/star3@-9,-82', 'hero/star3@9,-82'],
    ],
    [
      'a fragment',
      { type: 4, tid: 1 },
      ['icon/noodle@0,0', square, 'hero/camp1@-52,52', 'hero/star3@-18,-76', 'hero/star3@0,-76', 'hero/star3@18,-76'],
    ],
    ['a fragment of choice', { type: 4, tid: 2 }, []],
    ['plain equipment', { type: 2, tid: 1 }, []],
    [
      'marked equipment',
      { type: 2, tid: 1, level: 3, campMark: 4 },
      ['grid/qianghuadi@35,62', '"+3"@75,57', square, 'hero/camp4@-52,52'],
    ],
    [
      'equipment made for a hero, whose head takes the place of the camp',
      { type: 2, tid: 1, campMark: 4, grade: 2, gradeHeroTid: 101 },
      [square, 'hero/kuang@-52,52', 'icon/noodle@-52,52', '"T2"@75,-65', 'grid/elite3@-54,-54'],
    ],
    ['a locked badge', { type: 5, tid: 1, lock: true }, ['grid/qianghuadi@35,62', '"+4"@80,57', 'suo3@-58,52']],
    ['a spice', { type: 6, tid: 1 }, ['hero/spices/atlas/xljb@-52,-52', '"辣"@-52,-57']],
    ['a material for spices, which fits no slot', { type: 6, tid: 2, num: 2 }, ['"2"@68,-75']],
    ['a vehicle', { type: 16, tid: 1, level: 2 }, ['grid/qianghuadi@35,62', '"+2"@80,57']],
    [
      'furniture',
      { type: 13, tid: 1, job: 2, camp: 1, heroProtoId: 100 },
      ['job2@0,-53', square, 'hero/camp1@-52,52', 'touxiangkuang@53,-53', 'icon/headnoodle@53,-53'],
    ],
  ])('%s', (_, record, expected) => {
    expect(marks(record)).toEqual(expected)
  })

  // Wealth has a row with tid 0, and `??` keeps that 0 where `||` would turn it into 1. Each kind
  // must show the number exactly once, neither dropping it nor drawing it twice.
  it.each([0, 1, 2, 3, 4, 5, 6, 7, 13, 14, 16])('how many there are of kind %i', type => {
    expect(
      marks({ type, tid: { 0: 0, 1: 101 }[type] ?? 1, num: 6 }).filter(mark => mark.startsWith('"6"')),
    ).toHaveLength(1)
  })

  it('frames and pictures by kind', () => {
    // Covers what `marks` cuts off. The name of the picture depends on the kind: equipment `pan`
    // becomes `equippan`, vehicle `cart` becomes `zjcart`, the treasure's 350 becomes `head3.5`,
    // and a fragment that belongs to no hero takes a common picture.
    const faces = [
      { type: 1, tid: 101 },
      { type: 2, tid: 1 },
      { type: 4, tid: 2 },
      { type: 14, tid: 1 },
      { type: 16, tid: 1 },
    ].map(record => seen(show(record)).slice(0, 2).join(' '))
    expect(faces).toEqual([
      'grid/hero_grid3@0,0 icon/noodle@0,0',
      'grid/item_grid3@0,0 icon/equippan@0,0',
      'grid/item_grid3@0,0 icon/suipian_Q3ZX@0,0',
      'grid/item_grid3@0,0 icon/head3.5@0,0',
      'grid/item_grid3@0,0 icon/zjcart@0,0',
    ])
  })

  it('colours a lent level', () => {
    // The lent level of 200 replaces the hero's own 50 and has its own colour. A hero without an
    // own level shows none, as the case in the table above demands.
    const { labHeroLevel } = show({ type: 1, tid: 101, level: 50, shareLevel: 200 } as Shown) as HeroGrid
    expect([labHeroLevel?.string, labHeroLevel?.node.color]).toEqual(['200', '#2DFDFF'])
  })
})

describe('a container', () => {
  it('keeps its grid for items of one kind, without marks of the item before', () => {
    // This prop leaves a camp, stars and a count behind. The next prop gets the very same grid, so
    // whatever it doesn't set itself has to be cleared.
    const first = show({ type: 3, tid: 3, num: 5 })
    expect(show({ type: 3, tid: 1 })).toBe(first)
    expect(marks({ type: 3, tid: 1 })).toEqual([])
    show({ type: 0, tid: 27 })
    expect(marks({ type: 0, tid: 0 })).toEqual([])
    show({ type: 2, tid: 1, level: 1, grade: 1, gradeHeroTid: 101, campMark: 1 } as Shown)
    expect(marks({ type: 2, tid: 1 })).toEqual([])
    // Equipment needs a grid of another kind. The old one has to be destroyed and not just
    // covered, or the box would hold two children.
    expect(first.isValid).toBe(false)
    expect(box.children).toHaveLength(1)
  })

  it('scales the grid to its size, or to another one', () => {
    box.setSize(82, 82)
    const grid = show({ type: 0, tid: 0 })
    GridTool.addItemGrid({ type: 0, tid: 27 }, box, 164, 164)
    // A box half as wide gives 82 / 164 = 0.5. The later call with an explicit size must not
    // change the scale of the grid made first.
    expect(grid.scale).toBe(0.5)
    // Hero grids have a natural width of 186, so 372 doubles them.
    expect(GridTool.addItemGrid({ type: 1, tid: 101 }, box, 372, 186).scaleX).toBe(2)
    // The clean-up after each test doesn't restore the size.
    box.setSize(164, 164)
  })

  it('leaks nothing when grids come, change and go', () => {
    const everything = () => {
      for (const type of [0, 1, 2, 3, 4, 5, 6, 14, 16, 13]) {
        // Each type differs from the one before, so the box has to exchange its content at each
        // step.
        const grid = show({ type, tid: { 0: 27, 1: 101 }[type] ?? 1, level: 3 } as Shown)
        grid.showRwdEffect = true
        // Switching on twice must not create a second effect, which a single switching off would
        // then leave behind.
        grid.showRwdEffect = true
        grid.showRwdEffect = false
      }
      // Taking the grid out of the box doesn't destroy it; that is left to the caller.
      GridTool.removeGrid(box)?.destroy()
    }
    // The first round fills whatever is loaded once and kept. Only after that can equal counts
    // show that a round leaves nothing behind.
    everything()
    const before = counts()
    everything()
    expect(counts()).toEqual(before)
  })
})

describe('a tap', () => {
  // The spies are set while the tests are collected and serve the whole group. `playSound` still
  // runs, while the vehicle's tip is replaced and never opens.
  const sounds = vi.spyOn(MusicTool, 'playSound')
  const vehicleTip = vi.spyOn(VehicleTipMan.getIns(), 'open').mockImplementation(() => {})
  afterEach(() => {
    sounds.mockClear()
  })

  it('sounds and opens the tip of the kind, but nothing for heroes', () => {
    const toast = vi.spyOn(Game.msg, 'sendCli')
    tap(show({ type: 1, tid: 101 }))
    // A hero gives the sound of a tap, but no message may go out to the client.
    expect([sounds.mock.calls, toast.mock.calls]).toEqual([[['btn_box']], []])
    const grid = show({ type: 16, tid: 1 })
    tap(grid)
    expect(vehicleTip.mock.calls).toEqual([[{ from: 0, vehicleData: grid.data }]])
  })

  it('is only felt when clicks are off, and goes through when touches are off', () => {
    const below = vi.fn()
    // Listening on the parent shows whether a touch gets past the grid.
    box.on(TouchType.End, below)
    const grid = show({ type: 0, tid: 0 })
    grid.clickEnabled = false
    press(grid)
    pass(120)
    // With clicks off the content still shrinks under the finger, but the release makes no sound.
    expect(grid.ctn.scale).toBeCloseTo(0.9)
    release(grid)
    pass(300)
    expect([grid.ctn.scale, sounds.mock.calls.length, below.mock.calls.length]).toEqual([1, 0, 1])

    grid.clickEnabled = true
    grid.touchEnabled = false
    press(grid)
    pass(120)
    release(grid)
    // With touches off the grid neither shrinks nor sounds, and the touch hits the box itself. The
    // target tells this apart from an event that merely rose from the grid.
    expect([grid.ctn.scale, sounds.mock.calls.length, below.mock.calls[1]?.[0].target]).toEqual([1, 0, box])

    grid.touchEnabled = true
    // Switching touches off and on again must not lose the shrinking.
    expect(grid.touchScale).toBe(true)
    tap(grid)
    expect(sounds).toHaveBeenCalledTimes(1)
  })
})

it('a cell shows an item, a record that carries one, or nothing', () => {
  const cell = box.addComponent(ItemGridCell)
  cell.ctn = box.addChild(new SceneNode())
  cell.labName = box.addChild(new SceneNode()).addComponent(Label)
  // The order matters: the two empty cases follow full ones, so they show that the old name and
  // grid are removed. `itemData: null` has to count as empty and not be taken for an item itself.
  const shown = [{ type: 0, tid: 0 }, { itemData: { type: 0, tid: 27 } }, { itemData: null }, null].map(data => {
    cell.data = data
    return [cell.labName?.string, cell.ctn.children.length]
  })
  expect(shown).toEqual([
    ['名0', 1],
    ['名27', 1],
    ['', 0],
    ['', 0],
  ])
  // The cell sits on the shared box, and the clean-up removes only children and listeners, so it
  // has to go here.
  cell.destroy()
})
