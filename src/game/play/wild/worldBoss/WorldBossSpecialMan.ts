import { MsgCliBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import type { WorldBossSpecialView } from './WorldBossSpecialView'

/** Counts the damage while the player fights the boss, above the battle. */
export class WorldBossSpecialMan extends UIMan<WorldBossSpecialView> {
  /** Of the fight that is watched. */
  damage = 0

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/worldBoss/WorldBossSpecial',
      zIndex: UIZindex.Z2,
      showType: UIShowType.None,
      blockEvent: false,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliBattle.OnBattleOpen]: ({ funcId }) => {
        if (funcId !== FuncId.WorldBoss) return
        this.damage = 0
        this.open()
      },
      [MsgCliBattle.OnBattleClose]: ({ funcId }) => {
        if (funcId === FuncId.WorldBoss) this.close()
      },
      // A fight that is joined late begins with what was done so far.
      [MsgCliBattle.WorldBossHPChange]: ({ hpc }) => {
        this.damage += hpc
        this.openView?.refresh()
      },
    }
  }
}
