/*
 * Describes the overlay of a running trial to the UI manager. It sits at the battle's own level,
 * one below the buff choice window.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TrialFightingView } from './TrialFightingView'

export class TrialFightingMan extends SingleUIMan<TrialFightingView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/trial/TrialFighting',
      zIndex: UIZindex.Battle,
      exclude: UIExclude.E01,
      showType: UIShowType.None,
      // The fight below it can be touched.
      blockEvent: false,
    }
  }
}
