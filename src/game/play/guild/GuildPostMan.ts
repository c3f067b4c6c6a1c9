import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GuildPostView } from './GuildPostView'

/** Opens with the member that it is about. */
export class GuildPostMan extends SingleUIMan<GuildPostView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/GuildPost', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
