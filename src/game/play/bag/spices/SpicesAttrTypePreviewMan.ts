import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpicesAttrTypePreviewView } from './SpicesAttrTypePreviewView'

/** The random attributes that a kind of spice can have. */
export class SpicesAttrTypePreviewMan extends SingleUIMan<SpicesAttrTypePreviewView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/spices/SpicesAttrTypePreview', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
