/*
 * Runs the arena between server, shared data and windows. Replies are written into
 * SportsData.Point first and announced by a client message afterwards, because PointView reads the
 * data again when it hears one. A fight goes from challenge() through the team window to the
 * server, and its result opens the victory or the defeat window. Tickets stand in for free fights,
 * and buyTickets() is where a player without either ends up.
 */
import { MsgCliFunc, MsgCliPoint, MsgSrvPoint } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { Handler } from '#game/base/util/Handler'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { FightModeMan } from '../../battle/FightModeMan'
import { PositionTool } from '../../position/PositionTool'
import { GoumaiMan } from '../../shop/Goumai/GoumaiMan'
import { PointLoseMan } from './PointLoseMan'
import type { PointView } from './PointView'
import { PointWinMan } from './PointWinMan'

const funcId = FuncId.Integral

/** The arena: its window, its fights, and what the server says about them. */
export class PointMan extends FightModeMan<PointView> {
  protected readonly fights = { funcId, skip: true }

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'sports/Point', funcId, zIndex: UIZindex.Z1, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    const point = () => Game.data.SportsData.Point
    return {
      ...super.getHandlers(),
      [MsgCliFunc.Init]: () => point().showDot(),
      [MsgSrvPoint.myPointDataRep]: body => {
        // Copies into the existing object, so references to it stay valid and fields that the body
        // lacks keep their values.
        Object.assign(point().data, body)
        this.updated()
      },
      [MsgSrvPoint.dotRec]: () => point().showDot(),
      [MsgSrvPoint.GetOpponentRep]: ({ list }) => {
        // Must be stored before the message goes out, since the view takes the rivals from the
        // data and not from the message.
        point().rivals = list
        this.sendCli(MsgCliPoint.GetOpponent)
      },
      [MsgSrvPoint.seasonBoxRep]: ({ boxes }) => {
        point().data.boxes = boxes
        this.updated()
      },
      [MsgSrvPoint.BuyVolmeRep]: ({ bought }) => {
        point().data.bought = bought
        this.updated()
      },
      [MsgSrvPoint.ChallengeRes]: result => {
        // takeFight() is called for either outcome, and the result's win, add, points and reward
        // travel along to the window.
        const args = { funcId, play: this.takeFight(), ...result }
        if (result.win) PointWinMan.getIns().open(args)
        else PointLoseMan.getIns().open(args)
      },
    }
  }

  /**
   * Shared ending of the replies that change the season's record: the dot is worked out from the
   * new data, then the open view is told to redraw.
   */
  private updated(): void {
    Game.data.SportsData.Point.showDot()
    this.sendCli(MsgCliPoint.PointDataUpdata)
  }

  /** Without a free fight it takes a ticket. */
  challenge(uid: string): void {
    const { data, tickets } = Game.data.SportsData.Point
    // With 0 free fights and 2 tickets the team window opens; with 0 and 0 the purchase comes
    // instead. The challenge isn't resumed after it, so the player has to start it again.
    if (!data.free && !tickets) {
      this.buyTickets()
      return
    }
    // Nothing is sent yet: the request waits in the callback, which keeps the uid of the chosen
    // rival.
    Game.play.positionSet.open({
      funcId,
      saveText: '出战',
      bg: PositionTool.getPositionBg(funcId),
      callback: new Handler(() => this.sendSrv(MsgSrvPoint.Challenge, { uid })),
    })
  }

  /** The team that attacks, and the one that others meet. */
  lineUp(): void {
    // Carries a second function id for the defending team. The callback does nothing, as no fight
    // follows.
    Game.play.positionSet.open({
      funcId,
      defenceFuncId: FuncId.IntegralDefense,
      bg: PositionTool.getPositionBg(funcId),
      callback: new Handler(() => {}),
    })
  }

  buyTickets(): void {
    const { ticket: prop, ticketPrice: each, ticketsForSale: shengyu } = Game.data.SportsData.Point
    // A price that names no amount counts as 1.
    const { type, tid, num = 1 } = ItemTool.parseItemStr(each)
    // Needs both a ticket left for sale and the means to pay for at least one. At a price of 50,
    // holding 49 leads to the toast and the ways to get tickets, just as a sold-out day does.
    if (shengyu && ItemTool.getNumByType(type, tid) >= num) {
      const numMax = Game.data.store.vipData.getPVPTicketNum() ?? 0
      GoumaiMan.getIns().open({ funId: funcId, data: { prop, each, numMax, shengyu } })
      return
    }
    Game.play.notice.showToast({ text: '试味券不足' })
    GetWayMan.getIns().open(ItemTool.getData(ItemTool.parseItemStr(prop)))
  }
}
