import { type LayoutNode, local, Mask, type Node, type PrefabLayout, ScrollView, type Sink, use } from '#engine'
import { FoldList as FoldListPart } from '#game/base/ui/comp/FoldList'
import type { FoldListCell } from '#game/base/ui/comp/FoldListCell'
import { FullList as FullListPart } from '#game/base/ui/comp/FullList'
import { List as ListPart } from '#game/base/ui/comp/List'
import { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import type { ListCell } from '#game/base/ui/comp/ListCell'
import { ListNested } from '#game/base/ui/comp/ListNested'
import { ScrollArrow } from '#game/base/ui/comp/ScrollArrow'
import { Area, type Flow, type FlowType, flowing, type Place } from './place'
import { Frame, type FrameName, skin } from './skin'

/** What the cells of that class show. */
type ItemOf<Cell> = Cell extends { data: infer Item } ? Item : never

interface Spaced extends Omit<Place, 'children'> {
  /** Between the cells, or [sideways, up and down]. */
  gap?: number | readonly [number, number]
  /** Around them, as in rows and columns. */
  pad?: Flow['pad']
}

function distances({ gap = 0, pad = 0 }: Spaced) {
  const [spaceX, spaceY] = typeof gap === 'number' ? [gap, gap] : gap
  const [top, side, bottom = top, left = side] = typeof pad === 'number' ? [pad, pad] : pad
  return { spaceX, spaceY, paddingTop: top, paddingRight: side, paddingBottom: bottom, paddingLeft: left }
}

interface Scrolling extends Spaced {
  /** Scrolls sideways. */
  horizontal?: boolean
  /** Shows an arrow while there is more to see. */
  arrow?: boolean
  /** Lies in a scroll view that moves the other way. */
  nested?: boolean
  /** Scrolls along behind the cells: shelves, lines between them. */
  behind?: LayoutNode
}

function scrolling(list: ReturnType<typeof use>, props: Scrolling): LayoutNode {
  const { horizontal = false, arrow: hinted, nested, behind, gap: _gap, pad: _pad, add = [], ...place } = props
  const arrow = local<Node>()
  return (
    <Area
      {...place}
      add={[
        use(ScrollView, { vertical: !horizontal, horizontal }),
        use(Mask),
        list,
        nested && use(ListNested, { reverse: !horizontal }),
        hinted && use(ScrollArrow, { arrow }),
        ...add,
      ]}
    >
      <Area name="content" anchorX={0} anchorY={1}>
        {behind}
      </Area>
      {hinted && <Hint node={arrow} horizontal={horizontal} />}
    </Area>
  )
}

const Hint = ({ node, horizontal }: { node: Sink<Node>; horizontal: boolean }): LayoutNode => (
  <Frame
    node={node}
    frame="arrow"
    scale={0.6}
    angle={horizontal ? 0 : -90}
    {...(horizontal ? { right: -12, centerY: 0 } : { bottom: -12, centerX: 0 })}
  />
)

export interface ListRowProps extends Place {
  /** Lies behind the content, as large as the cell. */
  frame?: FrameName
}

/**
 * The root of a list's cell, a row or a tile: `prefab(MailCell, view => <ListRow width={816} height={144} frame="row">…`
 * The cell keeps its place while its content comes in.
 */
export function ListRow({ frame, children, ...place }: ListRowProps): LayoutNode {
  const { width, height, anchorX, anchorY } = place
  return (
    <Area {...place}>
      <Area name="appear" {...{ width, height, anchorX, anchorY }} add={[frame && skin(frame)]}>
        {children}
      </Area>
    </Area>
  )
}

export interface ListProps<Cell extends ListCell> extends Scrolling {
  /** Views write `datas` and listen to "uiCellClick" and "uiSelectChange" on its node. */
  ref?: Sink<ListPart<ItemOf<Cell>>>
  cell: PrefabLayout<Cell>
  /** A touch selects a cell, which then shows its child "select". */
  select?: boolean
  /** Cells filled in one frame; fewer for large ones, more for small ones. */
  renderMax?: number
  /** Few cells stand centred; the view calls `updateLength` before it writes `datas`. */
  center?: Sink<ListAutoCenter>
}

/** A list that scrolls, for any number of items: `<List ref={view.list} cell={TaskCell} width={900} height={1100} />` */
export function List<Cell extends ListCell>({
  ref,
  cell,
  select,
  renderMax,
  center,
  ...props
}: ListProps<Cell>): LayoutNode {
  const part = use(
    ListPart<ItemOf<Cell>>,
    { ...distances(props), cellTemplate: cell, selectEnable: select, renderMax },
    ref,
  )
  return scrolling(part, { ...props, add: [center && use(ListAutoCenter, {}, center), ...(props.add ?? [])] })
}

export interface FoldListProps<Cell extends FoldListCell> extends Scrolling {
  ref?: Sink<FoldListPart<ItemOf<Cell>>>
  /** Anchored at its upper edge, so that it unfolds downwards. */
  cell: PrefabLayout<Cell>
  /** Several items can be open at once. */
  many?: boolean
}

/** A scrolling list whose items unfold. */
export function FoldList<Cell extends FoldListCell>({
  ref,
  cell,
  many = false,
  ...props
}: FoldListProps<Cell>): LayoutNode {
  return scrolling(
    use(FoldListPart<ItemOf<Cell>>, { ...distances(props), cellTemplate: cell, uniUnfold: !many }, ref),
    props,
  )
}

export interface FullListProps<Cell extends ListCell> extends Omit<Flow, 'children'> {
  ref?: Sink<FullListPart<ItemOf<Cell>>>
  cell: PrefabLayout<Cell>
  select?: boolean
  flow?: FlowType
}

/** A short list with a cell for each item, as long as they need: rewards, attributes, dots. */
export function FullList<Cell extends ListCell>({
  ref,
  cell,
  select,
  flow = 'row',
  add = [],
  ...props
}: FullListProps<Cell>): LayoutNode {
  const list = use(FullListPart<ItemOf<Cell>>, { cellTemplate: cell, selectEnable: select }, ref)
  return Area(flowing(flow, { ...props, add: [...add, list] }))
}
