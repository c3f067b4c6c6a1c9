import { prefab } from '#engine'
import { FurAttrCell } from '#game/play/heroRoom/roomTool/FurAttrCell'
import { Area, attrCell, Cell } from '#kit'

/** One attribute that furniture gives. */
export const furAttrCell = prefab(FurAttrCell, view => (
  <Area width={400} height={56}>
    <Cell of={attrCell} ref={view.attr} />
  </Area>
))
