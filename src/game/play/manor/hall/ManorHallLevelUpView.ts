/*
 * Compares the manor's present level with the next one and lets the player ask for the step.
 * `onOpen` paints the whole view from `manorData` and hands each resource to a `ManorLevelUpCell`.
 * The button only sends a request; the view changes when `ManorLvUp` comes in and `onOpen` runs
 * again.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgCliManor, MsgSrvManor } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import type { CostCell2 } from '#game/base/util/cell/CostCell2'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { percent } from '../texts'

/** What the next level adds to one resource; without `next` there is no next level. */
export class ManorLevelUpCell extends ListCell<{ now: ItemRecord; next: ItemRecord | null }> {
  resource!: CostCell2
  now!: Label
  next!: Label
  arrow!: Node
  bg!: Node

  /**
   * Without a next level the arrow and the second figure are hidden, and the old text under them
   * is left alone. The background is on for rows 0, 2, 4, which stripes the list.
   */
  override updateData(): void {
    const { now, next } = this.data
    this.resource.data = now
    this.now.string = percent(now.num!)
    this.arrow.active = this.next.node.active = !!next
    if (next) this.next.string = percent(next.num!)
    this.bg.active = this.index % 2 === 0
  }
}

export class ManorHallLevelUpView extends UIView {
  labNow!: Label
  labNext!: Label
  arrow!: Node
  list!: FullList<ManorLevelUpCell['data']>
  cost!: CostCell
  btnUp!: Node
  /** There is no further level. */
  full!: Node
  dot!: Node
  btnNo!: Node

  /**
   * `opened` keeps the message from painting a view that isn't on show.
   */
  override getHandlers(): MsgHandlers {
    return {
      [MsgCliManor.ManorLvUp]: () => {
        if (this.opened) this.onOpen()
      },
    }
  }

  override onOpen(): void {
    const { manorData } = Game.data
    const { level } = manorData.data
    // At `maxLv` the arrow, next level, price and button all give way to `full`. With a `maxLv` of
    // 30, level 29 still offers 30, and level 30 offers nothing.
    const last = level >= manorData.maxLv
    this.labNow.string = `Lv.${level}`
    this.labNext.string = `Lv.${level + 1}`
    this.arrow.active = this.labNext.node.active = this.cost.node.active = this.btnUp.active = !last
    this.full.active = last
    // At the last level `next` is forced to null, whatever the list brought, since the cell takes
    // null as the sign to hide it.
    this.list.datas = manorData.getUpTypeAndNumToList().map(([now, next]) => ({ now, next: last ? null : next }))
    // The price of a step stands in the row of the level one leaves: going from 4 to 5 reads row
    // 4. It is read at the last level too, so that level also needs a row with a price.
    this.cost.data = ItemTool.splitStr2Arr(Game.tpl.getInfo(TplType.ManorBasis, level)!.money)[0]!
    this.dot.active = manorData.isCanLevelUp()
  }

  override getActions(): ClickActions {
    return [
      [this.btnUp, () => Game.msg.sendSrv(MsgSrvManor.ManorLvUpReq)],
      [this.btnNo, () => this.emitClose()],
    ]
  }
}
