/*
 * Lists what the material can be exchanged for, with the time left to do so. Each draw joins the
 * template rows of the current group with the player's exchange records into Exchange entries for
 * the cells. A TimeLimitBaseRec message repeats the draw; the counter and the entrance are started
 * only on opening.
 */
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { countDown } from '../timeLeft'
import type { ActCTimeLimitItemCount } from './ActCTimeLimitItemCount'

export interface Exchange {
  id: number
  reward: ItemData
  cost: ItemData
  /** Exchanges that were made, and how many there may be. */
  bought: number
  count: number
  special: boolean
}

/** What the event's material is exchanged for. */
export class ActCTimeLimitShopView extends TabPanelView {
  list!: List<Exchange>
  labTime!: LabelCountDown
  count!: ActCTimeLimitItemCount

  override getHandlers(): MsgHandlers {
    return { [MsgSrvActivity.TimeLimitBaseRec]: () => this.draw() }
  }

  override onOpen(): void {
    // draw has the same check, but count.init needs one too, since it reads the event's row.
    if (!Game.data.activity.timeLimit.getActivity()) return
    this.draw()
    this.count.init()
    this.list.appearCell(0.03)
  }

  private draw(): void {
    const { timeLimit } = Game.data.activity
    const record = timeLimit.getActivity()
    // A message can come after the activity is gone; the last list then stays.
    if (!record) return
    countDown(this.labTime, timeLimit.getExchangeLeftTime(), () => Game.play.activityCircle.close())
    // Rows are limited to the current group. An id without a record counts as 0 exchanges made,
    // and reward and cost are turned from template values into item data for the cells.
    this.list.datas = Game.tpl
      .getInfo(TplType.timeLimitExchange, null, { group: timeLimit.getGroup() })
      .map(({ id, reward, cost, count, special }) => ({
        id,
        reward: ItemTool.toData(String(reward)),
        cost: ItemTool.toData(String(cost)),
        bought: record.exchangePO.exchangeRecords[id] ?? 0,
        count,
        special: !!special,
      }))
  }
}
