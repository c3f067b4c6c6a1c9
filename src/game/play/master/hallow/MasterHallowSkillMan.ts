/*
 * Registers the window for a single hallow skill: its prefab, on layer Z2, over a black
 * background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterHallowSkillView } from './MasterHallowSkillView'

export class MasterHallowSkillMan extends SingleUIMan<MasterHallowSkillView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'master/MasterHallowSkill', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
