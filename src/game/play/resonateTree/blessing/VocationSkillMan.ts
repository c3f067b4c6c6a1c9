/*
 * Sets up the single window for VocationSkillView, with its prefab, its layer and a black backdrop
 * over what lies behind.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { VocationSkillView } from './VocationSkillView'

/** The skills that a job's blessing teaches. */
export class VocationSkillMan extends SingleUIMan<VocationSkillView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'resonateTree/VocationSkill', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
