/*
 * Sets up the window that lists guilds to join, tied to the guild function's id.
 */
import { UIExclude } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import type { GuildListView } from './GuildListView'

export class GuildListMan extends SingleUIMan<GuildListView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/GuildList', funcId: FuncId.Guild, exclude: UIExclude.E11 }
  }
}
