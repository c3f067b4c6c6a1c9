import { prefab, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { HoldRepeat } from '#game/base/ui/comp/HoldRepeat'
import type { MaterialCell } from '#game/play/bag/MaterialCell'
import { Area, Frame, ItemSpot, press, Text } from '#kit'

/** Five of them stand in a row of 880. */
export const MATERIAL = { width: 176, height: 200 }

/** An item of which some can be used up. `interval`: seconds between two pieces while the minus is held. */
export const materialCell = <Entry extends { selectNum: number }>(cell: new () => MaterialCell<Entry>, interval = 0) =>
  prefab(cell, view => (
    <Area {...MATERIAL}>
      <Area name="appear" {...MATERIAL}>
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
      </Area>
    </Area>
  ))
