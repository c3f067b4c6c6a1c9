/*
 * Lists the gifts of one shop group, each joined with its purchase record. Opening draws the page,
 * scrolls to the top and plays the entrance, while a NorShopActivityBaseRec message only draws
 * again. A cell just sends the request to buy; the counts on the page are read from the shop data
 * at the next draw.
 */
import type { Node } from '#engine'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { type Gift, GiftCell, giftOf, leftFirst } from '../gifts/GiftCell'
import { countDown } from '../timeLeft'

const funcId = FuncId.PointGoldShop

export class ActCPointGoldShopCell extends GiftCell {
  protected readonly notAgain = '点石成金.礼包购买'

  protected buy(tid: number): void {
    Game.msg.sendSrv(MsgSrvActivity.NorShopActivityBuyReq, { funcId, tid, num: 1 })
  }
}

/** What helps on the way to the goals. */
export class ActCPointGoldShopView extends UIView {
  list!: List<Gift>
  labTime!: LabelCountDown
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return { [MsgSrvActivity.NorShopActivityBaseRec]: () => this.draw() }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(): void {
    this.draw()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private draw(): void {
    const { norShop } = Game.data.activity
    const group = norShop.getGroup(funcId)
    // Without a group nothing below runs, so the countdown and the gifts of the last draw stay on
    // the page.
    if (group === null) return
    countDown(this.labTime, norShop.getLeftTime(funcId), () => this.emitClose())
    this.list.datas = Game.tpl
      .getInfo(TplType.NorShopActicityItem, null, { group })
      .map(row => giftOf(row, norShop.getButRecords(funcId, row.id)))
      .sort(leftFirst)
  }
}
