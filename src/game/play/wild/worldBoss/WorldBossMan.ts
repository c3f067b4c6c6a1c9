/*
 * Links the boss window with the server. World data is stored, the dot is worked out from it, and
 * updateData then makes the window draw itself again. A challenge first passes through the window
 * for positions, and only its callback sends the request. The outcome returns as BattleResult and
 * is shown together with the fight taken from the base class.
 */
import { MsgCliFunc, MsgCliWorldBoss, MsgSrvRank, MsgSrvWorldBoss } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GetWayMan } from '../../bag/getWay/GetWayMan'
import { FightModeMan } from '../../battle/FightModeMan'
import { WorldBossResultMan } from './WorldBossResultMan'
import type { WorldBossView } from './WorldBossView'

const funcId = FuncId.WorldBoss

/** The boss of the week: its window, the fights with it, and what the server says about them. */
export class WorldBossMan extends FightModeMan<WorldBossView> {
  protected readonly fights = { funcId }

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/worldBoss/WorldBoss',
      funcId,
      zIndex: UIZindex.Z1,
      exclude: UIExclude.E01,
      bottomBar: false,
      soundName: 'open_shijieboss',
    }
  }

  override getHandlers(): MsgHandlers {
    const state = () => Game.data.worldBossData
    return {
      ...super.getHandlers(),
      // The inherited handlers are spread in before these, so an entry here replaces an inherited
      // one for the same message.
      [MsgCliFunc.Init]: () => state().showDot(),
      [MsgCliFunc.Open]: body => {
        if (body.funcId === funcId) state().showDot()
      },
      [MsgSrvWorldBoss.worldDataRec]: body => {
        // Stored first, because both the dot and the views that hear updateData read it.
        state().data = body
        state().showDot()
        this.sendCli(MsgCliWorldBoss.updateData)
      },
      // The boss window draws the dot on its rank button in its full update, so a change of rank
      // dots asks for the same update.
      [MsgSrvRank.RankRedDotDataRec]: () => this.sendCli(MsgCliWorldBoss.updateData),
      [MsgSrvWorldBoss.BattleResult]: result => {
        // The server's result is spread last and would win over funcId or play if it carried
        // fields of those names.
        WorldBossResultMan.getIns().open({ funcId, play: this.takeFight(), ...result })
      },
    }
  }

  /**
   * Does nothing before the boss is known. A player who may not fight is led to the tickets
   * instead, and no request is sent.
   */
  challenge(): void {
    const { boss, mayFight } = Game.data.worldBossData
    if (!boss) return
    if (!mayFight) {
      this.findTickets()
      return
    }
    Game.play.positionSet.open({
      funcId,
      enemy: boss.enemy,
      enemyConfig: { name: LangTool.getStr(boss.name) },
      saveText: '出战',
      bg: boss.map,
      callback: new Handler(() => this.sendSrv(MsgSrvWorldBoss.Challenge)),
    })
  }

  /**
   * Also serves the ticket button of the window. The ticket is an item string and is parsed before
   * the window with its sources opens.
   */
  findTickets(): void {
    const { boss } = Game.data.worldBossData
    if (boss) GetWayMan.getIns().open(ItemTool.getData(ItemTool.parseItemStr(boss.ticket)))
  }
}
