/*
 * Draws one bout for a single hero and handles its sweep and challenge buttons. Two comparisons
 * decide what is shown: the bout's id against the last round passed, and its opening level against
 * the player's best hero. A sweep is confirmed in a message box and then sent. A challenge first
 * opens the position window, whose callback sends the request with the chosen hero.
 */
import { type Label, type Node, type RichText, TouchType } from '#engine'
import { WildTrialType } from '#game/base/data/wild/WildTrialData'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { PositionSaveTypeEnum } from '../../position/args'
import type { WildPrize } from '../WildPrizeCell'
import { TRIAL_NAME, type TrialOneBout } from './TrialOneView'

/**
 * Green marks a condition that is met and is the default of `coloured`; red marks one that is not.
 */
const [GREEN, RED] = ['#138A7F', '#BF5454']
const coloured = (text: string | number, color = GREEN) => `<color=${color}>${text}</color>`

/** A bout for a single hero: to fight for, to sweep while it is the last one passed, or out of reach. */
export class TrialOneCell extends ListCell<TrialOneBout> {
  num!: Label
  rewards!: FullList<WildPrize>
  labTip!: RichText
  btnNoOpen!: Node
  btnOver!: Node
  btnSweep!: Node
  dot!: Node
  btnChallenge!: Node

  /**
   * Read anew on each access, so the touch handlers work with the present counts rather than those
   * of the last updateData.
   */
  private get state() {
    return Game.data.wildTrialData
  }

  onLoad(): void {
    this.btnSweep.on(TouchType.End, this.onTouchSweep, this)
    this.btnChallenge.on(TouchType.End, this.onTouchChallenge, this)
  }

  override updateData(): void {
    const { tpl, maxLv } = this.data
    const { roundPass } = this.state.oneData
    // Decides the prizes on show: the sweep reward once the bout is passed, the first reward,
    // marked as selected, before that.
    const passed = roundPass >= tpl.id
    this.num.string = String(tpl.id)
    this.rewards.datas = ItemTool.splitStr2Arr(passed ? tpl.sweepReward : tpl.firstReward).map(data => ({
      data,
      select: !passed,
      touchScale: false,
    }))
    this.updataTip()
    const open = maxLv >= tpl.openLv
    // Just one of the four nodes is active. With roundPass 5 and a sufficient level, bout 4 is
    // over, bout 5 can be swept and bout 6 shows the challenge button. Too low a level shows
    // btnNoOpen whatever has been passed.
    this.btnNoOpen.active = !open
    this.btnOver.active = open && roundPass > tpl.id
    this.btnSweep.active = open && roundPass === tpl.id
    this.btnChallenge.active = open && roundPass < tpl.id
    this.dot.active = this.state.getOneSweepNum() > 0
  }

  private updataTip(): void {
    const { state } = this
    const { tpl, maxLv } = this.data
    const open = maxLv >= tpl.openLv
    const left = state.getOneSweepNum()
    // Red when the level is too low, or when this is the bout to sweep and no sweeps are left. A
    // best level of 80 against an opening level of 100 gives red.
    const ink = (open ? state.oneData.roundPass !== tpl.id || left > 0 : false) ? GREEN : RED
    this.labTip.string =
      open && state.oneData.roundPass === tpl.id
        ? `当前扫荡奖励${coloured(`(${left}/${state.sweepLimit})`, ink)}`
        : `最高食灵等级${coloured(`≥${tpl.openLv}`, ink)}(${coloured(maxLv, ink)})级开启`
  }

  private onTouchSweep(): void {
    const left = this.state.getOneSweepNum()
    // The round is fixed before the box opens, so the request carries the same round the player
    // read in the question, even if roundPass changes meanwhile.
    const { roundPass: round } = this.state.oneData
    const { notice } = Game.play
    if (left <= 0) notice.showToast({ text: '暂无扫荡次数' })
    else
      notice.showMsgBox({
        text: `是否消耗${coloured(1)}次挑战次数${coloured(`（剩余${left}次）`)}扫荡${LangTool.getStr(TRIAL_NAME)}单人模式第${coloured(round)}场`,
        yesCallback: () => Game.msg.sendSrv(MsgSrvWild.TrialOneSweepReq, { round }),
      })
  }

  private onTouchChallenge(): void {
    const { tpl } = this.data
    const { state } = this
    // The button also shows on later bouts whose level is reached, so the order is checked here:
    // with roundPass 5 only bout 6 goes on, and bout 7 gets the toast.
    if (tpl.id !== state.oneData.roundPass + 1) {
      Game.play.notice.showToast({ text: '请先通关上一场次' })
      return
    }
    Game.play.positionSet.open({
      funcId: WildTrialType.One,
      heroRec: { hero: tpl.hero, des: LangTool.getStr(tpl.des) },
      heroNum: state.playOneNum,
      saveType: PositionSaveTypeEnum.NO,
      callback: new Handler(heroUid => this.challenge(heroUid)),
      bg: state.getWaves(WildTrialType.One)[0]?.bg,
    })
  }

  private challenge(heroUid: string): void {
    // Set before the request goes out, because the fighting overlay and the buff cells read it to
    // choose between the single and the all requests.
    this.state.challengeType = WildTrialType.One
    Game.msg.sendSrv(MsgSrvWild.TrialOneChallengeReq, { heroUid })
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
