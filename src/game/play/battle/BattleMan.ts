import { MsgCliSocket, MsgSrvBattle, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { BattleOpenArgs, BattleView } from './BattleView'
import { PidPlayer } from './player/PidPlayer'
import { setPlayRate } from './playRate'

/** What follows a fight is loaded while it runs, so that the curtain rises at once. */
const RESULTS = ['prefab/battle/win/BattleWin', 'prefab/battle/lose/BattleLose', 'img/battle/win', 'img/battle/lose']

/** The window in which every fight is watched. */
export class BattleMan extends UIMan<BattleView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'battle/Battle',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      topBar: false,
      destroyDelay: -1,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvBattle.SetPalyRateRec]: ({ playRate }) => this.playRateRec(playRate),
      [MsgSrvPlayer.SysSetting]: ({ system }) => this.playRateRec(system?.playRate),
      [MsgCliSocket.Close]: () => this.close(),
    }
  }

  override open(args: BattleOpenArgs | null = null): void {
    super.open(args)
    PidPlayer.initRes()
    Game.res.preload(RESULTS)
  }

  private playRateRec(playRate: number | undefined): void {
    if (playRate !== undefined) Game.data.battle.playRate = playRate
    this.updatePlayRate()
  }

  /** Runs everything in a battle at the player's speed. */
  updatePlayRate(): void {
    setPlayRate(Game.data.battle.realPlayRate)
  }
}
