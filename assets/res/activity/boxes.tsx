import type { Fields, LayoutNode, Sink } from '#engine'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { BoxPage } from '#game/play/activity/BoxPage'
import { Area, Bubble, Column, FullList, itemCell, PrizeBox, Progress, Row, skin, Text } from '#kit'

const BAR = 780

interface BoxBarProps {
  view: Pick<Fields<BoxPage>, 'boxes' | 'prizeTip' | 'prizes'>
  bar: Sink<ProgressBar>
  /** Where the boxes stand; the last one is the bar's end. */
  steps: readonly number[]
  /** What is written below a box. */
  words?: (step: number) => string
  top: number
}

/** A bar with boxes on it, and what is in the one that was touched: that lies over whatever stands below, so this comes last. */
export const BoxBar = ({ view, bar, steps, words = String, top }: BoxBarProps): LayoutNode[] => [
  <Area width={1040} height={210} top={top} centerX={0} add={[skin('panel')]}>
    <Progress ref={bar} width={BAR} height={28} x={-20} y={16} />
    {steps.map((step, index) => (
      <Column gap={0} x={(step / steps.at(-1)! - 0.5) * BAR - 20} y={4}>
        <PrizeBox ref={view.boxes[index]!} />
        <Text look="note" size={24}>
          {words(step)}
        </Text>
      </Column>
    ))}
  </Area>,
  <Area node={view.prizeTip} active={false} width={600} height={200} scale={0.85} top={top + 192}>
    <Bubble arrow="up" top={0} centerX={0}>
      <Row>
        <FullList ref={view.prizes} cell={itemCell} gap={12} />
      </Row>
    </Bubble>
  </Area>,
]
