import { type LayoutNode, type Node, type PrefabLayout, prefab, type Sink } from '#engine'
import type { ListCell } from '#game/base/ui/comp/ListCell'
import type { BagItemCell } from '#game/play/bag/BagItemCell'
import { Area, Empty, ItemSpot, List, type ListProps, ListRow } from '#kit'

/** The room of a page. */
export const PAGE = { width: 936, height: 1184 }
/** Five cells in a row. */
export const CELL = 180

/** An item without anything else. */
export const itemIn = <Cell extends BagItemCell>(cell: new () => Cell) =>
  prefab<BagItemCell>(cell, view => (
    <ListRow width={CELL} height={CELL}>
      <ItemSpot node={view.ctn} size={160} />
    </ListRow>
  )) as PrefabLayout<Cell>

interface BagGridProps<Cell extends ListCell> {
  view: { list: ListProps<Cell>['ref']; empty: Sink<Node> }
  cell: PrefabLayout<Cell>
  /** What to say when nothing is owned. */
  empty: string
}

/** A page of the bag: all items of a kind. */
export const BagGrid = <Cell extends ListCell>({ view, cell, empty }: BagGridProps<Cell>): LayoutNode => (
  <Area {...PAGE}>
    <List ref={view.list} cell={cell} {...PAGE} gap={[7, 8]} pad={[8, 4]} renderMax={10} />
    <Empty node={view.empty}>{empty}</Empty>
  </Area>
)
