/*
 * Sets up the window for sharing a replay, on layer Z2 with the black background style.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { VideoShareView } from './VideoShareView'

export class VideoShareMan extends SingleUIMan<VideoShareView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'video/VideoShare', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
