/*
 * Stacks a quantity stepper, optional extra content and a confirm button inside the common item
 * tip, all bound to one view.
 */
import type { Children, Fields, LayoutNode } from '#engine'
import type { CountTipView } from '#game/play/bag/CountTipView'
import { Button, ItemTip, type ItemTipProps, ListBox, Stepper, TIP_WIDTH } from '#kit'

interface CountTipProps {
  /**
   * The tip's own fields together with the stepper and the button, since the same object serves
   * both.
   */
  view: ItemTipProps['view'] & Pick<Fields<CountTipView<never>>, 'picker' | 'sure'>
  button?: string
  children?: Children
}

/** An item with a quantity to pick and one button. */
export const CountTip = ({ view, button = '确定', children }: CountTipProps): LayoutNode => (
  <ItemTip view={view}>
    <ListBox width={TIP_WIDTH} pad={[24, 16, 20, 16]}>
      <Stepper ref={view.picker} width={704} />
    </ListBox>
    {children}
    <Button ref={view.sure}>{button}</Button>
  </ItemTip>
)
