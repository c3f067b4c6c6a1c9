/*
 * Connects the story window with the server's messages. Incoming data goes into Game.data.zhuXian,
 * idle rewards open their own window, and a finished fight leads to the win or lose window. A red
 * dot follows the pass rewards that are still unclaimed.
 */
import { MsgCliBattle, MsgCliFunc, MsgCliZhuXian, MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { ZhuXianHangRewardMan } from '#game/play/zhuXian/ZhuXianHangRewardMan'
import { FightModeMan } from '../battle/FightModeMan'
import { BattleLoseMan } from '../battle/lose/BattleLoseMan'
import { BattleWinMan } from '../battle/win/BattleWinMan'
import type { StageResult } from './messages'
import { passedStage, passRewardsLeft } from './stages'
import type { ZhuXianView } from './ZhuXianView'

const STORY_TAB = 5

/** The main story: its window, and everything that the server says about it. */
export class ZhuXianMan extends FightModeMan<ZhuXianView> {
  protected readonly fights = { funcId: FuncId.ZhuXian, endClose: false }
  protected override readonly resumeOnOpen = false

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'zhuxian/ZhuXian', exclude: UIExclude.E11 }
  }

  override getHandlers(): MsgHandlers {
    // The inherited handlers are spread first, so an entry below with the same key would replace
    // the inherited one.
    return {
      ...super.getHandlers(),
      [MsgSrvZhuXian.DataRec]: ({ data }) => Game.data.zhuXian.update(data),
      [MsgSrvZhuXian.BattleResultRec]: result => this.showResult(result),
      [MsgSrvZhuXian.AdventureHangResp]: data => {
        // A reply without items opens nothing.
        if (data.reward.items.length) ZhuXianHangRewardMan.getIns().open({ data })
      },
      [MsgSrvZhuXian.AdventurePlayTimesResp]: ({ playTimes }) => {
        Game.data.zhuXian.playTimes = playTimes
      },
      [MsgCliZhuXian.PassRewardStatusChange]: () => {
        // One claimable reward is enough: with stage 12 passed, an open reward at 10 sets the dot,
        // one at 20 alone clears it.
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

  private showResult({ over, win, reward, combatId, reports }: StageResult): void {
    // Stands before the over check, so the fight is taken for an unfinished result too.
    const play = this.takeFight()
    const funcId = FuncId.ZhuXian
    if (!over) return
    // A stage that was passed before has nothing more to say, and leads nowhere.
    const passed = combatId > passedStage() ? combatId : 0
    // With stage 12 passed, winning 13 hands over 13, while winning 12 again hands over 0.
    if (win) BattleWinMan.getIns().open({ funcId, reward, play, combatId: passed, reports })
    else BattleLoseMan.getIns().open({ funcId, play, reports })
    // Sent after a win and a loss alike, once the result window has been asked to open.
    this.sendCli(MsgCliBattle.CloseByFunc, { funcId })
  }
}
