/*
 * Plays a computed fight record in a window, round by round and action by action. Opening parses
 * the record, sets up the scene and, for some modes after another window, brings the heroes out at
 * the round to begin with. From there showNextRound and showNextAction hand over to each other
 * through the StepLoop until no round is left, and battleEnd asks for the result and may close the
 * window. All waits run on BattleTween, so clearing the playback drops them together. `play`,
 * `fight` and the field's hero map are compared by identity, which makes late callbacks of a
 * cleared fight harmless to the next one.
 */
import { type Label, type Node, NodeEvent, TouchType } from '#engine'
import { MsgCliBattle, MsgCliNotice, MsgSrvBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { MusicTool } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import { PositionBindingMan } from '#game/play/position/PositionBindingMan'
import { PositionCampTableMan } from '#game/play/position/PositionCampTableMan'
import { PositionTool } from '../position/PositionTool'
import { ActionPlay, type Fight } from './action/ActionPlay'
import { bossPlaced } from './action/bossHealth'
import type { SkillBanner } from './action/SkillBanner'
import { BattleDebugMan } from './BattleDebugMan'
import { VideoType } from './BattleDef'
import type { BattleHead } from './BattleHead'
import { type Action, BattlePlay, type Round } from './BattlePlay'
import { BattleTween } from './BattleTween'
import { BattleBuffMan } from './buff/BattleBuffMan'
import { BattleBuffOneMan } from './buff/BattleBuffOneMan'
import { checkSkip } from './checkSkip'
import { BattlePreLoad } from './effect/BattlePreLoad'
import type {} from './events'
import { BattleField, type FieldNodes } from './field/BattleField'
import { getGridPosition } from './field/grid'
import { type BindingBanner, Opening } from './opening'
import type { BattleHero } from './player/BattleHero'
import type { BattleLeader } from './player/BattleLeader'
import { grantPlayRate, setPlayRate } from './playRate'
import { BattlePvpMan } from './pvp/BattlePvpMan'
import { ActionType, type BattleRecord, isBattleRecord, type Side } from './record'
import { StepLoop } from './StepLoop'
import { musicOf, stageOf } from './stage'

export interface BattleOpenArgs {
  /**
   * The caller's own object, and onOpen raises its `watchTimes`. The same record opened again
   * therefore counts as seen and starts without walk-in and opening.
   */
  play: BattleRecord
  /** Of the mode that opens the fight; its look follows the record's own. */
  funcId: number
  videoType: number
  /** False: stays open until "battle.closeByFunc" names the fight. */
  endClose?: boolean | null
  /**
   * Decides whether the skip button is visible; checkSkip still has its say when it is pressed.
   */
  skip?: boolean
}

const HELD_RATE = 3
const BROKEN_RECORD = '战斗记录不完整，无法播放'

/** What a player reads in a fight goes with it: results come next. */
function closePopups(): void {
  BattleBuffMan.getIns().close()
  BattleBuffOneMan.getIns().close()
  PositionBindingMan.getIns().close()
  PositionCampTableMan.getIns().close()
}

/** Plays a fight that the server has computed. */
export class BattleView extends UIView<BattleOpenArgs> implements FieldNodes {
  imgBg!: NativeImg
  head!: BattleHead
  fightLayer!: Node
  nodeDark!: Node
  foreLayer3!: Node
  foreLayer11!: Node
  foreLayer12!: Node
  foreLayer21!: Node
  foreLayer22!: Node
  startNode!: Node
  jb1!: BindingBanner
  jb2!: BindingBanner
  jnbba1!: SkillBanner
  jnbba2!: SkillBanner
  jnbbb1!: SkillBanner
  jnbbb2!: SkillBanner
  btnJB1!: Node
  btnJB2!: Node
  btnBuff!: ScaleBtn
  btnOvercome!: Node
  btnSkip!: Node
  btnClose!: Node
  btnPlayRate!: Node
  labPlayRate!: Label

  funcId = 0
  videoType: number = VideoType.Live
  endClose = true
  /** Null while no fight is loaded. */
  play: BattlePlay | null = null
  /**
   * Counted from 0, like `roundIndex`; the head is given the index plus 1.
   */
  startRoundIndex = 0
  roundIndex = 0
  /**
   * Undefined once the index has passed the last round, which is what ends the fight.
   */
  round: Round | undefined
  actionIndex = 0
  private field!: BattleField
  private opening!: Opening
  private fight: Fight | null = null
  private readonly steps = new StepLoop()
  /**
   * Set when the heroes come out and reset by clearAll, but not by clearPlay, so a jump to another
   * round doesn't open the way for a second battleStart.
   */
  private begun = false
  /** Rounds that began within the steps that run now. */
  private newRounds = 0
  /** A fight is in the window, from its opening to its closing. */
  private hasFight = false

  get heroDic(): Map<number, BattleHero> | null {
    return this.field.heroDic
  }

  get leaderDic(): Map<number, BattleLeader> | null {
    return this.field.leaderDic
  }

  override onInit(): void {
    this.field = new BattleField(this)
    this.opening = new Opening(this.startNode, [this.jb1, this.jb2])
    this.node.on(NodeEvent.SizeChanged, this.sizeChange, this)
    this.fightLayer.on(UIEventType.UIHoldDown, () => setPlayRate(HELD_RATE))
    // A cancelled touch has to count as letting go, or an interrupted hold would leave the fight
    // at the held rate.
    for (const end of [TouchType.End, TouchType.Cancel])
      this.fightLayer.on(end, () => setPlayRate(Game.data.battle.realPlayRate))
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliBattle.playRateChange]: () => this.updatePlayRate(),
      [MsgCliBattle.CloseByFunc]: ({ funcId }) => {
        // `hasFight` is needed beside the number: clearAll sets `funcId` back to 0, and a message
        // naming 0 would match an empty window.
        if (this.hasFight && funcId === this.funcId) this.emitClose()
      },
    }
  }

  // ---- opening and closing -------------------------------------------------------------------------

  override onOpen({ play: record, funcId, videoType, endClose, skip }: BattleOpenArgs): void {
    // Must come before the new values are stored: it still needs the old `play`, `videoType` and
    // `funcId` to stop the old music and to tell the server that the old fight is no longer
    // watched.
    this.clearAll()
    this.hasFight = true
    this.videoType = videoType
    this.funcId = funcId
    this.endClose = endClose ?? true
    // A duel is over once it has been watched: its result window opens the same record again, as a replay.
    if (funcId === FuncId.QieCuo && record?.watchTimes) this.videoType = VideoType.Replay
    Game.msg.sendCli(MsgCliBattle.OnBattleOpen, { funcId })
    // Comes after `videoType` is settled, so a duel turned into a replay reports nothing. A broken
    // record has been reported too by then; battleEnd takes that back.
    this.watch(true)
    if (!isBattleRecord(record)) {
      Game.msg.sendCli(MsgCliNotice.Toast, { text: BROKEN_RECORD })
      // Overrules a mode that wanted the window to stay open, as there is nothing to show in it.
      this.endClose = true
      this.battleEnd()
      return
    }
    // Raised before the playback, so a first viewing reads 1, which is the value battleStart tests
    // for.
    record.watchTimes = (record.watchTimes ?? 0) + 1
    const play = new BattlePlay()
    play.parse(record)
    this.play = play
    BattlePreLoad.preLoadPlayRes(play)
    this.setScene(play, !!skip)
    if (globalThis.kvcfg.debug) BattleDebugMan.getIns().open({ play, gotoRound: new Handler(this.gotoRound, this) })
    const { story } = record
    // For these two kinds the playback waits for the other window to complete. If that happens
    // after this fight was closed, battleStart finds no `play` and returns.
    if (story.funcId === FuncId.Integral || story.funcId === FuncId.SportClassic)
      BattlePvpMan.getIns().open({ data: { play: record }, complete: new Handler(this.battleStart, this) })
    else this.battleStart()
  }

  private setScene(play: BattlePlay, skip: boolean): void {
    const { story } = play.origin
    const { background, name } = stageOf(story)
    const music = musicOf(story)
    MusicTool.playMusic(music.key, music.name)
    if (background) this.imgBg.url = background
    this.head.show(play, name, this.funcId)
    this.btnSkip.active = skip
    this.btnClose.active = this.funcId === FuncId.Video || this.funcId === FuncId.QieCuo
    this.updatePlayRate()
    // A new object for each opening, which doAction relies on to recognise a fight that has been
    // replaced. Banners go by side, then by `jnbb`: side 2 with `jnbb` 1 gives jnbba2.
    this.fight = {
      record: play.origin,
      funcId: this.funcId,
      field: this.field,
      banners: { 1: { 1: this.jnbba1, 2: this.jnbbb1 }, 2: { 1: this.jnbba2, 2: this.jnbbb2 } },
    }
  }

  /** Also when the fight ended, or was closed, before its opening was through. */
  override closeFun(): void {
    super.closeFun()
    // onClose lowers `hasFight` first, so it doesn't run a second time if the inherited closing
    // has already led there.
    if (this.hasFight) this.onClose()
  }

  override onClose(): void {
    this.hasFight = false
    closePopups()
    // Has to precede clearAll, which sets `funcId` to 0.
    Game.msg.sendCli(MsgCliBattle.OnBattleClose, { funcId: this.funcId })
    this.clearAll()
  }

  private clearAll(): void {
    // First, because it reads the `videoType` and `funcId` that are reset below.
    this.watch(false)
    if (this.play) MusicTool.stopMusic(musicOf(this.play.origin.story).key)
    this.funcId = 0
    this.videoType = VideoType.Live
    this.play = this.fight = null
    this.begun = false
    this.clearPlay()
  }

  /**
   * Drops the running playback but keeps `play` and `fight`, so gotoRound can go on with the same
   * record.
   */
  private clearPlay(): void {
    this.opening.clear()
    this.steps.clear()
    // Drops every tween of the battle clock, not just those of this view, and runs none of their
    // completions.
    BattleTween.clearAll()
    this.field.clear()
    this.sizeChange()
    this.head.showRound(0)
    for (const banner of [this.jnbba1, this.jnbba2, this.jnbbb1, this.jnbbb2]) banner.hide()
  }

  private sizeChange(): void {
    this.field.sizeChange(this.node.height)
  }

  private watch(watching: boolean): void {
    // A `funcId` of 0 means that no fight is loaded, so clearing an empty window sends nothing.
    if (this.videoType === VideoType.Live && this.funcId)
      Game.msg.sendSrv(MsgSrvBattle.SetWatchReq, { func: this.funcId, watching })
  }

  // ---- the course of the fight ---------------------------------------------------------------------

  /** Milliseconds of play time that a live fight is ahead. */
  private get elapsed(): number {
    const { startTime, endTime } = this.play!.origin
    const { nowTime } = Game.data.server
    // A test counts as live until its end time has passed; after that it plays from the first
    // round.
    const live = this.videoType === VideoType.Live || (this.videoType === VideoType.Test && nowTime < endTime)
    // 20000 ms since the start at rate 2 make 40000 ms of play time. Other kinds get 0 and so
    // begin at round 0.
    return live ? (nowTime - startTime) * Game.data.battle.playRate : 0
  }

  /** Begins the playback, once for each opening. */
  battleStart(): void {
    const { play } = this
    if (!Game.play.battle.opened || !play || this.begun) return
    const { elapsed } = this
    // A server time at or before the start gives no positive value and also begins at round 0.
    this.startRoundIndex = elapsed > 0 ? play.getStartRoundIndex(elapsed) : 0
    // Joining a live fight at a later round, or watching a record again, goes straight to the
    // first action.
    const fromStart = this.startRoundIndex === 0 && play.origin.watchTimes === 1
    this.heroCameOut(fromStart)
    if (fromStart) this.opening.play(play, () => this.showNextRound(true))
    else this.showNextRound(true)
  }

  private heroCameOut(walkIn = false): void {
    const { play, field, funcId } = this
    if (!play) return
    // Set here and not in battleStart, so that a jump made while another window still holds back
    // the start counts as the start.
    this.begun = true
    field.heroCameOut(play, this.startRoundIndex, walkIn)
    bossPlaced(
      funcId,
      play.origin,
      [...field.heroDic!.values()].map(({ data }) => data),
    )
  }

  /** Goes on from the beginning of another round. */
  gotoRound(roundIndex: number): void {
    // Without this, waits of the old round would go on driving actions beside the new ones.
    this.clearPlay()
    this.startRoundIndex = roundIndex
    this.heroCameOut()
    this.showNextRound(true)
  }

  /** Steps that take no time follow each other within one call, however many they are. */
  private step(step: (play: BattlePlay) => void): void {
    // Taken when the step is asked for and compared when it runs: a step still queued for a fight
    // that has since been replaced does nothing.
    const { play } = this
    const done = this.steps.run(() => {
      if (play && play === this.play) step(play)
    })
    // A step asked for within another is only queued, and the outermost call reports for all of
    // them.
    if (!done) return
    // Sent after the chain has come to rest. If three rounds begin within one call, three messages
    // follow, and their receivers already see the last `roundIndex`.
    for (; this.newRounds > 0; this.newRounds--) Game.msg.sendCli(MsgCliBattle.RoundChange)
  }

  showNextRound(first = false): void {
    this.step(play => {
      this.roundIndex = first ? this.startRoundIndex : this.roundIndex + 1
      this.round = play.getRound(this.roundIndex)
      if (!this.round) return this.battleEnd()
      this.newRounds++
      this.head.showRound(this.roundIndex + 1, play.origin.roundMax)
      this.showNextAction(true)
    })
  }

  showNextAction(first = false): void {
    this.step(() => {
      this.actionIndex = first ? 0 : this.actionIndex + 1
      // An index past the last action gives nothing and leads to the next round, so a round
      // without actions passes at once.
      const action = this.round?.getAct(this.actionIndex)
      if (action) this.doAction(action)
      else this.showNextRound()
    })
  }

  doAction(action: Action): void {
    const { fight, heroDic } = this
    // What an action of a cleared playback still asks for leads nowhere.
    const next = () => {
      if (fight === this.fight && heroDic === this.heroDic) this.showNextAction()
    }
    // `fight` is set and cleared along with `play`, which the step has just checked.
    const play = new ActionPlay(fight!, action, next)
    const { BACK, SKILL_ACTIVE, SKILL_POSITIVE, BUFF, TIME } = ActionType
    if (action.type === BACK) play.back()
    else if (action.type === SKILL_ACTIVE) play.skill()
    else if (action.type === SKILL_POSITIVE || action.type === BUFF || action.type === TIME) play.atOnce()
    else next()
  }

  getGridPosition(side: Side, slot: number) {
    return getGridPosition(side, slot)
  }

  sortActorIndex(): void {
    this.field.sortActorIndex()
  }

  private battleEnd(): void {
    const { funcId } = this
    this.watch(false)
    // Asked before the window closes, since closing clears the `play` and `funcId` that the
    // request is made from.
    if (this.videoType === VideoType.Live) this.askResult(false)
    Game.msg.sendCli(MsgCliBattle.BattleEnd, { funcId })
    closePopups()
    if (this.endClose) this.emitClose()
  }

  private askResult(skip: boolean): void {
    // The record's own function goes first; the mode's stands in when a broken record left `play`
    // null.
    const funcId = this.play?.origin.story.funcId ?? this.funcId
    Game.msg.sendSrv(MsgSrvBattle.ResultReq, { funcId, skip })
  }

  // ---- buttons -------------------------------------------------------------------------------------

  override getActions(): ClickActions {
    return [
      [this.btnJB1, () => this.openBindings(1)],
      [this.btnJB2, () => this.openBindings(2)],
      [this.btnBuff, () => this.openBuffs()],
      [this.btnOvercome, () => PositionCampTableMan.getIns().open()],
      [this.btnSkip, () => this.skip()],
      [this.btnClose, () => this.emitClose()],
      [this.btnPlayRate, () => this.changePlayRate()],
    ]
  }

  private openBuffs(): void {
    const { play, heroDic } = this
    if (play && heroDic) BattleBuffMan.getIns().open({ play, heroDic })
  }

  private openBindings(side: Side): void {
    if (!this.play) return
    const counts = PositionTool.getCampDic(this.play.getTeamCamps(side))
    PositionBindingMan.getIns().open(PositionTool.checkBindingsActivated(counts))
  }

  private updatePlayRate(): void {
    this.labPlayRate.string = `X${Game.data.battle.playRate}`
  }

  private changePlayRate(): void {
    const { playRate } = Game.data.battle
    // Goes 1, 2, 3 and back to 1; any other rate also leads to 1. The label follows when
    // playRateChange arrives, not on the press.
    const wanted = playRate === 1 ? 2 : playRate === 2 ? 3 : 1
    Game.msg.sendSrv(MsgSrvBattle.SetPlayRateReq, { playRate: grantPlayRate(wanted) })
  }

  private skip(): void {
    if (!this.play || !checkSkip(this.play.origin.story)) return
    // Unlike battleEnd, asks whatever the `videoType`. With `endClose` false the playback simply
    // goes on after the request.
    this.askResult(true)
    if (this.endClose) this.emitClose()
  }
}
