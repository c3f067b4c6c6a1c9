/*
 * Runs the window of the outside modes and takes in server data for several of them. Each body is
 * stored in the mode's data before anything is redrawn, so the views read the new values. The
 * window itself redraws when dots change or functions open, and opening it also selects its tab in
 * the bottom bar.
 */
import { MsgCliFunc, MsgCliWild, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { wildModes } from './modes'
import type { WildView } from './WildView'

const BAR_TAB = 8

/** The gate of the city: a card for each mode that waits outside. */
export class WildMan extends UIMan<WildView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'wild/Wild', exclude: UIExclude.E11, musicName: 'bgm_ui_wild' }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvWild.FsmAllDataRec]: body => {
        Game.data.findSweetMapData.data = body
        Game.play.findSweetMap.refresh()
      },
      [MsgSrvWild.TrialOneDataRec]: ({ data }) => {
        Game.data.wildTrialData.oneData = data
        // Does nothing while the trial's window is closed; the stored data is there for the next
        // opening.
        Game.play.wildTrial.openView?.reopen(0)
      },
      // Only stored: no view is asked to redraw.
      [MsgSrvWild.TrialAllGlobalDataRec]: ({ data }) => {
        Game.data.wildTrialData.allGlobalData = data
      },
      [MsgSrvWild.TrialAllDataRec]: ({ data }) => {
        Game.data.wildTrialData.allData = data
        Game.play.wildTrial.openView?.reopen(1)
      },
      [MsgSrvWild.ElementTempleDataRec]: body => {
        Game.data.elementTempleData.data = body
        Game.play.elementTemple.refresh()
      },
      [MsgSrvWild.ElementTempleBossRec]: body => {
        Game.data.elementTempleData.status = body
      },
      [MsgCliWild.WildShowDot]: () => {
        // One mode with a dot is enough to mark the entrance; the dot is set even when this window
        // is closed.
        const on = wildModes.some(({ state }) => state().isDot)
        DotTool.setDot(DotType.WildEnter, '野外入口', on)
        this.refresh()
      },
      [MsgCliFunc.Open]: () => this.refresh(),
    }
  }

  private refresh(): void {
    this.openView?.updateAll()
  }

  override open(param: unknown = null): void {
    super.open(param)
    // The tab is selected only if the call above really opened the window or began to, so an
    // opening that didn't happen leaves the bar alone.
    if (this.opened || this.opening) Game.play.bottomBar.selectType(BAR_TAB)
  }
}
