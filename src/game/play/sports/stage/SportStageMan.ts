/*
 * Runs the division race between server, shared data and windows. GetpsRec replaces the whole
 * record and then tells SportStageView to redraw; OkamiRep settles a fight by moving the stars and
 * opening the result window. challenge() sends the fight without a team window in between, on a
 * free race or a coupon.
 */
import { MsgCliFunc, MsgCliStage, MsgSrvPoint } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIZindex } from '#game/base/ui/UIDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { FightModeMan } from '../../battle/FightModeMan'
import { BattleLoseMan } from '../../battle/lose/BattleLoseMan'
import { BattleWinMan } from '../../battle/win/BattleWinMan'
import { DIVISION_RACE as funcId, MOST_STARS, type RaceRecord } from '../messages'
import type { SportStageView } from './SportStageView'

/** The division race: its window, its fights, and what the server says about them. */
export class SportStageMan extends FightModeMan<SportStageView> {
  protected readonly fights = { funcId }

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'sports/SportStage/SportStage', zIndex: UIZindex.Z1, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    const race = () => Game.data.SportsData.SportStage
    return {
      ...super.getHandlers(),
      [MsgCliFunc.Init]: () => race().showDot(),
      // The race has no lock of its own, so its dot is worked out when the arena's function opens.
      [MsgCliFunc.Open]: body => {
        if (body.funcId === FuncId.Integral) race().showDot()
      },
      [MsgSrvPoint.GetpsRec]: data => {
        // Stored before the dot and the message, which both rely on the new record.
        race().data = data
        race().showDot()
        this.sendCli(MsgCliStage.StageChange)
      },
      [MsgSrvPoint.OkamiRep]: ({ win, reward }) => {
        const play = this.takeFight()
        // Must come before starChange(), as victoryTip() judges by the stars held before the
        // fight.
        const tip = victoryTip(race().data)
        race().starChange(win ? 1 : -1)
        if (win) BattleWinMan.getIns().open({ funcId, play, reward, tip })
        else BattleLoseMan.getIns().open({ funcId, play })
      },
    }
  }

  /** Without a free race it takes a coupon. */
  challenge(): void {
    const { data, coupons, coupon } = Game.data.SportsData.SportStage
    // A free race or a coupon is enough. Without an opponent nothing is sent, and no toast appears
    // either.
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
  // With 4 stars a victory still brings a star; with 5, the most, it brings the next division.
  if (stars < MOST_STARS) return '星星 +1'
  // The last division has no row after it, so the tip stays empty there.
  const next = Game.tpl.getInfo(TplType.SportStageBase, division + 1)
  return next ? LangTool.getStr('升段啦：{s0}', [next.name]) : ''
}
