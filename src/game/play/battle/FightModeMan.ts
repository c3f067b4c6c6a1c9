import { MsgCliSocket, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIMan } from '#game/base/ui/UIMan'
import type { UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'
import { VideoType } from './BattleDef'
import type { BattleOpenArgs } from './BattleView'
import type { BattleRecord } from './record'

/**
 * The window of a mode with fights. A fight that the server sends is shown while the window is open, and kept until the
 * mode takes it to tell its result. `getHandlers` of a mode begins with those of this class.
 */
export abstract class FightModeMan<V extends UIView = UIView> extends UIMan<V> {
  /** The function that the mode's fights belong to, and how they are shown. */
  protected abstract readonly fights: Omit<BattleOpenArgs, 'play' | 'videoType'>
  /** Whether a fight that is still kept is shown as soon as the window opens. */
  protected readonly resumeOnOpen: boolean = true
  private record: BattleRecord | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliSocket.Close]: () => {
        this.record = null
      },
      [MsgSrvBattle.PlayRec]: ({ funcId, play }) => {
        if (Number(funcId) !== this.fights.funcId) return
        this.record = play
        this.checkBattle()
      },
    }
  }

  override onOpen(): void {
    super.onOpen()
    if (this.resumeOnOpen) this.checkBattle()
  }

  /** Shows the fight that is kept, if there is one and the window is there to come back to. */
  checkBattle(): boolean {
    const { opened, record: play } = this
    if (!opened || !play) return false
    Game.play.battle.open({ ...this.fights, play, videoType: VideoType.Live })
    return true
  }

  /** Hands over the fight that is kept: its result has come. */
  protected takeFight(): BattleRecord | null {
    const { record } = this
    this.record = null
    return record
  }
}
