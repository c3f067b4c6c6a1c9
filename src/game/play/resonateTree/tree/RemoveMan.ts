/*
 * Gives the dialog that confirms a hero's removal its prefab, its layer and a dark backdrop behind
 * it.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RemoveView } from './RemoveView'

/** Asks before a hero leaves its seat. */
export class RemoveMan extends SingleUIMan<RemoveView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'resonateTree/Remove', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
