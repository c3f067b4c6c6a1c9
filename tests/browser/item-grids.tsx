/*
 * Shows rows of item cells for looking at, as a prefab whose view fills the fields of the
 * component. `start` picks an entry of `pages` by `page` and hands its titles and items to
 * sections that stand ready; sections without an entry are hidden. Page 2 has no entry there, so
 * that the item sections give way to a fixed panel, which `showCells` fills with costs, attributes
 * and grids. That step also adds gold and stones to the bag in `Game.data`.
 */
import { Component, type Label, type Node, prefab } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { Cell } from '#game/base/ui/comp/Cell'
import type { FullList as FullListPart } from '#game/base/ui/comp/FullList'
import type { AttrStep } from '#game/base/util/cell/AttrCell'
import type { AttrDuoCell } from '#game/base/util/cell/AttrDuoCell'
import type { Cost } from '#game/base/util/cell/costs'
import { GridTool } from '#game/base/util/grid/GridTool'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import {
  attrCell,
  attrDuoCell,
  attrStepCell,
  Column,
  costCell,
  costGridCell,
  FullList,
  ItemSpot,
  itemCell,
  itemNameCell,
  namedItemCell,
  ownedAndNeededCell,
  ownedCell,
  Panel,
  priceCell,
  Row,
  Screen,
  Cell as Single,
  Text,
} from '#kit'

/**
 * The open record lets samples carry further fields, such as `propHero` or `gradeHeroTid`, without
 * a complaint from the type check.
 */
type Item = ItemRecord & Record<string, unknown>
/**
 * One item per quality, in the order given, to be spread in front of the special cases of a
 * section.
 */
const all = (qualities: readonly number[], item: (quality: number) => Item) => qualities.map(item)

/**
 * The quality is part of the `tid`: quality 4 gives (4 + 1) * 100 + 11 = 511. `more` is spread
 * last, so it can add a state or replace what stands before it.
 */
const equip = (quality: number, more: object = {}): Item => ({ type: 2, tid: (quality + 1) * 100 + 11, ...more })
/**
 * Here the quality itself is the `tid`, which is why `badge(10001)` can name a badge outside the
 * run from 1 to 5.
 */
const badge = (quality: number, more: object = {}): Item => ({ type: 5, tid: quality, ...more })
/**
 * Level 60 unless `more` brings its own: `hero(10102, { level: 1 })` ends up at level 1.
 */
const hero = (tid: number, more: object = {}): Item => ({ type: 1, tid, level: 60, ...more })

/** Every kind of item, in each quality and state; three pages, `--args '{"page":1}'` shows the second. */
const pages: [title: string, items: Item[]][][] = [
  [
    [
      '货币',
      [
        [0, 500],
        [1, 123456],
        [9, 12345678],
        [16, 0],
        [88, 188],
        [27, 3000],
      ].map(([tid, num]) => ({ type: 0, tid: tid!, num })),
    ],
    [
      '道具',
      [
        { type: 3, tid: 100010, num: 5 },
        { type: 3, tid: 100023, num: 99 },
        { type: 3, tid: 100001, num: 45000 },
        { type: 3, tid: 100047, num: 5, expireTime: 1 },
        { type: 3, tid: 103402, num: 3 },
        { type: 3, tid: 103403 },
        { type: 3, tid: 103420 },
        { type: 3, tid: 103421, num: 2 },
        { type: 3, tid: 103430 },
        { type: 3, tid: 101341, num: 2 },
        { type: 3, tid: 999050 },
        { type: 3, tid: 999063 },
        { type: 3, tid: 999052, propHero: true },
        { type: 3, tid: 101356, num: 3, propHero: true },
      ],
    ],
    [
      '碎片',
      [310100, 310200, 320200, 330400, 300003, 300004, 300005].map((tid, i) => ({ type: 4, tid, num: 12 * i + 1 })),
    ],
    [
      '装备',
      [
        ...all([0, 1, 2, 3, 4, 5, 6], quality => equip(quality)),
        equip(3, { level: 3 }),
        equip(4, { level: 10, campMark: 2 }),
        equip(5, { level: 8, campMark: 3, grade: 1 }),
        equip(5, { level: 10, grade: 3, gradeHeroTid: 20201 }),
        equip(6, { level: 10, grade: 2, campMark: 5 }),
      ],
    ],
  ],
  [
    [
      '食灵',
      [
        hero(10101),
        hero(10102, { level: 1 }),
        hero(20203, { level: 100 }),
        hero(30105, { level: 120, shareLevel: 200 }),
        hero(40407, { level: 240 }),
        hero(50108),
        hero(60210, { level: 0, num: 3 }),
      ],
    ],
    [
      '徽章',
      [...all([1, 2, 3, 4, 5], quality => badge(quality)), badge(10001), badge(10008), badge(5, { lock: true })],
    ],
    [
      '香料',
      [
        ...all([2, 3, 4, 5], quality => ({ type: 6, tid: 1000 + quality * 100 + quality, level: quality * 2 - 4 })),
        { type: 6, tid: 900, num: 30 },
      ],
    ],
    ['灵器', [0, 1, 2, 3, 4, 5].map(i => ({ type: 7, tid: 5001 + i * 101, num: 1 + (i % 2) }))],
    ['宝物', [7000, 7104, 7210, 7301].map(tid => ({ type: 14, tid }))],
    ['载具', [8001, 8101, 8203].map((tid, level) => ({ type: 16, tid, level: level * 5 }))],
    [
      '家具',
      [
        { type: 13, tid: 6001 },
        { type: 13, tid: 6105, level: 3, camp: 3 },
        { type: 13, tid: 6203, level: 10, camp: 2, job: 1, heroProtoId: 20201 },
        { type: 13, tid: 6208, level: 5, job: 4 },
      ],
    ],
  ],
]

