/*
 * Lists the layouts of the `PositionBase` table and lets the player pick one. A tap only changes
 * `selected` and redraws; the team hears of it when `confirm` sends `ChangeMatrix`. Closing with
 * the other button sends nothing.
 */
import type { Node } from '#engine'
import { MsgCliPosition } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import type { MatrixChoice } from './PositionMatrixCell'

/** Which cells a team uses: the layouts to choose from. */
export class PositionMatrixView extends UIView<number | null> {
  matrixList!: FullList<MatrixChoice>
  btnConfirm!: Node
  btnClose!: Node
  private selected = 1
  private current = 1

  override onInit(): void {
    this.matrixList.node.on(UIEventType.UICellClick, (_index: number, { id }: MatrixChoice) => {
      this.selected = id
      this.show()
    })
  }

  override getActions(): ClickActions {
    return [
      [this.btnConfirm, () => this.confirm()],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(tid: number | null): void {
    // Null and 0 both fall back to layout 1. `current` then stays fixed until the next opening,
    // while `selected` follows the taps.
    this.selected = this.current = tid || 1
    this.show()
  }

  /**
   * Makes new entries from the whole table on each call, since both marks are part of the data.
   */
  private show(): void {
    this.matrixList.datas = Game.tpl.getInfo(TplType.PositionBase).map(({ id, nameId, icon }) => ({
      id,
      name: nameId,
      icon,
      selected: id === this.selected,
      isCurrent: id === this.current,
    }))
  }

  private confirm(): void {
    Game.msg.sendCli(MsgCliPosition.ChangeMatrix, { tid: this.selected })
    this.emitClose()
  }
}
