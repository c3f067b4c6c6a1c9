import { prefab } from '#engine'
import { PositionView } from '#game/play/position/PositionView'
import { Area, Empty } from '#kit'

/** A page of the hero window. */
export default prefab(PositionView, () => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Empty centerX={0} centerY={0}>
      座位表还在排，大家都想挨着灶台
    </Empty>
  </Area>
))
