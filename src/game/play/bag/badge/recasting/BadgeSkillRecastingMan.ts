/*
 * Tells the manager's base class which prefab, layer and backdrop belong to the window where
 * skills are recast.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeSkillRecastingView } from './BadgeSkillRecastingView'

/** Recasts the skills of a great badge. */
export class BadgeSkillRecastingMan extends SingleUIMan<BadgeSkillRecastingView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/badge/recasting/BadgeSkillRecasting',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
