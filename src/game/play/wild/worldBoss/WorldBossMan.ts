import {
  MsgCliFunc,
  MsgCliSocket,
  MsgCliWorldBoss,
  MsgSrvBattle,
  MsgSrvRank,
  MsgSrvWorldBoss,
} from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GetWayMan } from '../../bag/getWay/GetWayMan'
import { VideoType } from '../../battle/BattleDef'
import type { BattleRecord } from '../../battle/record'
import { WorldBossResultMan } from './WorldBossResultMan'
import type { WorldBossView } from './WorldBossView'

const funcId = FuncId.WorldBoss

/** The boss of the week: its window, the fights with it, and what the server says about them. */
export class WorldBossMan extends UIMan<WorldBossView> {
  /** A fight whose result hasn't come yet. */
  private record: BattleRecord | null = null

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
      [MsgCliFunc.Init]: () => state().showDot(),
      [MsgCliFunc.Open]: body => {
        if (body.funcId === funcId) state().showDot()
      },
      [MsgCliSocket.Close]: () => {
        this.record = null
      },
      [MsgSrvWorldBoss.worldDataRec]: body => {
        state().data = body
        state().showDot()
        this.sendCli(MsgCliWorldBoss.updateData)
      },
      [MsgSrvRank.RankRedDotDataRec]: () => this.sendCli(MsgCliWorldBoss.updateData),
      [MsgSrvBattle.PlayRec]: ({ funcId: mode, play }) => {
        if (Number(mode) !== funcId) return
        this.record = play
        this.checkBattle()
      },
      [MsgSrvWorldBoss.BattleResult]: result => {
        const { record: play } = this
        this.record = null
        WorldBossResultMan.getIns().open({ funcId, play, ...result })
      },
    }
  }

  override onOpen(): void {
    super.onOpen()
    this.checkBattle()
  }

  private checkBattle(): void {
    const { opened, record: play } = this
    if (opened && play) Game.play.battle.open({ play, funcId, videoType: VideoType.Live, endClose: true })
  }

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

  findTickets(): void {
    const { boss } = Game.data.worldBossData
    if (boss) GetWayMan.getIns().open(ItemTool.getData(ItemTool.parseItemStr(boss.ticket)))
  }
}
