import { MsgCliBattle, MsgCliFunc, MsgCliSocket, MsgSrvBattle, MsgSrvBattleRoyale } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { VideoType } from '../battle/BattleDef'
import { BattleLoseMan } from '../battle/lose/BattleLoseMan'
import type { BattleRecord } from '../battle/record'
import { BattleWinMan } from '../battle/win/BattleWinMan'
import { type EnterData, ETEnterManager } from '../enter/ETEnterManager'
import type { BattleRoyaleView } from './BattleRoyaleView'

const funcId = FuncId.BattleRoyale

/** The event of chapters: its entrance in the city, its window, its fights. */
export class BattleRoyaleMan extends UIMan<BattleRoyaleView> {
  /** A fight that is not settled yet. */
  private record: BattleRecord | null = null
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
      [MsgSrvBattleRoyale.AllBattleRoyaleDataResp]: ({ data }) => {
        battleRoyale.initData(data)
        this.exchangeEnter()
      },
      [MsgSrvBattleRoyale.BattleRoyaleDataResp]: body => {
        battleRoyale.updateSingleData(body)
        this.exchangeEnter()
        if (body.data.over) this.close()
      },
      [MsgSrvBattleRoyale.BattleRoyaleChallengeResultResp]: result => this.battleResultRec(result),
      [MsgSrvBattleRoyale.BattleRoyaleLevelDataResp]: ({ data }) => battleRoyale.updateLevelData(data),
      [MsgCliSocket.Close]: () => {
        this.record = null
      },
      [MsgSrvBattle.PlayRec]: body => {
        if (body.funcId !== funcId) return
        this.record = body.play
        if (this.opened) Game.play.battle.open({ play: body.play, funcId, videoType: VideoType.Live, endClose: false })
      },
      [MsgCliFunc.Open]: ({ funcId: opened }) => {
        if (opened === funcId) ETEnterManager.emitActiveState(funcId)
      },
    }
  }

  /** Whether there is nothing to enter. */
  isDisappear(): boolean {
    const { curBattle } = Game.data.battleRoyale
    return !Game.play.func.checkOpen(funcId, false) || !!curBattle?.over || !((curBattle?.chapter ?? 0) > 0)
  }

  override checkOpen(): boolean {
    return !this.isDisappear()
  }

  /** Each run of the event has a picture and a name of its own. */
  private exchangeEnter(): void {
    const { curBattle } = Game.data.battleRoyale
    const row = curBattle && Game.tpl.getInfo(TplType.BattleRoyale, curBattle.base.configTid)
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
    const { record: play } = this
    this.record = null
    if (!over) return
    if (win) BattleWinMan.getIns().open({ funcId, play, combatId, reports })
    else {
      BattleLoseMan.getIns().open({ funcId, play, reports })
      this.ui?.freshSkipToggle()
    }
    this.sendCli(MsgCliBattle.CloseByFunc, { funcId })
  }
}
