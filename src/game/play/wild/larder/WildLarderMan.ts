import { MsgCliBattle, MsgCliFunc, MsgCliSocket, MsgSrvBattle, MsgSrvBuy, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { VideoType } from '../../battle/BattleDef'
import { BattleLoseMan } from '../../battle/lose/BattleLoseMan'
import type { BattleRecord } from '../../battle/record'
import { larderTower } from '../../battle/stage'
import { BattleWinMan } from '../../battle/win/BattleWinMan'
import { LarderAutoingMan } from './LarderAutoingMan'
import { LarderLoseMan } from './LarderLoseMan'
import { LarderWinMan } from './LarderWinMan'
import type { WildLarderView } from './WildLarderView'

const functions: readonly number[] = [FuncId.LarderOpen, FuncId.LarderFourOpen]

/** The larder temple: its window, its fights, and what the server says about its towers. */
export class WildLarderMan extends UIMan<WildLarderView> {
  /** The latest fight, until it is settled. */
  private record: BattleRecord | null = null

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/larder/WildLarder',
      funcId: FuncId.LarderOpen,
      zIndex: UIZindex.Z1,
      exclude: UIExclude.E01,
      bottomBar: false,
    }
  }

  override getHandlers(): MsgHandlers {
    const state = () => Game.data.wildLarderData
    return {
      [MsgCliFunc.Init]: () => state().showDot(),
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (functions.includes(funcId)) state().showDot()
      },
      [MsgCliSocket.Close]: () => {
        this.record = null
      },
      [MsgSrvWild.LarderAllDataRec]: body => {
        state().setAll(body)
        this.refresh()
      },
      [MsgSrvWild.LarderOneTowerRec]: ({ tower }) => {
        state().setTower(tower)
        this.refresh()
      },
      [MsgSrvBuy.butNumToFinctionRec]: ({ funcId, playTimes }) => {
        if (!functions.includes(funcId)) return
        state().setPlayTimes(funcId, playTimes)
        this.refresh()
      },
      [MsgSrvBattle.PlayRec]: ({ funcId, play }) => {
        if (!larderTower(Number(funcId))) return
        this.record = play
        Game.play.battle.open({ play, funcId: Number(funcId), videoType: VideoType.Live, endClose: false })
      },
      [MsgSrvWild.LarderChallengeResultsRec]: result => this.fought(result),
      [MsgSrvWild.LarderAutoChallengeResultsRec]: end => {
        LarderAutoingMan.getIns().close()
        const summary = end.passFloor ? LarderWinMan.getIns() : LarderLoseMan.getIns()
        summary.open(end)
        state().endAuto(end)
        this.refresh()
      },
      [MsgSrvWild.LarderAutoChallengeUpdateRec]: body => {
        state().updateAuto(body)
        this.refresh()
      },
      [MsgSrvWild.LarderWaveRec]: ({ posNum }) => state().setWave(posNum),
      [MsgSrvWild.LarderGetTierBonusesRec]: ({ tid }) => {
        state().rewardGot(tid)
        this.refresh()
      },
    }
  }

  private fought({ funcId, win, reward, reports }: MsgBody<typeof MsgSrvWild.LarderChallengeResultsRec>): void {
    const { record: play } = this
    this.record = null
    if (win) BattleWinMan.getIns().open({ funcId, reward, play, reports })
    else BattleLoseMan.getIns().open({ funcId, play, reports })
    this.sendCli(MsgCliBattle.CloseByFunc, { funcId })
  }

  refresh(): void {
    this.openView?.updateAll()
  }
}
