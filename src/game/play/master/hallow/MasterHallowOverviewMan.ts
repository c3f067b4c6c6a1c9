/*
 * Registers the overview of all hallows on layer Z2 over a black background, with bgClose off, so
 * that closing is left to the view's own buttons.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { MasterHallowOverviewView } from './MasterHallowOverviewView'

export class MasterHallowOverviewMan extends SingleUIMan<MasterHallowOverviewView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'master/MasterHallowOverview',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      bgClose: false,
    }
  }
}
