/*
 * Registers the window that GuildNoticeView drives, placed on layer Z2 with a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GuildNoticeView } from './GuildNoticeView'

export class GuildNoticeMan extends SingleUIMan<GuildNoticeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/GuildNotice', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
