import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeAttrPreviewView } from './BadgeAttrPreviewView'

/** Shows every attribute that the levels of a badge can bring. */
export class BadgeAttrPreviewMan extends SingleUIMan<BadgeAttrPreviewView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/badge/BadgeAttrPreview',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
