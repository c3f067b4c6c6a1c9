/*
 * Tells the manager's base class which prefab, layer and backdrop belong to the window where
 * attributes are recast.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeAttrRecastingView } from './BadgeAttrRecastingView'

/** Recasts the attributes of a great badge. */
export class BadgeAttrRecastingMan extends SingleUIMan<BadgeAttrRecastingView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/badge/recasting/BadgeAttrRecasting',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
