/*
 * Gives the manager's base class the prefab, layer and backdrop of the window that recasts
 * everything at once, with a destroy delay of 0.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeRecastingView } from './BadgeRecastingView'

/** Recasts a basic badge as a whole. */
export class BadgeRecastingMan extends SingleUIMan<BadgeRecastingView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/badge/recasting/BadgeRecasting',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
