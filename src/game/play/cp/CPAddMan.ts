/*
 * Describes the combat power popup to the UI framework: its prefab, its place on the toast layer,
 * its sound, and that it does not block events.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { CPAddView } from './CPAddView'

export class CPAddMan extends SingleUIMan<CPAddView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'cp/CPAdd',
      zIndex: UIZindex.Toast,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      blockEvent: false,
      soundName: 'open_zhanlitisheng',
    }
  }
}