/** How the cells stand in windows, over a bag with some gold and few whetstones. */
class Sheet extends Component {
  /**
   * Index into `pages`, counted from 0. The value 2 lies past its end on purpose: it selects the
   * panel with the cells.
   */
  page = 0
  /**
   * `titles`, `lists` and `sections` run in parallel: the same index in all three belongs to one
   * section of the view.
   */
  titles: Label[] = []
  lists: FullListPart<CellItem | null>[] = []
  sections: Node[] = []
  cells!: Node
  /**
   * Empty places in the view; `showCells` puts a grid into them.
   */
  spots: Node[] = []
  named!: FullListPart<CellItem | null>
  /**
   * Five cells of different kinds, numbered in the order in which the view places them.
   */
  costs: Cell<Cost>[] = []
  costGrids!: FullListPart<Cost>
  /**
   * `attrs` and `steps` get the same data and differ in the cell that draws it.
   */
  attrs!: FullListPart<AttrStep>
  steps!: FullListPart<AttrStep>
  duo!: AttrDuoCell

  /**
   * Goes through the sections of the view and not through the data, so that left-over sections get
   * hidden: page 0 has four entries, and sections 4 to 6 disappear. On page 2 the fallback to an
   * empty list hides all seven.
   */
  start() {
    const sections = pages[this.page] ?? []
    this.sections.forEach((section, i) => {
      section.active = !!sections[i]
      if (!sections[i]) return
      this.titles[i]!.string = sections[i][0]
      this.lists[i]!.datas = sections[i][1]
      // The second section shows what a selected cell looks like. The data has to be there first,
      // as the index refers to it.
      if (i === 1) this.lists[i]!.selectIndex = 0
    })
    this.cells.active = this.page === 2
    if (this.page === 2) this.showCells()
  }

  /**
   * Fills the panel of page 2. The bag comes first, so that its contents are in place before a
   * cell is given a cost to show.
   */
  private showCells() {
    const { bag } = Game.data
    bag.wealth.addNew({ list: [{ tid: 0, num: 123456, uid: 'gold' }] })
    // With 7 in the bag, the cost of 5 below is covered and the one of 10 is not; the 123456 gold
    // likewise exceeds the 100000 asked for.
    bag.prop.addNew({ list: [{ tid: 100023, num: 7, uid: 'stones' }] })
    // The same equipment, `tid` 511 at level 5, stands in all three spots, so that the differences
    // to be seen come from the three calls that follow: an effect, gray, and no background.
    const [reward, gray, bare] = this.spots.map(spot => GridTool.addItemGrid(equip(4, { level: 5, campMark: 1 }), spot))
    reward!.showRwdEffect = true
    UITool.setNodeGray(gray!, true)
    bare!.hideBg()
    this.named.datas = [{ type: 3, tid: 100011, num: 10 }, hero(40407), { type: 2, tid: 511 }, { type: 14, tid: 7104 }]
    // One cost for five kinds of cell makes them comparable side by side. The parts are type,
    // `tid` and number, as in the item records: 100000 of type 0, `tid` 0.
    for (const cell of this.costs) cell.data = '0:0:100000'
    this.costGrids.datas = ['3:100023:5', '3:100023:10', '0:0:100000', '1:20201:1']
    // The third entry has no `next`, which covers an attribute without a following step. Three
    // views share this one array, so a change to it shows in all of them.
    const attrs = [
      { type: 1, value: 1200, next: 1320 },
      { type: 2, value: 15000, next: 16500 },
      { type: 5, value: 1250 },
    ]
    this.attrs.datas = attrs
    this.steps.datas = attrs
    this.duo.data = attrs
  }
}

/**
 * Seven sections are built, as many as the longest page has entries. `start` walks these, so an
 * eighth entry in `pages` would stay unseen until the length here grows too.
 */
export default prefab(Sheet, view => (
  <Screen>
    <Column top={40} centerX={0} gap={20} cross="start">
      {Array.from({ length: 7 }, (_, i) => (
        <Column node={view.sections[i]} gap={8} cross="start">
          <Text ref={view.titles[i]} look="heading" />
          <FullList ref={view.lists[i]} cell={itemCell} flow="grid" width={960} gap={18} select />
        </Column>
      ))}
    </Column>
    <Panel node={view.cells} width={960} top={60} centerX={0} gap={40}>
      <Row gap={40}>
        <ItemSpot node={view.spots[0]} />
        <ItemSpot node={view.spots[1]} />
        <ItemSpot node={view.spots[2]} />
      </Row>
      <FullList ref={view.named} cell={namedItemCell} gap={24} />
      <Row gap={48}>
        <Single of={costCell} ref={view.costs[0]} />
        <Single of={priceCell} ref={view.costs[1]} />
        <Single of={itemNameCell} ref={view.costs[2]} />
      </Row>
      <Row gap={48}>
        <Single of={ownedCell} ref={view.costs[3]} />
        <Single of={ownedAndNeededCell} ref={view.costs[4]} />
      </Row>
      <FullList ref={view.costGrids} cell={costGridCell} gap={24} />
      <FullList ref={view.attrs} cell={attrCell} flow="column" />
      <FullList ref={view.steps} cell={attrStepCell} flow="column" />
      <Single of={attrDuoCell} ref={view.duo} />
    </Panel>
  </Screen>
))
