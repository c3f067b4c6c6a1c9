import type { LayoutNode } from '#engine'
import { Area, Frame, Image, type Place, skin, Text } from '#kit'

interface SlotProps extends Omit<Place, 'children'> {
  /** Side of the square. */
  size?: number
  /** 0 to 8 colours the frame; without one the slot is an empty hollow. */
  quality?: number
  icon?: string
  /** The count in the corner. */
  children?: string | number
  /** A plus that invites to put something in. */
  plus?: boolean
}

/** An item as it looks in the game, where code puts its icon into an `ItemSpot`. */
export const Slot = ({ size = 144, quality, icon, children, plus, ...place }: SlotProps): LayoutNode => (
  <Area
    {...place}
    width={size}
    height={size}
    add={[skin(quality === undefined ? 'slot' : `img/base/atlas/grid/item_grid${quality}`)]}
  >
    {icon && <Image url={icon} width={size} height={size} />}
    {plus && <Frame frame="plus" width={size * 0.42} height={size * 0.44} />}
    {children !== undefined && (
      <Text look="count" size={Math.max(24, Math.round(size * 0.19))} right={size * 0.085} bottom={size * 0.045}>
        {children}
      </Text>
    )}
  </Area>
)
