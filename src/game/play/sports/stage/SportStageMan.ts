import { MsgCliFunc, MsgCliSocket, MsgCliStage, MsgSrvBattle, MsgSrvPoint } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { VideoType } from '../../battle/BattleDef'
import { BattleLoseMan } from '../../battle/lose/BattleLoseMan'
import type { BattleRecord } from '../../battle/record'
import { BattleWinMan } from '../../battle/win/BattleWinMan'
import { DIVISION_RACE as funcId, MOST_STARS, type RaceRecord } from '../messages'
import type { SportStageView } from './SportStageView'

/** The division race: its window, its fights, and what the server says about them. */
export class SportStageMan extends UIMan<SportStageView> {
  /** A fight whose result hasn't come yet. */
  private record: BattleRecord | null = null

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'sports/SportStage/SportStage', zIndex: UIZindex.Z1, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    const race = () => Game.data.SportsData.SportStage
    return {
      [MsgCliFunc.Init]: () => race().showDot(),
      [MsgCliFunc.Open]: body => {
        if (body.funcId === FuncId.Integral) race().showDot()
      },
      [MsgCliSocket.Close]: () => {
        this.record = null
      },
      [MsgSrvPoint.GetpsRec]: data => {
        race().data = data
        race().showDot()
        this.sendCli(MsgCliStage.StageChange)
      },
      [MsgSrvPoint.OkamiRep]: ({ win, reward }) => {
        const { record: play } = this
        this.record = null
        const tip = victoryTip(race().data)
        race().starChange(win ? 1 : -1)
        if (win) BattleWinMan.getIns().open({ funcId, play, reward, tip })
        else BattleLoseMan.getIns().open({ funcId, play })
      },
      [MsgSrvBattle.PlayRec]: body => {
        if (Number(body.funcId) !== funcId) return
        this.record = body.play
        this.checkBattle()
      },
    }
  }

  override onOpen(): void {
    super.onOpen()
    this.checkBattle()
  }

  private checkBattle(): void {
    const { opened, record } = this
    if (opened && record) Game.play.battle.open({ play: record, funcId, videoType: VideoType.Live, endClose: true })
  }

  /** Without a free race it takes a coupon. */
  challenge(): void {
    const { data, coupons, coupon } = Game.data.SportsData.SportStage
    if (data.free || coupons) {
      if (data.opponent) this.sendSrv(MsgSrvPoint.OkamiReq, { uid: data.opponent.uid })
      return
    }
    Game.play.notice.showToast({ text: '挑战券不足' })
    GetWayMan.getIns().open(ItemTool.getData(ItemTool.parseItemStr(coupon)))
  }
}

/** A victory with all stars leads into the next division, if there is one. */
function victoryTip({ division, stars }: Pick<RaceRecord, 'division' | 'stars'>): string {
  if (stars < MOST_STARS) return '星星 +1'
  const next = Game.tpl.getInfo(TplType.SportStageBase, division + 1)
  return next ? LangTool.getStr('升段啦：{s0}', [next.name]) : ''
}
