/*
 * Draws either a task or an item for sale in the same cell. MissionCell draws first, then this
 * class adds the progress of a task or replaces title, items and buttons with those of the goods.
 * Type 0 means a task and type 1 goods; purchases are only requested here, and their number is
 * read from the mission data.
 */
import type { Label, Node } from '#engine'
import type { TrainingLine } from '#game/base/data/activity/ACTMiData'
import type { MissionEntry } from '#game/base/data/activity/ACTTaskData'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { STOPayBtn } from '#game/play/store/STOPayBtn'
import { MissionCell } from '../missions/MissionCell'
import type { TrainingGoodsRow } from './messages'

/** A task of a day, or something that is sold beside the tasks. */
export class ACTMiMainCell extends MissionCell<TrainingLine> {
  labProgress!: Label
  btnBuy!: STOPayBtn
  soldOut!: Node
  protected readonly funcId = FuncId.TrainWelfare

  /**
   * Goods have no mission entry, so null here is what sends updateData to its second branch.
   */
  protected override get entry(): MissionEntry | null {
    const { type, tpl } = this.data
    return type === 0 ? Game.data.activity.mission.getTask(tpl.id) : null
  }

  override updateData(): void {
    super.updateData()
    const { entry, data } = this
    // Both are hidden first, so a cell that showed goods before doesn't keep their button when it
    // gets a task.
    this.btnBuy.node.active = this.soldOut.active = false
    if (entry) this.count(entry.value, entry.data.target, entry.rewardGot)
    else if (data.type === 1) this.showGoods(data.tpl)
  }

  /**
   * Shared by tasks and goods: 7 of 5 reads "5/5", and a finished line has no text.
   */
  private count(have: number, all: number, over: boolean): void {
    this.labProgress.string = over ? '' : `${Math.min(have, all)}/${all}`
  }

  private showGoods({ id, type, name, vip, count, award, price, pay }: TrainingGoodsRow): void {
    // Sold out from the limit on: 2 bought of 2 hides the button and shows the mark instead.
    const bought = Game.data.activity.mission.getBuyNum(id)
    const soldOut = bought >= count
    this.labTitle.string = name
    this.list.datas = ItemTool.splitStr2Arr(award).map(item => ({ data: item }))
    // Hides the task controls that the base class may have turned on just before.
    this.btnGet.active = this.btnGo.active = this.iconGot.active = false
    this.count(bought, count, soldOut)
    this.soldOut.active = soldOut
    this.btnBuy.node.active = !soldOut
    this.btnBuy.init({
      buyType: type,
      canBuy: true,
      payID: pay,
      cost: price ? ItemTool.toData(String(price)) : null,
      onItemBuy: () => Game.msg.sendSrv(MsgSrvActivity.ActivityTrainBuyReq, { funcId: FuncId.TrainWelfare, tid: id }),
      msgBoxOpts: { notAgain: '七日特训.礼包购买' },
    })
    // The dot marks goods of buy type 0 once the player's VIP level is at least the one asked for.
    this.btnBuy.ndDot.active = type === 0 && Game.data.player.vip >= vip
  }
}
