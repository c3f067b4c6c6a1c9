import { prefab } from '#engine'
import { PositionSetPlayerCell } from '#game/play/position/PositionSetPlayerCell'
import { Area, Image } from '#kit'

/** What a leader brings along: `<Cell of={gearSlot} ref={view.hallow} />` */
export const gearSlot = prefab(PositionSetPlayerCell, view => (
  <Area width={96} height={96}>
    <Image ref={view.bg} url="img/position/set/atlas/hallow_frame" width={96} height={96} />
    <Image ref={view.icon} width={68} height={68} />
    <Image ref={view.add} width={48} height={48} />
  </Area>
))
