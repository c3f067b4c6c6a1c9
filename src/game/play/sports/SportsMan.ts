/*
 * Sets up the hall of competitions and keeps it current. Opened functions, new point data, a
 * change of stage and the classic dot message all lead to the same full redraw of the view.
 */
import { MsgCliFunc, MsgCliPoint, MsgCliStage, MsgSrvClassic } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import type { SportsView } from './SportsView'

/** The hall from which players go to their competitions. */
export class SportsMan extends UIMan<SportsView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'sports/Sports', exclude: UIExclude.E11, musicName: 'bgm_ui_wild' }
  }

  override getHandlers(): MsgHandlers {
    // The view is looked up when a message arrives, not when the handlers are made; with no open
    // view nothing happens.
    const refresh = () => this.openView?.updateAll()
    return {
      [MsgCliFunc.Open]: refresh,
      [MsgCliPoint.PointDataUpdata]: refresh,
      [MsgCliStage.StageChange]: refresh,
      [MsgSrvClassic.ClassicDotRec]: refresh,
    }
  }
}
