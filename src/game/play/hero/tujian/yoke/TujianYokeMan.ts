/*
 * Describes the bond window to the UI manager: it has its own function id and does without the
 * bottom bar.
 */
import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import type { TujianYokeView } from './TujianYokeView'

/** The bonds between characters. */
export class TujianYokeMan extends SingleUIMan<TujianYokeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'hero/TujianYoke', funcId: FuncId.TujianYoke, zIndex: UIZindex.Z2, bottomBar: false }
  }
}
