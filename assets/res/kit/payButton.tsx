import { type Label, type LayoutNode, local, type Node, prefab, type Sink, use } from '#engine'
import { CostCell1 } from '#game/base/util/cell/CostCell1'
import { STOPayBtn } from '#game/play/store/STOPayBtn'
import { press } from './button'
import { Image } from './image'
import { Cell } from './items'
import { RedDot } from './mark'
import { Area, type Place, Row } from './place'
import { skin } from './skin'
import { Text } from './text'

/** A price on a button. */
export const buttonPrice = prefab(CostCell1, view => (
  <Row gap={6}>
    <Image ref={view.icon} width={50} height={50} />
    <Text ref={view.labNum} look="button" size={30} />
  </Row>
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
