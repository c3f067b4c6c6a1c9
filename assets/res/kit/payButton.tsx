import { type Label, type LayoutNode, local, type Node, prefab, type Sink, use } from '#engine'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { CostCell1 } from '#game/base/util/cell/CostCell1'
import { STOPayBtn } from '#game/play/store/STOPayBtn'
import { press } from './button'
import { Cell } from './cells'
import { Cost } from './cost'
import { RedDot } from './mark'
import { Area, type Place, Row } from './place'
import { skin } from './skin'
import { Text } from './text'

/** A price on a button. */
export const buttonPrice = prefab(CostCell1, view => (
  <Cost ref={view.icon} label={view.labNum} look="button" size={30} />
))

const quietPrice = prefab(CostCell1, view => (
  <Cost ref={view.icon} label={view.labNum} look="buttonQuiet" size={28} iconSize={44} />
))

export interface PayButtonProps extends Omit<Place, 'children'> {
  /** Views call `init` with the offer. */
  ref?: Sink<STOPayBtn>
}

/** The button of everything that is bought: `<PayButton ref={view.btnBuy} />` */
export function PayButton({ ref, width = 208, add = [], ...place }: PayButtonProps): LayoutNode {
  const [labCost, costCell, ndDot] = [local<Label>(), local<CostCell1>(), local<Node>()]
  const pay = use(STOPayBtn, { labCost, costCell, ndDot }, ref)
  return (
    <Area height={92} {...place} width={width} add={[skin('button'), press(), pay, ...add]}>
      <Text ref={labCost} look="button" size={30} width={width - 32} fit align="center" y={5} />
      <Cell of={buttonPrice} ref={costCell} y={5} />
      <RedDot node={ndDot} active={false} right={-2} top={-4} />
    </Area>
  )
}

export interface PriceButtonProps extends Omit<Place, 'children'> {
  ref?: Sink<ScaleBtn>
  /** The price; views hide it where words stand in its place. */
  price: Sink<CostCell1>
  /** Words beside the price, or in its place. */
  label?: Sink<Label>
  kind?: 'main' | 'quiet'
  /** Fixed words beside the price. */
  children?: string
}

/** A button with a price on it, whose purchase is the view's own affair. */
export const PriceButton = ({
  ref,
  price,
  label,
  kind = 'main',
  width = 240,
  children,
  add = [],
  ...place
}: PriceButtonProps): LayoutNode => (
  <Area
    height={84}
    {...place}
    width={width}
    add={[skin(kind === 'main' ? 'button' : 'buttonQuiet'), press(ref), ...add]}
  >
    <Row gap={8} y={5}>
      <Cell of={kind === 'main' ? buttonPrice : quietPrice} ref={price} />
      {(label || children) && (
        <Text ref={label} look={kind === 'main' ? 'button' : 'buttonQuiet'} size={28}>
          {children}
        </Text>
      )}
    </Row>
  </Area>
)
