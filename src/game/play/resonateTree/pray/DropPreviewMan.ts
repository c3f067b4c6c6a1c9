import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { DropPreviewView } from './DropPreviewView'

/** What gathers below the tree, by its level. */
export class DropPreviewMan extends SingleUIMan<DropPreviewView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'resonateTree/DropPreview', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
