/*
 * Shows the event's gifts on two tabs, split by how they refresh, with dots for free ones. A
 * message redraws the list, dots and countdown in place, while changing the tab fills the list and
 * also scrolls up and plays the entrance. Both paths go through showGifts, which reads the
 * selected tab and the purchase records.
 */
import type { Node } from '#engine'
import { DAILY } from '#game/base/data/activity/ActCTimeLimitData'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { type Gift, GiftCell, giftOf, leftFirst } from '../gifts/GiftCell'
import { countDown } from '../timeLeft'

export class ActCTimeLimitGiftViewCell extends GiftCell {
  protected readonly notAgain = '交易坊.礼包购买'

  protected buy(tid: number): void {
    Game.msg.sendSrv(MsgSrvActivity.TimeLimitBuyReq, { funcId: FuncId.TimeLimit, tid, num: 1 })
  }
}

export class ActCTimeLimitGiftView extends UIView {
  /** Gifts of the day, and those of the whole time. */
  tab!: Tab
  dots!: Node[]
  list!: List<Gift>
  labTime!: LabelCountDown
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return { [MsgSrvActivity.TimeLimitBaseRec]: () => this.draw() }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onInit(): void {
    // Bound once for the life of the view; onOpen may run many times and must not add another
    // listener.
    this.tab.node.on(UIEventType.UISelectChange, this.turn, this)
  }

  override onOpen(): void {
    // The tab is set before draw because showGifts filters by the selected index.
    this.tab.superSelect(0)
    this.draw()
    // draw alone leaves the scroll position and plays no entrance, so opening goes through turn as
    // well.
    this.turn()
  }

  private turn(): void {
    this.showGifts()
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private draw(): void {
    const { timeLimit } = Game.data.activity
    if (!timeLimit.getActivity()) return
    countDown(this.labTime, timeLimit.getDropLeftTime(), () => this.emitClose())
    this.showGifts()
    const free = timeLimit.getFreeGet()
    // getFreeGet counts tabs from 1 and the dots from 0: a result of [2] lights only the second
    // dot.
    for (const [index, dot] of this.dots.entries()) dot.active = free.includes(index + 1)
  }

  private showGifts(): void {
    const { timeLimit } = Game.data.activity
    const record = timeLimit.getActivity()
    if (!record) return
    // The first tab keeps rows whose refresh is DAILY and the other tab keeps the rest, so no gift
    // appears on both.
    const daily = this.tab.selectIndex === 0
    // A row of type 1 reaches giftOf as type 0, and a gift without a record counts as bought 0
    // times.
    this.list.datas = Game.tpl
      .getInfo(TplType.timeLimitGift, null, { group: timeLimit.getGroup() })
      .filter(({ refresh }) => (refresh === DAILY) === daily)
      // Here the kinds of price are counted from 1.
      .map(row => giftOf({ ...row, type: row.type - 1 }, record.shopPO.buyRecords[row.id] ?? 0))
      .sort(leftFirst)
  }
}
