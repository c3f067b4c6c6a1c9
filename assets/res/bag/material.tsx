import { type LayoutNode, type Node, prefab, type Sink, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { HoldRepeat } from '#game/base/ui/comp/HoldRepeat'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { MaterialCell } from '#game/play/bag/MaterialCell'
import type { Material } from '#game/play/bag/materials'
import { Area, Button, Frame, ItemSpot, ListRow, press, Text } from '#kit'

/** Five of them stand in a row of 880. */
export const MATERIAL = { width: 176, height: 200 }

/** An item of which some can be used up. `interval`: seconds between two pieces while the minus is held. */
export const materialCell = <Entry extends Material>(cell: new () => MaterialCell<Entry>, interval = 0) =>
  prefab(cell, view => (
    <ListRow {...MATERIAL}>
      <ItemSpot node={view.ctn} top={8} centerX={0} add={[use(HoldDownClick)]} />
      <Frame node={view.mask} frame="veil" width={138} height={138} opacity={110} top={11} centerX={0} />
      <Frame
        node={view.minus}
        frame="minus"
        width={64}
        height={67}
        right={2}
        top={0}
        add={[press(), use(HoldRepeat, { interval, endStep: true }, view.less)]}
      />
      <Text ref={view.labNum} look="note" bottom={8} centerX={0} />
    </ListRow>
  ))

interface PickButtonsProps {
  node?: Sink<Node>
  cancel: Sink<ScaleBtn>
  more: Sink<ScaleBtn>
  sure: Sink<ScaleBtn>
}

/** Below materials. No button moves when the first appears: a second tap means what the first one meant. */
export const PickButtons = ({ node, cancel, more, sure }: PickButtonsProps): LayoutNode => (
  <Area node={node} width={5 * MATERIAL.width} height={104}>
    <Button ref={cancel} kind="quiet" left={8} centerY={0}>
      快速取消
    </Button>
    <Button ref={more} kind="quiet">
      快速选择
    </Button>
    <Button ref={sure} right={8} centerY={0}>
      确认强化
    </Button>
  </Area>
)
