/*
 * Lists the goods of one event with the time left. onOpen keeps the funcId, refresh reads the rows
 * from callUpShop, goodsOf turns each into what a cell needs, and the cell draws it and hands the
 * offer to its button. Buying only sends a request; new counts appear when NorShopActivityBaseRec
 * leads to another refresh.
 */
import type { Label, Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PayOffer, STOPayBtn } from '#game/play/store/STOPayBtn'
import { countDown } from '../timeLeft'
import type { HeroUpShopRow } from '../upCallPoster/messages'

/** Goods with more than these show nothing. */
const ROOM = 3

/**
 * One row of the shop, ready to draw: count is what the player has bought, countMax the limit.
 */
interface CallUpGoods {
  reward: ItemRecord[]
  count: number
  countMax: number
  buyCost: PayOffer
}

export class ActCCallUpShopViewCell extends ListCell<CallUpGoods> {
  rewards!: FullList<ItemRecord>
  labLeft!: Label
  btnBuy!: STOPayBtn

  override updateData(): void {
    const { reward, count, countMax, buyCost } = this.data
    // Three rewards are drawn; four give an empty list, not the first three.
    this.rewards.datas = reward.length > ROOM ? [] : reward
    this.labLeft.node.active = countMax > 0
    // With a limit of 5 and 2 bought, the label says 3.
    this.labLeft.string = LangTool.getStr('剩余：{s0}', [countMax - count])
    this.btnBuy.init(buyCost)
  }

  override appear(delay: number): void {
    riseIn(this, delay, -50, 20)
  }
}

/** What is sold while a hero is promoted. */
export class ActCCallUpShopView extends UIView<{ funcId: number }> {
  labTime!: LabelCountDown
  list!: List<CallUpGoods>
  btnBack!: Node
  private funcId = 0

  override getHandlers(): MsgHandlers {
    return { [MsgSrvActivity.NorShopActivityBaseRec]: () => this.refresh() }
  }

  override getActions(): ClickActions {
    return [[this.btnBack, () => this.emitClose()]]
  }

  override onOpen({ funcId }: { funcId: number }): void {
    // Must be set before refresh, which looks up the event by it.
    this.funcId = funcId
    this.refresh()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private refresh(): void {
    const { callUpShop } = Game.data.activity
    const record = callUpShop.getActivity(this.funcId)
    // If the event is gone, the list and the countdown keep what they had.
    if (!record) return
    // Worked out anew at each refresh, so a changed endTime reaches the countdown while the window
    // is open.
    const left = record.base.endTime - Game.data.server.nowTime
    countDown(this.labTime, left, () => this.emitClose(), '活动已结束，点击确认返回大厅')
    this.list.datas = callUpShop.getTplDatas(this.funcId).map(row => this.goodsOf(row))
  }

  /**
   * The bought count is kept apart from the row and looked up by funcId and the row's id. It
   * decides whether the button buys: with a limit of 5, a count of 4 still can and a count of 5
   * cannot. A row without a cost gives the offer null.
   */
  private goodsOf({ id, item, count: countMax, type, pay, cost }: HeroUpShopRow): CallUpGoods {
    const { funcId } = this
    const count = Game.data.activity.callUpShop.getBuyCount(funcId, id)
    return {
      reward: ItemTool.splitStr2Arr(item),
      count,
      countMax,
      buyCost: {
        buyType: type,
        canBuy: count < countMax,
        payID: pay,
        cost: cost ? ItemTool.toData(String(cost)) : null,
        msgBoxOpts: { notAgain: '英雄上新.商店购买' },
        beGray: true,
        // Asks for one piece at a time and leaves the count alone.
        onItemBuy: () => Game.msg.sendSrv(MsgSrvActivity.NorShopActivityBuyReq, { funcId, tid: id, num: 1 }),
        onCantBuy: () => Game.play.notice.showToast({ text: '已售罄' }),
      },
    }
  }
}
