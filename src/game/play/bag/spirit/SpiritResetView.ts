/*
 * Shows what a spirit gives back on a reset and what that costs, then sends the request. `onOpen`
 * keeps the arguments, because the request must also name the wearer, if there is one.
 */
import type { Node } from '#engine'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { isSet } from '#game/base/tpl/cells'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { refTo, type SpiritArgs } from './spirits'

export class SpiritResetView extends UIView<SpiritArgs> {
  list!: FullList<CellItem | null>
  coin!: CostCell
  btnReset!: Node
  private args!: SpiritArgs

  override getActions(): ClickActions {
    return [
      [
        this.btnReset,
        () => {
          Game.msg.sendSrv(MsgSrvHero.SpiritBackReq, refTo(this.args))
          this.emitClose()
        },
      ],
    ]
  }

  override onOpen(args: SpiritArgs): void {
    this.args = args
    const { recycled, cost } = args.spiritData.tpl
    this.list.datas = ItemTool.splitStr2Arr(recycled)
    // A template without a cost hides the cell, and its data is then left as it was.
    this.coin.node.active = isSet(cost)
    if (isSet(cost)) this.coin.data = String(cost)
  }
}
