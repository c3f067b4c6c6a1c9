/*
 * Manages another player's page and the friendly fight started from it. The server sends the fight
 * first and its result separately, so the fight is kept in between and the result window gets
 * both.
 */
import { MsgCliSocket, MsgSrvBattle, MsgSrvQiecuo } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { VideoType } from '../battle/BattleDef'
import { QiecuoLoseMan } from '../battle/lose/QiecuoLoseMan'
import type { BattleRecord } from '../battle/record'
import { QiecuoWinMan } from '../battle/win/QiecuoWinMan'
import type { SpacePlayerView } from './SpacePlayerView'

const funcId = FuncId.QieCuo

/** The page of another player, who can be fought there for fun. */
export class SpacePlayerMan extends SingleUIMan<SpacePlayerView> {
  /** The fight whose result is still to come. */
  private play: BattleRecord | null = null

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/SpacePlayer',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      topBar: false,
      bottomBar: false,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliSocket.Close]: () => {
        // A fight from before the connection closed must not be paired with a later result.
        this.play = null
      },
      [MsgSrvBattle.PlayRec]: ({ funcId: mode, play }) => {
        // Fights of other modes arrive by the same message. The mode is made a number first, since
        // the strict comparison would fail on text.
        if (Number(mode) !== funcId) return
        // Kept even if the page has closed meanwhile; then the battle isn't played, but its result
        // is still shown.
        this.play = play
        if (this.opened) Game.play.battle.open({ play, funcId, videoType: VideoType.Live })
      },
      [MsgSrvQiecuo.QiecuoResultRec]: ({ win }) => this.showResult(win),
    }
  }

  /** Without its fight there is nothing to tell. */
  private showResult(win: boolean): void {
    const { play } = this
    // Taken out before use, so a second result for the same fight shows nothing.
    this.play = null
    if (play) (win ? QiecuoWinMan : QiecuoLoseMan).getIns().open({ funcId, play })
  }
}
