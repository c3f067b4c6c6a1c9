/*
 * Sells pass levels for an item. Opening works out how many levels can be paid for and are still
 * left, and gives the picker that range; its callback then redraws the cost, the rewards and both
 * texts for the chosen count. The count lives in the picker alone: buying reads it there, sends
 * the request and closes without waiting for an answer.
 */
import type { Node, RichText } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvWarOrder } from '#game/base/msg/MsgDef'
import type { List } from '#game/base/ui/comp/List'
import type { SubAndAdd } from '#game/base/ui/comp/SubAndAdd'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell1 } from '#game/base/util/cell/CostCell1'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { mergedItems } from '../levels/steps'

const REWARDS = '升级至<color=#008074>{s0}</c>级，可立即解锁<color=#008074>{s1}</c>件奖励'
const BUY = '购买<color=#008074>{s0}</c>级，升至{s1}级'

/** Levels for items. */
export class WarorderBuyLevelView extends UIView {
  btnClose!: Node
  btnCancel!: Node
  btnBuy!: Node
  rtRewards!: RichText
  rtBuy!: RichText
  picker!: SubAndAdd
  cost!: CostCell1
  list!: List<ItemRecord>

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnCancel, () => this.emitClose()],
      [this.btnBuy, () => this.buy()],
    ]
  }

  private get price(): ItemRecord | undefined {
    return ItemTool.splitStr2Arr(Game.data.warOrder.row?.levelCost)[0]
  }

  override onOpen(): void {
    const { level, maxLevel } = Game.data.warOrder
    const { price } = this
    // Whole levels the player can pay for: 250 of the item at 100 a level gives 2. A price of 0 or
    // none divides by 1 instead, and without a price record the result is 0.
    const affordable = price ? Math.floor(ItemTool.getNumByType(price.type, price.tid) / (price.num || 1)) : 0
    // With 3 levels left and items for 5 the limit is 3. It stays at 1 or more, so that the
    // starting count of 1 fits the range.
    const maxNum = Math.max(1, Math.min(maxLevel - level, affordable))
    this.picker.DataInit({ nowNum: 1, maxNum, callBack: this.showTotal, caller: this })
  }

  private showTotal(count: number): void {
    const { level, levelRows, activeType } = Game.data.warOrder
    const { price } = this
    const to = level + count
    // Levels above the current one up to the target: from level 4 with a count of 2, the rows 5
    // and 6. The paid side joins in only once a pass was bought.
    const cells = levelRows
      .filter(row => row.level > level && row.level <= to)
      .flatMap(({ baseRwd, adReward }) => (activeType ? [baseRwd, adReward] : [baseRwd]))
    // Counts entries before merging, so the same item on two levels counts twice here but makes
    // one pile in the list.
    const unlocked = cells.flatMap(cell => ItemTool.splitStr2Arr(cell)).length
    if (price) this.cost.data = { ...price, num: (price.num ?? 0) * count }
    this.cost.showColor()
    this.list.datas = mergedItems(cells)
    this.rtRewards.string = LangTool.getStr(REWARDS, [to, unlocked])
    this.rtBuy.string = LangTool.getStr(BUY, [count, to])
  }

  private buy(): void {
    const { funcId } = Game.data.warOrder
    Game.msg.sendSrv(MsgSrvWarOrder.WarOrderBuyExpReq, { funcId, num: this.picker.nowNum })
    this.emitClose()
  }
}
