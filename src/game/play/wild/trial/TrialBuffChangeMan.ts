/*
 * Describes the buff choice window to the UI manager. It lies one step above UIZindex.Battle, the
 * level TrialFightingMan uses, so it covers that overlay.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TrialBuffChangeView } from './TrialBuffChangeView'

export class TrialBuffChangeMan extends SingleUIMan<TrialBuffChangeView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/trial/TrialBuffChange',
      zIndex: UIZindex.Battle + 1,
      exclude: UIExclude.E01,
      showType: UIShowType.None,
      topBar: false,
      bottomBar: false,
    }
  }
}
