import type { SweepLight } from '#game/base/ui/comp/SweepLight'
import { AttrCell } from '#game/base/util/cell/AttrCell'

/** An attribute whose light the page plays by itself: a turn to another page is no growth. */
export class BlessingAttrCell extends AttrCell {
  light!: SweepLight
}
