/*
 * Registers the list of a hallow's layers on Z1, while the windows opened from it use Z2.
 */
import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterHallowSkillOverviewView } from './MasterHallowSkillOverviewView'

export class MasterHallowSkillOverviewMan extends SingleUIMan<MasterHallowSkillOverviewView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterHallowSkillOverview', zIndex: UIZindex.Z1 }
  }
}
