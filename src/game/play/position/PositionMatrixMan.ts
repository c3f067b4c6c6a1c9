/*
 * Describes the window for choosing a layout and opens it on the client message `MatrixOpen`. The
 * choice isn't kept here: the view sends it on in `ChangeMatrix` when the player confirms.
 */
import { MsgCliPosition } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PositionMatrixView } from './PositionMatrixView'

/** Opens with the layout that the team has now. */
export class PositionMatrixMan extends SingleUIMan<PositionMatrixView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'position/PositionMatrix',
      zIndex: UIZindex.Z1,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
    }
  }

  override getHandlers(): MsgHandlers {
    return { [MsgCliPosition.MatrixOpen]: () => this.open() }
  }
}
