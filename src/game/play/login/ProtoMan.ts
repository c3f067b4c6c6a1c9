import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ProtoView } from './ProtoView'

const webAddress = /^https?:\/\//i

/** Shows the user agreement or the privacy page. */
export class ProtoMan extends SingleUIMan<ProtoView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'login/Proto',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.None,
    }
  }

  /** The address comes from outside: it may name a page, but no script and no file of the device. */
  override checkOpen(page: { url?: string } | null): boolean {
    return webAddress.test(page?.url ?? '')
  }
}
