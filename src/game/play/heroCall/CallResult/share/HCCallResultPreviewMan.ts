/*
 * Sets up the preview of a shared result as a single window on layer Z1, with neither bar and no
 * opening tween.
 */
import { UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HCCallResultPreviewView } from './HCCallResultPreviewView'

export class HCCallResultPreviewMan extends SingleUIMan<HCCallResultPreviewView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroCall/CallResultPreview',
      zIndex: UIZindex.Z1,
      topBar: false,
      bottomBar: false,
      tweenType: UITweenType.None,
    }
  }
}
