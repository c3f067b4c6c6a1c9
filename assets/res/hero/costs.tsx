import { prefab } from '#engine'
import { HeroCostCell } from '#game/play/hero/upStar/HeroCostCell'
import { Area, Frame, ItemSpot, press, Text } from '#kit'

const SIZE = 144

/** A place for heroes that pay for something: `<Cell of={heroCostSlot} ref={view.heroCostCells[0]} />`. */
export const heroCostSlot = prefab(HeroCostCell, view => (
  <Area width={220} height={224} add={[press()]}>
    <Area width={SIZE} height={SIZE} top={0} centerX={0}>
      <ItemSpot node={view.ctn} size={SIZE} />
      <Area node={view.grid} width={SIZE} height={SIZE}>
        <Frame frame="veil" width={SIZE - 8} height={SIZE - 8} opacity={110} />
        <Frame frame="plus" width={60} height={62} />
      </Area>
    </Area>
    <Text ref={view.labName} look="note" size={24} width={220} fit align="center" top={148} centerX={0} />
    <Text ref={view.labNum} size={28} bottom={0} centerX={0} />
  </Area>
))
