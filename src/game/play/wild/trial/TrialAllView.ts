import type { Label, Node } from '#engine'
import type { TrialAllSessionRow } from '#game/base/data/wild/trialRows'
import { WildTrialRewardType, WildTrialType } from '#game/base/data/wild/WildTrialData'
import { MsgCliWild, MsgSrvRank, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { TimerTool } from '#game/base/util/TimerTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { RankEntry } from '../../rank/messages'
import { countToNext } from './rotation'
import type { TrialAllRankCell } from './TrialAllRankCell'
import type { TrialAllRewardCell } from './TrialAllRewardCell'
import { TrialNextTipMan } from './TrialNextTipMan'
import { TRIAL_HELP } from './TrialOneView'
import { TrialRankMan } from './TrialRankMan'
import { TrialRewardMan } from './TrialRewardMan'

const TOP = 3

export interface TrialAllBout {
  tpl: TrialAllSessionRow
  /** Shows the rewards of a bout. */
  cell: Handler<[bout: number]>
  /** Lets a team go to the next bout. */
  fight: Handler
}

/** Bouts for teams of one camp, which changes every week. */
export class TrialAllView extends TabPanelView {
  labName!: Label
  labTime!: Label
  tip!: Node
  btnReward!: Node
  btnNext!: Node
  btnChum!: Node
  btnChallenge!: Node
  btnMore!: Node
  list!: List<TrialAllBout>
  progress!: ProgressBar
  rewards!: TrialAllRewardCell[]
  ranking!: TrialAllRankCell[]

  private get state() {
    return Game.data.wildTrialData
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWild.TrialAllupdate]: () => {
        if (this.opened) this.updateAll()
      },
      [MsgCliWild.TrialAllupdateRewardList]: ({ round }) => {
        if (!this.opened) return
        this.list.refresh()
        this.updateFg(round.round)
      },
      [MsgSrvRank.RankOneDataRec]: ({ rankId, list }) => {
        if (rankId === this.state.getRankId()) this.updateRank(list)
      },
    }
  }

  override onOpen(): void {
    this.updateAll()
    this.askRank()
  }

  override onDestroy(): void {
    TimerTool.clearAll(this)
    super.onDestroy()
  }

  private askRank(): void {
    Game.msg.sendSrv(MsgSrvRank.RankOneDataReq, { rankId: this.state.getRankId(), limit: TOP })
  }

  updateAll(): void {
    const { state } = this
    this.labName.string = LangTool.getStr(Game.tpl.getInfo(TplType.TrialAllCopy, state.openCopy)?.name ?? '')
    const [cell, fight] = [new Handler((bout: number) => this.updateFg(bout)), new Handler(() => this.lineUp())]
    this.list.datas = Game.tpl
      .getInfo(TplType.TrialAllSession, null, { comp: state.openCopy })
      .map(tpl => ({ tpl, cell, fight }))
    // Whoever has passed all bouts sees the last one.
    this.updateFg(Math.min(state.getCopyData().roundPass + 1, this.list.datas.length))
    this.btnChallenge.active = !!state.getWaves(WildTrialType.All).length
    countToNext(this, this.labTime, '', () => {
      // A window that is closed asks for nothing.
      if (!this.node.activeInHierarchy) return
      this.updateAll()
      this.askRank()
    })
    this.list.scrollTo(Math.max(state.getCopyData().roundPass - 1, 0))
    this.list.appearCell(0.1)
  }

  /** Chooses a bout, whose rewards show below. */
  private updateFg(bout: number): void {
    this.list.selectIndex = this.list.datas.findIndex(({ tpl }) => tpl.session === bout)
    this.updateRewardProgress(bout)
  }

  /** How far the player has got with a bout, and what its waves bring. */
  private updateRewardProgress(bout: number): void {
    const { state } = this
    const waves = state.getTeamWaves(state.openCopy, bout)
    const record = state.getCopyData().roundInfos[bout]
    this.progress.progress = record && waves.length ? record.levelPassMax / waves.length : 0
    const paid = waves.filter(({ reward }) => !!reward)
    for (const [index, slot] of this.rewards.entries()) {
      const tpl = paid[index]
      slot.node.active = !!tpl
      if (tpl) slot.data = { tpl, rec: record ? state.getRewardType(tpl) : WildTrialRewardType.NoRec, num: bout }
    }
  }

  private updateRank(list: readonly RankEntry[]): void {
    for (const [index, cell] of this.ranking.entries()) cell.data = list[index] ?? null
  }

  // ---- buttons -------------------------------------------------------------------------------------

  override getActions(): ClickActions {
    return [
      [this.tip, event => Game.play.notice.showTip({ text: TRIAL_HELP, event })],
      [this.btnReward, () => TrialRewardMan.getIns().open()],
      [this.btnNext, () => TrialNextTipMan.getIns().open()],
      [this.btnChum, () => Game.play.friend.open()],
      [this.btnChallenge, () => this.lineUp()],
      [this.btnMore, () => TrialRankMan.getIns().open()],
    ]
  }

  private lineUp(): void {
    const { state } = this
    const { openCopy, allGlobalData } = state
    const say = (text: string) => Game.play.notice.showToast({ text })
    const [wave] = state.getWaves(WildTrialType.All)
    if (Game.data.server.nowTime > (allGlobalData?.stopChallengeTime ?? 0)) say('轮换倒计时一小时内无法挑战')
    else if (wave)
      Game.play.positionSet.open({
        funcId: WildTrialType.All,
        callback: new Handler(() => this.challenge()),
        needCamps: [{ [openCopy]: Game.tpl.getInfo(TplType.TrialAllCopy, openCopy)!.heroNum }],
        bg: wave.bg,
      })
  }

  private challenge(): void {
    this.state.challengeType = WildTrialType.All
    Game.msg.sendSrv(MsgSrvWild.TrialAllChallengeReq)
  }
}
