/*
 * Passes formation messages from the server to `Game.data.position`. A full set replaces the data
 * there, and the removal of one hero goes to `offHeroUpdate`.
 */
import { MsgCliPosition, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'

/** Takes the player's formations over from the server. The window that it names never opens. */
export class PositionMan extends UIMan {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'position/Position',
      zIndex: UIZindex.Z1,
      showType: UIShowType.None,
      exclude: UIExclude.E11,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvBattle.PositionRec]: ({ funcPositions }) => {
        // Stored before `PositionDataInit` goes out, so that whoever reacts to it reads the new
        // formations.
        Game.data.position.data = funcPositions
        Game.msg.sendCli(MsgCliPosition.PositionDataInit)
      },
      [MsgSrvBattle.PositionOffOneHeroRec]: body => Game.data.position.offHeroUpdate(body),
    }
  }
}
