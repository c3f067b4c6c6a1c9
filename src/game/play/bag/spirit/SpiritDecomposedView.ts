/*
 * Shows what a spirit yields when taken apart and sends the request once the button is tapped.
 * `onOpen` keeps the spirit for that later tap and fills the list from its template's `rec`.
 */
import type { Node } from '#engine'
import type { SpiritData } from '#game/base/data/bag/items'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

export class SpiritDecomposedView extends UIView<{ spiritData: SpiritData }> {
  list!: FullList<CellItem | null>
  btnDecompose!: Node
  private spirit!: SpiritData

  override getActions(): ClickActions {
    return [
      [
        this.btnDecompose,
        () => {
          // Closes right after sending, without waiting for an answer.
          Game.msg.sendSrv(MsgSrvHero.SpiritDecomposeReq, { fairyUid: this.spirit.uid! })
          this.emitClose()
        },
      ],
    ]
  }

  override onOpen({ spiritData }: { spiritData: SpiritData }): void {
    this.spirit = spiritData
    this.list.datas = ItemTool.splitStr2Arr(spiritData.tpl.rec)
  }
}
