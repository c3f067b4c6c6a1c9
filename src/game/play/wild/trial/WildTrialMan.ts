/*
 * Follows the single and the team trial through server messages and decides which window the
 * player sees next. A changed run is stored in wildTrialData and goes to runChanged(), which opens
 * the buff choice or the fighting overlay. A wave goes through waveCame() and showWave() into the
 * battle, and fought() handles each result. The run and wave windows open only while this window
 * is open, but the client messages go out in either case. The last wave is kept, so a window that
 * is opened again can take the run up where it stood.
 */
import { WildTrialType } from '#game/base/data/wild/WildTrialData'
import {
  MsgCliBattle,
  MsgCliFunc,
  MsgCliSocket,
  MsgCliWild,
  MsgSrvBattle,
  MsgSrvRank,
  MsgSrvWild,
} from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { VideoType } from '../../battle/BattleDef'
import { BattleLoseMan } from '../../battle/lose/BattleLoseMan'
import type { BattleRecord } from '../../battle/record'
import { BattleWinMan } from '../../battle/win/BattleWinMan'
import type { TrialResult, TrialRun } from './messages'
import { TrialBuffChangeMan } from './TrialBuffChangeMan'
import { TrialFightingMan } from './TrialFightingMan'
import type { WildTrialView } from './WildTrialView'

/**
 * How many places of the ranking are asked for once a team run is over.
 */
const TOP = 3
/**
 * Options [4, 7] with curChoseId 0 are an offer. With curChoseId 7, or with no options, the run
 * goes on without a choice.
 */
const isOffer = ({ optionIds, curChoseId }: TrialRun) => optionIds.length > 0 && !curChoseId

