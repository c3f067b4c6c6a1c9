/*
 * Registers the boss ranking's prefab and leaves out the bottom bar.
 */
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GuildBossRankView } from './GuildBossRankView'

export class GuildBossRankMan extends SingleUIMan<GuildBossRankView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/boss/GuildBossRank', bottomBar: false }
  }
}
