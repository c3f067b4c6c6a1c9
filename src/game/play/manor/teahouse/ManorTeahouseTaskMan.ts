/*
 * Sets up the window in which heroes are chosen for a mission. Callers must pass the mission's
 * row, because the view builds its party from it on opening.
 */
import type { ManorIntelligenceTaskRow } from '#game/base/data/manor/rows'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { ManorTeahouseTaskView } from './ManorTeahouseTaskView'

export interface DispatchArgs {
  tpl: ManorIntelligenceTaskRow
}

export class ManorTeahouseTaskMan extends SingleUIMan<ManorTeahouseTaskView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'manor/teahouse/ManorTeahouseTask', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
