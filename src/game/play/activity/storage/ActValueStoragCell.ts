/*
 * Draws one savings stage: its items, the node that fits its state and today's payment against the
 * amount it asks for. Touching the claim button notes that button in the shared storage data and
 * sends the request; ActValueStorageView reads the note when the reward arrives.
 */
import { type Label, type Node, type RichText, TouchType } from '#engine'
import { type StorageStage, ValueStorageType } from '#game/base/data/activity/ACTValueStorageData'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

const DAY = 902108

/** One stage, with what it saves up. */
export class ActValueStoragCell extends ListCell<StorageStage> {
  tip!: RichText
  content!: List<{ data: ItemRecord; canRwd?: boolean }>
  receive!: Node
  shop!: Node
  bar!: ProgressBar
  lab!: Label
  goShop!: Node
  noOpen!: Node
  receiveOver!: Node

  onLoad(): void {
    this.receive.on(TouchType.End, this.claim, this)
    this.goShop.on(TouchType.End, () => Game.play.store.open())
    this.receiveOver.on(TouchType.End, () => Game.play.notice.showToast({ text: '当前奖励已领取' }))
  }

  private claim(): void {
    // Has to be stored before the answer comes, because the view starts the reward's flight at
    // this node and shows the reward without a flight if there is none.
    Game.data.activity.valueStorageData.tempNode = this.receive
    Game.msg.sendSrv(MsgSrvActivity.ValueStorageRewardReq, { funcId: FuncId.ValueStorage, tid: this.data.row.id })
  }

  override updateData(): void {
    const { row, state } = this.data
    const { CanReceive, Go, NoOpen, ReceiveOver } = ValueStorageType
    this.tip.string = LangTool.getStr(DAY, [row.day])
    const canRwd = state === CanReceive
    // Both item strings end up in one list, those of zhanshi first, and each item carries the same
    // canRwd flag.
    this.content.datas = [row.zhanshi, row.reward]
      .flatMap(items => ItemTool.splitStr2Arr(items))
      .map(data => ({ data, canRwd }))
    // Each of these nodes belongs to one state, so a state outside the four hides them all.
    this.receive.active = canRwd
    this.shop.active = state === Go
    this.noOpen.active = state === NoOpen
    this.receiveOver.active = state === ReceiveOver
    // todayPay is counted in hundredths of the unit of row.money: 600 becomes 6. Against a money
    // of 30 the bar stands at 0.2 and the label reads "6/30". Without data it counts as 0.
    const paid = (Game.data.activity.valueStorageData.data?.todayPay ?? 0) / 100
    // The bar stops at full, while the label below keeps the real amount, such as "50/30".
    this.bar.progress = Math.min(1, paid / row.money)
    this.lab.string = `${paid}/${row.money}`
  }

  override appear(delay: number): void {
    riseIn(this, delay, -120, 20)
  }
}
