/*
 * Sets up the window for test fights and plays what the server sends back: a PlayRec for the
 * BattleTest function opens the battle as a test video.
 */
import { MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { VideoType } from '../battle/BattleDef'
import type { BattleTestView } from './BattleTestView'

/** Lets two line-ups fight each other, for developers. */
export class BattleTestMan extends UIMan<BattleTestView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'battle/BattleTest', exclude: UIExclude.E01, destroyDelay: -1 }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvBattle.PlayRec]: ({ play, funcId }) => {
        // PlayRec carries the funcId of the function that it belongs to, and those of others must
        // not start a test video here.
        if (funcId === FuncId.BattleTest)
          Game.play.battle.open({ play, funcId, videoType: VideoType.Test, endClose: false })
      },
    }
  }
}
