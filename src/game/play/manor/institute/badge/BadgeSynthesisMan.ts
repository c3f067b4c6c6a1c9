/*
 * Sets up the badge page as a plain layer on Z1, without a bottom bar, since it is shown inside
 * another window.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BadgeSynthesisView } from './BadgeSynthesisView'

/** The institute's page; the institute's window opens and closes it. */
export class BadgeSynthesisMan extends SingleUIMan<BadgeSynthesisView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'manor/institute/badge/BadgesSynthesis',
      zIndex: UIZindex.Z1,
      exclude: UIExclude.E00,
      showType: UIShowType.None,
      bottomBar: false,
    }
  }
}
