import {
  MsgCliBattle,
  MsgCliFunc,
  MsgCliSocket,
  MsgCliZhuXian,
  MsgSrvBattle,
  MsgSrvZhuXian,
} from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { ZhuXianHangRewardMan } from '#game/play/zhuXian/ZhuXianHangRewardMan'
import { VideoType } from '../battle/BattleDef'
import { BattleLoseMan } from '../battle/lose/BattleLoseMan'
import type { BattleRecord } from '../battle/record'
import { BattleWinMan } from '../battle/win/BattleWinMan'
import type { StageResult } from './messages'
import { passedStage, passRewardsLeft } from './stages'
import type { ZhuXianView } from './ZhuXianView'

const STORY_TAB = 5

/** The main story: its window, and everything that the server says about it. */
export class ZhuXianMan extends UIMan<ZhuXianView> {
  /** A fight that is not settled yet. */
  private record: BattleRecord | null = null

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'zhuxian/ZhuXian', exclude: UIExclude.E11 }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliSocket.Close]: () => {
        this.record = null
      },
      [MsgSrvBattle.PlayRec]: ({ funcId, play }) => {
        if (funcId !== FuncId.ZhuXian) return
        this.record = play
        this.checkBattle()
      },
      [MsgSrvZhuXian.DataRec]: ({ data }) => Game.data.zhuXian.update(data),
      [MsgSrvZhuXian.BattleResultRec]: result => this.showResult(result),
      [MsgSrvZhuXian.AdventureHangResp]: data => {
        if (data.reward.items.length) ZhuXianHangRewardMan.getIns().open({ data })
      },
      [MsgSrvZhuXian.AdventurePlayTimesResp]: ({ playTimes }) => {
        Game.data.zhuXian.playTimes = playTimes
      },
      [MsgCliZhuXian.PassRewardStatusChange]: () => {
        const ready = passRewardsLeft().some(({ id }) => id <= passedStage())
        DotTool.setDot(DotType.ZhuxianPassRwd, '主线-通关奖励', ready)
      },
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (funcId === FuncId.ZhuXianFast) Game.data.zhuXian.checkFastDot()
      },
    }
  }

  override open(param: unknown = null): void {
    super.open(param)
    Game.play.bottomBar.selectType(STORY_TAB)
  }

  /** Shows the fight that waits for the player, if there is one and the window is there to come back to. */
  checkBattle(): boolean {
    const { record } = this
    if (!this.opened || !record) return false
    Game.play.battle.open({ play: record, funcId: FuncId.ZhuXian, videoType: VideoType.Live, endClose: false })
    return true
  }

  private showResult({ over, win, reward, combatId, reports }: StageResult): void {
    const { record: play } = this
    const funcId = FuncId.ZhuXian
    this.record = null
    if (!over) return
    if (win) BattleWinMan.getIns().open({ funcId, reward, play, combatId, reports })
    else BattleLoseMan.getIns().open({ funcId, play, reports })
    this.sendCli(MsgCliBattle.CloseByFunc, { funcId })
  }
}
