/*
 * Sets the prefab, layer and black backdrop for the skill tip, whose view takes the skill id as
 * its argument.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeSkillTipView } from './BadgeSkillTipView'

/** Explains a badge skill, by its id. */
export class BadgeSkillTipMan extends SingleUIMan<BadgeSkillTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/badge/BedgeSkillTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
