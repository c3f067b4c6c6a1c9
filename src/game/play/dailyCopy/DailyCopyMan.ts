/*
 * Connects the daily dungeons to the server and to the window system. Incoming records are stored
 * in `Game.data.dailyCopyData` first, and only then is the window told to redraw, because it reads
 * from there. The outcome of a challenge opens the window for victory or defeat.
 */
import { MsgCliFunc, MsgSrvDailyCopy } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { FightModeMan } from '../battle/FightModeMan'
import { BattleLoseMan } from '../battle/lose/BattleLoseMan'
import { BattleWinMan } from '../battle/win/BattleWinMan'
import type { DailyCopyView } from './DailyCopyView'

const BAR_TAB = 6

/** The daily dungeons: their window, their fights, and what the server says about them. */
export class DailyCopyMan extends FightModeMan<DailyCopyView> {
  protected readonly fights = { funcId: FuncId.DailyCopy }

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'dailyCopy/DailyCopy',
      funcId: FuncId.DailyCopy,
      exclude: UIExclude.E11,
      musicName: 'bgm_ui_wild',
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      ...super.getHandlers(),
      // Replaces the whole set of records, whereas the next handler updates a single dungeon.
      [MsgSrvDailyCopy.DailyCopyDataRec]: body => {
        Game.data.dailyCopyData.data = body
        this.openView?.updateAll()
      },
      [MsgSrvDailyCopy.DailyCopyOneDataRec]: body => {
        Game.data.dailyCopyData.updateData(body)
        this.ui?.updateAll()
      },
      [MsgSrvDailyCopy.DailyCopyChallengeRec]: ({ win, reward }) => {
        // The fight is taken once, before the outcome is looked at, so that both result windows
        // get it in the same way.
        const [funcId, play] = [FuncId.DailyCopy, this.takeFight()]
        if (win) BattleWinMan.getIns().open({ funcId, reward, play })
        else BattleLoseMan.getIns().open({ funcId, play })
      },
      [MsgCliFunc.Init]: () => Game.data.dailyCopyData.showDot(),
    }
  }

  /** `tab`: the dungeon's place among the tabs. */
  override open(tab: number | null = null): void {
    super.open(tab)
    // The base class may refuse to open. The bottom bar moves only if the window is open or on its
    // way, so a refusal leaves the player's tab alone.
    if (this.opened || this.opening) Game.play.bottomBar.selectType(BAR_TAB)
  }
}
