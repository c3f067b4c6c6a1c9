/*
 * Sets up the window for founding a guild, tied to the guild function's id and shown over a black
 * background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import type { GuildCreateView } from './GuildCreateView'

export class GuildCreateMan extends SingleUIMan<GuildCreateView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'guild/GuildCreate',
      funcId: FuncId.Guild,
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
