import { MsgCliBattle, MsgCliPosition, MsgCliSocket, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import type { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import type { PositionSetArgs } from './args'
import type { PositionSetView } from './PositionSetView'

/** Every mode asks here for a formation before its fight, and hears of it through `callback`. */
export class PositionSetMan extends UIMan<PositionSetView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'position/PositionSet',
      zIndex: UIZindex.Z1,
      exclude: UIExclude.E00,
      topBar: false,
      bottomBar: false,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPosition.SettingOpen]: args => this.open(args),
      [MsgCliSocket.Close]: () => this.closeAll(),
      [MsgSrvBattle.PositionUpdateRec]: body => {
        Game.data.position.updatePostionData(body)
        this.sendCli(MsgCliBattle.PositionSetChange, { funcId: body.position.funcId })
      },
    }
  }

  /** The mode that asked forgets its fight with the connection. What was opened from here goes as well. */
  private closeAll(): void {
    const own = UIMan.doOpenList.filter(({ prefabName }) => prefabName.startsWith('position/'))
    for (const man of own) man.close()
  }

  override open(args: PositionSetArgs | null = null): void {
    const [first] = Game.data.position.getPositionCfg(args?.funcId ?? 0) ?? []
    if (first && !first.preset && !first.battlePreset) (args?.callback as Handler | undefined)?.run()
    else super.open(args)
  }
}
