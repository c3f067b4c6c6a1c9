/*
 * Takes the server's messages about the event, writes them to Game.data.battleRoyale and works out
 * from that state whether the event can be entered and how its entrance looks. Messages that
 * replace the run's data also bring the entrance up to date, and a run that is over closes the
 * window. A fight's result comes in here as well: it opens the win or the lose window and then
 * sends CloseByFunc for this funcId.
 */
import { MsgCliBattle, MsgCliFunc, MsgSrvBattleRoyale } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { FightModeMan } from '../battle/FightModeMan'
import { BattleLoseMan } from '../battle/lose/BattleLoseMan'
import { BattleWinMan } from '../battle/win/BattleWinMan'
import { type EnterData, ETEnterManager } from '../enter/ETEnterManager'
import type { BattleRoyaleView } from './BattleRoyaleView'

const funcId = FuncId.BattleRoyale

/** The event of chapters: its entrance in the city, its window, its fights. */
export class BattleRoyaleMan extends FightModeMan<BattleRoyaleView> {
  protected readonly fights = { funcId, endClose: false }
  protected override readonly resumeOnOpen = false
  private readonly enterOpt: EnterData = {
    funcId,
    onOpen: () => this.open(),
    dotFollowID: [DotType.BattleRoyaleEnter],
    isDisappear: () => this.isDisappear(),
  }

  constructor() {
    super()
    ETEnterManager.regEnter(this.enterOpt)
  }

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'battleRoyale/BattleRoyale', topBar: false, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    const { battleRoyale } = Game.data
    return {
      ...super.getHandlers(),
      [MsgSrvBattleRoyale.AllBattleRoyaleDataResp]: ({ data }) => {
        battleRoyale.initData(data)
        this.exchangeEnter()
      },
      [MsgSrvBattleRoyale.BattleRoyaleDataResp]: body => {
        battleRoyale.updateSingleData(body)
        this.exchangeEnter()
        // Comes last, so the data and the entrance already know that the run is over when the
        // window closes.
        if (body.data.over) this.close()
      },
      [MsgSrvBattleRoyale.BattleRoyaleChallengeResultResp]: result => this.battleResultRec(result),
      [MsgSrvBattleRoyale.BattleRoyaleLevelDataResp]: ({ data }) => battleRoyale.updateLevelData(data),
      [MsgCliFunc.Open]: ({ funcId: opened }) => {
        if (opened === funcId) ETEnterManager.emitActiveState(funcId)
      },
    }
  }

  /** Whether there is nothing to enter. */
  isDisappear(): boolean {
    const { curBattle } = Game.data.battleRoyale
    // Without a run the chapter counts as 0, which hides the entrance just as a run with chapter 0
    // does; chapter 1 of a run that isn't over shows it, provided that the function is open.
    return !Game.play.func.checkOpen(funcId, false) || !!curBattle?.over || !((curBattle?.chapter ?? 0) > 0)
  }

  override checkOpen(): boolean {
    return !this.isDisappear()
  }

  /** Each run of the event has a picture and a name of its own. */
  private exchangeEnter(): void {
    const { curBattle } = Game.data.battleRoyale
    const row = curBattle && Game.tpl.getInfo(TplType.BattleRoyale, curBattle.base.configTid)
    // Without a run, or without a row for it, the entrance keeps its former picture and name.
    if (!row) return
    Object.assign(this.enterOpt, { appointIcon: row.icon, appointName: row.name })
    ETEnterManager.exchangeEnter(this.enterOpt)
  }

  private battleResultRec({
    over,
    win,
    combatId,
    reports,
  }: MsgBody<typeof MsgSrvBattleRoyale.BattleRoyaleChallengeResultResp>): void {
    // Taken before the look at over, so also for a team's fight that the next team follows; such a
    // result opens no window.
    const play = this.takeFight()
    if (!over) return
    if (win) BattleWinMan.getIns().open({ funcId, play, combatId, reports })
    else {
      BattleLoseMan.getIns().open({ funcId, play, reports })
      this.ui?.freshSkipToggle()
    }
    this.sendCli(MsgCliBattle.CloseByFunc, { funcId })
  }
}
