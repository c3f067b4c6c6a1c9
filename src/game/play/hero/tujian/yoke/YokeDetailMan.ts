import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { YokeDetailView } from './YokeDetailView'

/** One bond, with those who belong to it. */
export class YokeDetailMan extends SingleUIMan<YokeDetailView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'hero/TujianYokeDetail', zIndex: UIZindex.Z2, bottomBar: false }
  }
}
