import { type Component, type LayoutNode, type Node, type PrefabLayout, prefab, type Sink, use } from '#engine'
import { SweepLight } from '#game/base/ui/comp/SweepLight'
import { AttrCell } from '#game/base/util/cell/AttrCell'
import { AttrDuoCell } from '#game/base/util/cell/AttrDuoCell'
import { CostCell } from '#game/base/util/cell/CostCell'
import { CostCell1 } from '#game/base/util/cell/CostCell1'
import { CostCell2 } from '#game/base/util/cell/CostCell2'
import { CostCell3 } from '#game/base/util/cell/CostCell3'
import { CostCell4 } from '#game/base/util/cell/CostCell4'
import { CostGridCell } from '#game/base/util/cell/CostGridCell'
import { ItemGridCell } from '#game/base/util/grid/ItemGridCell'
import { PropCell } from '#game/play/bag/prop/PropCell'
import { PropRwdEffectCell } from '#game/play/bag/prop/PropRwdEffectCell'
import { Cost } from './cost'
import { Image } from './image'
import { ListRow } from './lists'
import { Area, type Place, Row } from './place'
import { Frame, skin } from './skin'
import { Text } from './text'

export interface CellProps<V extends Component> extends Omit<Place, 'children'> {
  /** One of the layouts below, or a window's own. */
  of: PrefabLayout<V>
  /** Views write its `data`. */
  ref?: Sink<V>
}

/** A single cell in a window: `<Cell of={costCell} ref={view.cost} bottom={24} centerX={0} />`. Lists take the layout. */
export function Cell<V extends Component>({ of, ref, ...place }: CellProps<V>): LayoutNode {
  const box = Area(place)
  return {
    ...box,
    include: of as unknown as PrefabLayout<Component>,
    ref: (ref as LayoutNode['ref'] | undefined) ?? null,
  }
}

export interface ItemSpotProps extends Omit<Place, 'children' | 'node'> {
  node: Sink<Node>
  size?: number
}

/** Where code puts an item's icon: `GridTool.addItemGrid(item, this.ctn)`. */
export const ItemSpot = ({ size = 144, ...place }: ItemSpotProps): LayoutNode => (
  <Area width={size} height={size} {...place} />
)

/** An item's icon; a list with `select` ticks it. */
export const itemCell = prefab(ItemGridCell, view => (
  <Area width={144} height={144}>
    <Area name="appear" width={144} height={144}>
      <ItemSpot node={view.ctn} />
    </Area>
    <Area name="select" active={false} width={144} height={144}>
      <Frame frame="veil" width={138} height={138} opacity={130} />
      <Frame frame="tick" scale={1.4} />
    </Area>
  </Area>
))

/** A reward that lights up while it can be claimed. */
export const rewardCell = prefab(PropRwdEffectCell, view => (
  <Area width={112} height={112}>
    <ItemSpot name="appear" node={view.ctn} size={112} />
  </Area>
))

/** An item's icon alone, for lists of rewards. */
export const propCell = prefab(PropCell, view => (
  <Area width={112} height={112}>
    <ItemSpot name="appear" node={view.ctn} size={112} />
  </Area>
))

/** An item's icon with its name below. */
export const namedItemCell = prefab(ItemGridCell, view => (
  <ListRow width={168} height={188}>
    <ItemSpot node={view.ctn} top={0} centerX={0} />
    <Text ref={view.labName} look="note" width={168} fit align="center" bottom={0} centerX={0} />
  </ListRow>
))

/** gold 80/120: what something costs, red if the player has less. */
export const costCell = prefab(CostCell, view => <Cost ref={view.icon} label={view.labNum} />)

/** gold 120: a price. */
export const priceCell = prefab(CostCell1, view => <Cost ref={view.icon} label={view.labNum} />)

/** gold 金币: what it is about. */
export const itemNameCell = prefab(CostCell2, view => <Cost ref={view.icon} label={view.labName} />)

/** gold 80: what the player owns. */
export const ownedCell = prefab(CostCell3, view => <Cost ref={view.icon} label={view.labNum} />)

/** The same, for dark pills. */
export const ownedCellOnDark = prefab(CostCell3, view => <Cost ref={view.icon} label={view.labNum} look="count" />)

/** gold 80 / 120, the owned amount standing out. */
export const ownedAndNeededCell = prefab(CostCell4, view => (
  <Row gap={6} node={view.target}>
    <Image ref={view.icon} width={50} height={50} />
    <Text ref={view.curNum} look="number" size={30} />
    <Text look="note">/</Text>
    <Text ref={view.needNum} />
  </Row>
))

/** The whole icon of what something costs, with 80/120 below. */
export const costGridCell = prefab(CostGridCell, view => (
  <Area width={144} height={184}>
    <ItemSpot node={view.ctn} top={0} centerX={0} />
    <Text ref={view.labNum} size={26} bottom={0} centerX={0} />
  </Area>
))

/** One attribute: picture, name, value. */
export const attrCell = prefab(AttrCell, view => (
  <Area width={400} height={56} add={[skin('row')]}>
    <Image ref={view.imgType} width={40} height={40} left={16} centerY={2} />
    <Text ref={view.labType} left={68} centerY={2} />
    <Text ref={view.labValue} right={20} centerY={2} add={[use(SweepLight, {}, view.sweepLight)]} />
  </Area>
))

/** One attribute and what it will become. */
export const attrStep = (width: number) =>
  prefab(AttrCell, view => (
    <Area width={width} height={56}>
      <Area node={view.imgBg} width={width} height={56} add={[skin('row')]} />
      <Image ref={view.imgType} width={40} height={40} left={16} centerY={2} />
      <Text ref={view.labType} left={68} centerY={2} />
      <Row right={20} centerY={2}>
        <Text ref={view.labValue} add={[use(SweepLight, {}, view.sweepLight)]} />
        {/* Without a next value the present one takes its place. */}
        <Area node={view.arrow} width={188} height={42}>
          <Frame frame="arrow" width={40} height={42} left={30} />
          <Text ref={view.labNext} look="good" right={0} centerY={0} />
        </Area>
      </Row>
    </Area>
  ))

export const attrStepCell = attrStep(560)

/** Two attributes side by side. */
export const attrDuoCell = prefab(AttrDuoCell, view => (
  <Area width={824} height={56}>
    <Cell of={attrCell} ref={view.cells[0]} x={-212} />
    <Cell of={attrCell} ref={view.cells[1]} x={212} />
  </Area>
))
