/*
 * Describes the archives window to its base class: the prefab, the layer and a black background.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TujianArchivesView } from './TujianArchivesView'

export class TujianArchivesMan extends SingleUIMan<TujianArchivesView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'hero/TujianArchives', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
