/*
 * Keeps the daily recharge event in step with the server: its entrance, its red dot and whether
 * its window may open. Both server messages update `Game.data.dailyRecharge` first and then call
 * `showState`, which derives the dot and the entrance from that data.
 */
import { MsgSrvDailyRecharge, MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { ETEnterManager } from '#game/play/enter/ETEnterManager'
import type { DailyRechargeView } from './DailyRechargeView'

/** Rewards for each day on which somebody pays. */
export class DailyRechargeMan extends UIMan<DailyRechargeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'dailyRecharge/dailyRecharge', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
    // The entrance asks `isDisappear` for its visibility, the same test that `checkOpen` uses, so
    // a hidden entrance and a window that refuses to open go together.
    ETEnterManager.regEnter({
      funcId: FuncId.DailyRecharge,
      onOpen: () => this.open(),
      dotFollowID: [DotType.DailyRecharge],
      isDisappear: () => this.isDisappear(),
    })
  }

  /** There is nothing to win today, or nothing left. */
  isDisappear(): boolean {
    const { dailyRecharge } = Game.data
    return !dailyRecharge.actIsOpen() || dailyRecharge.todayAllGot()
  }

  override checkOpen(): boolean {
    return !this.isDisappear()
  }

  override getHandlers(): MsgHandlers {
    const { dailyRecharge } = Game.data
    return {
      [MsgSrvDailyRecharge.DailyRechargeInfoRes]: ({ info }) => {
        dailyRecharge.update(info)
        this.showState()
      },
      [MsgSrvStore.ActivityClose]: body => {
        dailyRecharge.actClose(body)
        this.showState()
      },
    }
  }

  /**
   * Has to follow each change to the data, since neither the dot nor the entrance is worked out
   * anew otherwise.
   */
  private showState(): void {
    this.checkDot()
    ETEnterManager.emitActiveState(FuncId.DailyRecharge)
  }

  checkDot(): void {
    const { dailyRecharge } = Game.data
    // Before any data has arrived there are no tiers and nothing paid, so the dot stays off.
    const { gotMap = {}, paySum = 0 } = dailyRecharge.data ?? {}
    // A tier waits when it is not yet claimed and the sum reaches it: with 3000 paid, an unclaimed
    // tier of 3000 counts, one of 6000 does not. Ids without a template row are passed over.
    const waiting = Object.entries(gotMap).some(([id, got]) => {
      const row = Game.tpl.getInfo(TplType.DailyRecharge, id)
      return !got && !!row && paySum >= row.num
    })
    DotTool.setDot(DotType.DailyRecharge, '每日充值', dailyRecharge.actIsOpen() && waiting)
  }
}