/** The trials: their window, and the runs of waves that are fought for them. */
export class WildTrialMan extends UIMan<WildTrialView> {
  /** The latest wave, until the run is over. */
  private record: BattleRecord | null = null
  /** The overlay has heard of a wave since the window opened. */
  private told = false

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'wild/trial/Trial',
      funcId: FuncId.WildTrialOne,
      zIndex: UIZindex.Z1,
      exclude: UIExclude.E01,
      bottomBar: false,
    }
  }

  private get state() {
    return Game.data.wildTrialData
  }

  override getHandlers(): MsgHandlers {
    const { One, All } = WildTrialType
    return {
      [MsgCliFunc.Init]: () => this.state.showDot(),
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (funcId === One) this.state.showDot()
      },
      // Drops the kept wave with the connection, so that resume() does not show a fight from
      // before the break.
      [MsgCliSocket.Close]: () => {
        this.record = null
      },
      // The run is stored before runChanged() tells others, so whoever reads the state on
      // TrialdateRec finds the new run.
      [MsgSrvWild.TrialOneChallengesSateRec]: ({ battle }) => {
        this.state.oneData.battle = battle
        this.runChanged(One, battle)
      },
      [MsgSrvWild.TrialAllChallengesSateRec]: ({ battle }) => {
        this.state.allData.battle = battle
        this.runChanged(All, battle)
      },
      // Battles of all functions arrive here. The id is turned into a number before it is
      // compared, and fights of other functions are left alone.
      [MsgSrvBattle.PlayRec]: ({ funcId, play }) => {
        if (Number(funcId) === One || Number(funcId) === All) this.waveCame(Number(funcId), play)
      },
      [MsgSrvWild.TrialOneChallengeRec]: result => this.fought(One, result),
      [MsgSrvWild.TrialAllChallengeRec]: result => this.fought(All, result),
      [MsgSrvWild.TrialAllOneCopyRec]: ({ fb }) => this.state.updateCopy(fb),
      [MsgSrvWild.TrialAllSessionDataRec]: body => this.state.updateBout(body),
    }
  }

  override onOpen(): void {
    super.onOpen()
    // Has to be reset before resume(), because showWave() reads it to decide how much the overlay
    // must be told.
    this.told = false
    this.resume()
  }

  /** A run that the player has left waits for an answer, or for its fight to be seen. */
  private resume(): void {
    // An open choice comes before a kept wave, and the team run before the single one. If both
    // runs have an offer, only the team's is shown now.
    const { allData, oneData } = this.state
    if (isOffer(allData.battle)) this.runChanged(WildTrialType.All, allData.battle)
    else if (isOffer(oneData.battle)) this.runChanged(WildTrialType.One, oneData.battle)
    else if (this.record) this.showWave(this.record)
  }

  /**
   * Opens the window that fits the run: the choice while an offer stands, else the overlay. The
   * choice takes its background from the first wave of the trial.
   */
  private runChanged(type: WildTrialType, battle: TrialRun): void {
    if (this.opened) {
      this.state.challengeType = type
      if (isOffer(battle)) TrialBuffChangeMan.getIns().open({ battle, bg: this.state.getWaves(type)[0]?.bg ?? '' })
      else TrialFightingMan.getIns().open({ data: battle })
    }
    // Sent with the window closed as well, so listeners elsewhere keep up with the run.
    this.sendCli(MsgCliWild.TrialdateRec, battle)
  }

  // ---- waves ---------------------------------------------------------------------------------------

  private waveCame(funcId: number, play: BattleRecord): void {
    // Kept even when the window is closed; resume() shows the wave at the next opening.
    this.record = play
    this.sendCli(MsgCliWild.TrialLevelUpdate, waveOf(funcId, play))
    if (this.opened) this.showWave(play)
  }

  private showWave(play: BattleRecord): void {
    const funcId = Number(play.story.funcId)
    this.state.challengeType = funcId
    // The first wave after opening hands over the run and the wave number. Later waves pass null,
    // since waveCame() has already sent the number as TrialLevelUpdate.
    TrialFightingMan.getIns().open(this.told ? null : { data: this.state.run, level: waveOf(funcId, play) })
    this.told = true
    Game.play.battle.open({ play, funcId, videoType: VideoType.Live, endClose: false })
  }

  /**
   * Handles the result of one fight. While the run goes on, the overlay gets the current run again
   * and nothing else closes. Once it is over, the win or lose window opens, the battle of this
   * function is told to close, and the overlay goes.
   */
  private fought(funcId: WildTrialType, { over, win, reward }: TrialResult): void {
    const { state, record: play } = this
    if (!over) {
      const data = funcId === WildTrialType.One ? state.oneData.battle : state.allData.battle
      if (this.opened) TrialFightingMan.getIns().open({ data })
      this.sendCli(MsgCliWild.TrialdateRec, data)
      return
    }
    // The run is over, so resume() must find no wave. The record stays usable below through the
    // local play, which was taken before this line.
    this.record = null
    // Whoever gives up has lost, whatever the last fight came to.
    if (play) play.winner = win ? 1 : 2
    // The play handed on may be null, for instance when the connection was lost after the last
    // wave.
    if (win) BattleWinMan.getIns().open({ funcId, reward, play })
    else BattleLoseMan.getIns().open({ funcId, play })
    // Only team runs ask for a ranking here, with the rank id that the state gives.
    if (funcId === WildTrialType.All)
      Game.msg.sendSrv(MsgSrvRank.RankOneDataReq, { rankId: state.getRankId(), limit: TOP })
    this.sendCli(MsgCliWild.TrialOver)
    this.sendCli(MsgCliBattle.CloseByFunc, { funcId })
    TrialFightingMan.getIns().close()
  }
}

/**
 * Turns the checkpoint id in a battle's story into the number of the wave. The two trials keep it
 * in different tables and under different fields. A missing row or field counts as wave 1.
 */
function waveOf(funcId: number, { story }: BattleRecord): number {
  const id = Number(story.level)
  return (
    (funcId === WildTrialType.One
      ? Game.tpl.getInfo(TplType.TrialOneCheckpoint, id)?.checkpoint
      : Game.tpl.getInfo(TplType.TrialAllCheckpoint, id)?.monsterWave) ?? 1
  )
}
