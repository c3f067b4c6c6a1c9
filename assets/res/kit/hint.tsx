import { type LayoutNode, use } from '#engine'
import { GuideNodeComp } from '#game/play/guide/GuideNodeComp'
import { Area, type Place } from './place'
import { skin } from './skin'
import { Text } from './text'
import { palette } from './theme'

/** Stands below a popup that a touch beside it closes, on a ground that keeps what lies behind out of the words. */
export const CloseHint = (props: Omit<Place, 'children'>): LayoutNode => (
  <Area width={272} height={56} bottom={-84} centerX={0} {...props}>
    <Area left={0} right={0} top={0} bottom={0} color={palette.shade} opacity={190} add={[skin('whiteRound')]} />
    <Text look="onDark">点击空白处关闭</Text>
  </Area>
)

/** A place that the tutorial points at. */
export const guideKey = (key?: string) => !!key && use(GuideNodeComp, { guideKey: key })
