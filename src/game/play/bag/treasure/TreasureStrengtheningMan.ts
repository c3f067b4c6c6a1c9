/*
 * Describes the window of TreasureStrengtheningView to the UI layer: its prefab, its place on Z1,
 * and a top bar without a bottom bar.
 */
import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { TreasureStrengtheningView } from './TreasureStrengtheningView'

/** A treasure gains stars, and heroes that it blesses. */
export class TreasureStrengtheningMan extends SingleUIMan<TreasureStrengtheningView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/treasure/TreasureStrengthening',
      zIndex: UIZindex.Z1,
      topBar: true,
      bottomBar: false,
      destroyDelay: 0,
    }
  }
}
