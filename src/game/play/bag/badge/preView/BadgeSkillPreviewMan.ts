/*
 * Describes the skill preview window to the manager's base class: which prefab, layer and backdrop
 * it uses, with a destroy delay of 0.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeSkillPreviewView } from './BadgeSkillPreviewView'

/** Shows every skill that badges can carry. */
export class BadgeSkillPreviewMan extends SingleUIMan<BadgeSkillPreviewView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/badge/BadgeSkillPreview',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
