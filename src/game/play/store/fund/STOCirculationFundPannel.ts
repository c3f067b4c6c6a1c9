/*
 * Shows the days of the fund with their rewards, the diamond total and the time left. The tid in
 * the shared data picks the fund's row, and the row's periods pick the days. refreshAll() redraws
 * this on opening and on each refresh message, while the entrance of the cells and the scrolling
 * belong to the opening alone.
 */
import { MsgCliStore, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { FundPage } from './FundPage'
import type { FundDay } from './STOCirculationFundCell'

/** The fund that pays something for each day of its period. */
export class STOCirculationFundPannel extends FundPage<FundDay> {
  labTime!: LabelCountDown

  protected get row() {
    return Game.tpl.getInfo(TplType.StoreCirculationFund, Game.data.store.fundData.circulationFundData.tid)
  }

  protected get standing() {
    const { fundData } = Game.data.store
    return { active: fundData.circulationFundData.active, waiting: fundData.isHaveAnyThingToGetCircu() }
  }

  override getHandlers(): MsgHandlers {
    return { [MsgCliStore.RefreshCirculationFund]: () => this.refreshAll() }
  }

  override onOpen(): void {
    this.refreshAll()
    // Comes after refreshAll(), which gives the list the days to bring in and scroll through.
    this.list.appearCell(0.01)
    this.list.scrollTo(Game.data.store.fundData.getCirculationNextGot())
  }

  private refreshAll(): void {
    const { row } = this
    // Without a row for the tid, the page keeps what it showed.
    if (!row) return
    this.showWords(row)
    this.refreshBtnShow()
    const { fundData } = Game.data.store
    // Sorted by day, since the list keeps this order and the last entry is taken as the end of the
    // period.
    const days = Game.tpl
      .getInfo(TplType.StoreCirculationFundReward, null, { periods: row.periods })
      .sort((a, b) => a.day - b.day)
    this.list.datas = days.map(({ id, day, reward }) => ({
      tid: id,
      title: LangTool.getStr('第{s0}天', [day]),
      itemData: ItemTool.toData(String(reward)),
      state: fundData.getCirculationState(id),
    }))
    this.showSum(this.list.datas.map(({ itemData }) => itemData))
    this.refreshTime(days.at(-1)?.day ?? 0)
  }

  private refreshTime(lastDay: number): void {
    // With a last day of 30 and a curDay of 28, two whole days and the rest of today remain. On
    // day 30 only the rest of today is left.
    const days = lastDay - Game.data.store.fundData.circulationFundData.curDay
    const left = days * TimeTool.ONEDAYMILLISECONDS + TimeTool.getTodayTimeLeft()
    this.labTime.updateLeftTime('剩余时间：[DD]天[hh]时[mm]分', left)
  }

  protected override claimAll(): void {
    Game.msg.sendSrv(MsgSrvStore.CirculationFundGotAwardAllReq)
  }
}
