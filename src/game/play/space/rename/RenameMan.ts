/*
 * Describes the rename window to the UI base: the space/Rename prefab at depth Z2, scaled in over
 * a black background.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RenameView } from './RenameView'

/** Gives the player another name. */
export class RenameMan extends SingleUIMan<RenameView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/Rename',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
