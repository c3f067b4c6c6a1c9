/*
 * Sets up the window that announces a crest's new level, with its own sound; the crest view opens
 * it after a passed level.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FamilyCrestUpLvView } from './FamilyCrestUpLvView'

export class FamilyCrestUpLvMan extends SingleUIMan<FamilyCrestUpLvView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/familyCrest/FamilyCrestUpLv',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      soundName: 'open_gongxihuode',
      destroyDelay: 0,
    }
  }
}
