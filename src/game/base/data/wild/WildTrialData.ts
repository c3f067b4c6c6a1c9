/*
 * Keeps the player's progress in the two trials, the one for a single hero and the one for teams,
 * and answers which waves come next, which rewards can be claimed and which dots are lit. The
 * records come in whole through the setters, or for teams also by copy and by bout. Each of these
 * ways stores the data first, then refreshes the dots and last sends the message of its trial. The
 * challengeType chosen beforehand decides which battle run returns.
 */
import { MsgCliWild, type MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import type {
  TrialAllRecord,
  TrialCopyRecord,
  TrialGlobalRecord,
  TrialOneRecord,
  TrialRun,
} from '#game/play/wild/trial/messages'
import { attemptsOf } from './attempts'
import type { TrialAllWaveRow, TrialOneWaveRow } from './trialRows'

/**
 * The numbers do more than tell the two apart: One is also the function id under which the sweep
 * attempts are looked up.
 */
export enum WildTrialType {
  /** One hero. */
  One = 1600,
  /** A team. */
  All = 1610,
}

/** Whether the reward of a wave can be claimed. */
export enum WildTrialRewardType {
  /**
   * This value is 0 and therefore falsy, so compare with the enum member and do not test for
   * truth.
   */
  CanRec = 0,
  NoRec = 1,
  HasRec = 2,
}

const COPIES = [1, 2, 3, 4]
/** The rank list of each copy stands under this number and the copy's. */
const RANKS = 1030
const REASON = '试炼之都'

const wavesAlone = rowsBy(TplType.TrialOneCheckpoint, 'sessionId')
const wavesTogether = rowsBy(TplType.TrialAllCheckpoint, 'comp', 'session')

/**
 * A function and not a shared constant, so that the two records never hold the same arrays.
 */
const idle = (): TrialRun => ({ optionIds: [], curChoseId: 0, allChoseIds: [], levelPass: 0 })

/** How far the player has got in the trials, alone and with teams. */
export class WildTrialData {
  isDot = false
  /**
   * Names the camp whose copy is open. While it is null, openCopy gives 0. Assigning it sends no
   * message and refreshes no dot.
   */
  allGlobalData: TrialGlobalRecord | null = null
  /** What the windows of a run are about. */
  challengeType: WildTrialType = WildTrialType.One
  /** Heroes who may fight alone. */
  readonly playOneNum = 1
  private one: TrialOneRecord = {
    roundPass: 0,
    roundInfos: {},
    playTimes: { freeTimes: {}, buyTimes: {}, balance: 0 },
    battle: idle(),
  }
  private all: TrialAllRecord = { fbInfos: {}, battle: idle() }

  get oneData(): TrialOneRecord {
    return this.one
  }
  set oneData(data: TrialOneRecord) {
    this.one = data
    this.showDot()
    Game.msg.sendCli(MsgCliWild.TrialOneupdate)
  }

  get allData(): TrialAllRecord {
    return this.all
  }
  set allData(data: TrialAllRecord) {
    this.all = data
    this.showDot()
    Game.msg.sendCli(MsgCliWild.TrialAllupdate)
  }

  updateCopy(copy: TrialCopyRecord): void {
    this.all.fbInfos[copy.camp] = copy
    this.showDot()
    Game.msg.sendCli(MsgCliWild.TrialAllupdate)
  }

  updateBout({ camp, round }: MsgBody<typeof MsgSrvWild.TrialAllSessionDataRec>): void {
    const copy = this.all.fbInfos[camp]
    // A bout is stored only in a copy that is already known; the message with the round goes out
    // in either case.
    if (copy) copy.roundInfos[round.round] = round
    this.showDot()
    Game.msg.sendCli(MsgCliWild.TrialAllupdateRewardList, { round })
  }

  // ---- runs ----------------------------------------------------------------------------------------

  /** The latest state of the run that windows are about. */
  get run(): TrialRun {
    return this.challengeType === WildTrialType.One ? this.one.battle : this.all.battle
  }

  /** The waves of the bout that comes next. */
  getWaves(type: WildTrialType): readonly (TrialOneWaveRow | TrialAllWaveRow)[] {
    // roundPass is the last bout passed, so after bout 4 the waves of bout 5 are returned, and a
    // new player gets those of bout 1.
    if (type === WildTrialType.One) return wavesAlone(this.one.roundPass + 1)
    return wavesTogether(this.openCopy, this.getCopyData().roundPass + 1)
  }

  getTeamWaves(camp: number, bout: number): readonly TrialAllWaveRow[] {
    return wavesTogether(camp, bout)
  }

  // ---- copies --------------------------------------------------------------------------------------

  get openCopy(): number {
    return this.allGlobalData?.camp ?? 0
  }

  getCopyData(camp = this.openCopy): TrialCopyRecord {
    return this.all.fbInfos[camp] ?? { camp: 0, roundPass: 0, roundInfos: {}, uid: '' }
  }

  getRankId(): number {
    // Copy 3 has rank list 1033. With no copy open, or one outside COPIES, the result is 0.
    return COPIES.includes(this.openCopy) ? RANKS + this.openCopy : 0
  }

  getOneSweepNum(): number {
    return attemptsOf(WildTrialType.One, this.one.playTimes).left
  }

  get sweepLimit(): number {
    // Called without the times used, attemptsOf still gives the free count of the table, which use
    // does not lower.
    return attemptsOf(WildTrialType.One).free
  }

  // ---- rewards -------------------------------------------------------------------------------------

  /** The waves of a copy that bring something, once. */
  getAllRewardTplList(camp: number): TrialAllWaveRow[] {
    return Game.tpl.getInfo(TplType.TrialAllCheckpoint, null, { comp: camp }).filter(({ reward }) => !!reward)
  }

  isRec(list: readonly number[], wave: number): boolean {
    return list.includes(wave)
  }

  getRewardType({ comp, session, monsterWave }: TrialAllWaveRow): WildTrialRewardType {
    const bout = this.getCopyData(comp).roundInfos[session]
    // Asked first, because a claimed wave has also been passed and would otherwise show as
    // claimable again.
    if (bout && this.isRec(bout.rewardGot, monsterWave)) return WildTrialRewardType.HasRec
    // With levelPassMax 5, wave 5 can be claimed and wave 6 cannot; a bout without a record has
    // nothing to claim.
    return bout && bout.levelPassMax >= monsterWave ? WildTrialRewardType.CanRec : WildTrialRewardType.NoRec
  }

  /** Whether any of these waves has something to claim. */
  hasReward(waves: readonly TrialAllWaveRow[]): boolean {
    // getRewardType looks only at progress, so a passed wave without a reward has to be ruled out
    // here.
    return waves.some(row => !!row.reward && this.getRewardType(row) === WildTrialRewardType.CanRec)
  }

  /** Whether a copy has something to claim. */
  isAllReawad(camp: number): boolean {
    return this.hasReward(this.getAllRewardTplList(camp))
  }

  showDot(): void {
    const open = Game.play.func.checkOpen(FuncId.WildTrialOne, false)
    // Sweeps light the dot only after the first bout has been passed alone.
    const one = open && this.one.roundPass > 0 && this.getOneSweepNum() > 0
    // All four copies are looked through, not just the open one, so a reward left in an earlier
    // copy still shows. Both trials depend on the one function checked above.
    const reward = open && COPIES.some(camp => this.isAllReawad(camp))
    this.isDot = one || reward
    DotTool.setDot(DotType.WildTrialOne, REASON, one)
    DotTool.setDot(DotType.WildTrialReward, REASON, reward)
    DotTool.setDot(DotType.WildTrialAll, REASON, reward)
    DotTool.setDot(DotType.WildTrial, REASON, this.isDot)
    Game.msg.sendCli(MsgCliWild.WildShowDot)
  }
}
