import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GoumaiView } from './GoumaiView'

/** Asks how many of something to buy, for every seller of more than one. */
export class GoumaiMan extends SingleUIMan<GoumaiView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'shop/goumai', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
