import type { LayoutNode } from '#engine'
import type { Place } from './place'
import { Text } from './text'

/** Stands on the dark ground below a popup that a touch beside it closes. */
export const CloseHint = (props: Omit<Place, 'children'>): LayoutNode => (
  <Text look="onDark" bottom={-72} centerX={0} {...props}>
    点击空白处关闭
  </Text>
)
