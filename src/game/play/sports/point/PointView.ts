/*
 * Draws the arena from SportsData.Point and turns touches into requests or other windows. It never
 * handles a server reply itself: PointMan stores the reply and then sends PointDataUpdata or
 * GetOpponent, on which this view redraws the season or the rivals. Bag messages redraw the ticket
 * count alone. The boxes, their labels and the rows of PointWeekBox are matched by position, so
 * their order must agree.
 */
import type { Label, Node } from '#engine'
import { MsgCliBag, MsgCliPoint, MsgSrvPoint } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell3 } from '#game/base/util/cell/CostCell3'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { PlayerHeadCell } from '../../player/PlayerHeadCell'
import { RankPointMan } from '../../rank/RankPointMan'
import { shopId } from '../../shop/ShopMan'
import { SportsPrizeMan } from '../SportsPrizeMan'
import { placePrizes } from '../SportsPrizeView'
import { PointRecordMan } from './PointRecordMan'
import type { PointRivalCell } from './PointRivalCell'

const HELP = 170011

/** The arena: whom the player may challenge, and how its season goes. */
export class PointView extends UIView {
  rivals!: PointRivalCell[]
  btnRefresh!: Node
  head!: PlayerHeadCell
  labPoints!: Label
  labRank!: Label
  labTime!: LabelCountDown
  labFree!: Label
  tickets!: CostCell3
  btnTicket!: Node
  labFights!: Label
  bar!: ProgressBar
  boxes!: BoxPrize[]
  labBoxes!: Label[]
  btnTeam!: Node
  btnRecord!: Node
  btnRank!: Node
  btnShop!: Node
  btnPrizes!: Node
  btnHelp!: Node
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPoint.PointDataUpdata]: () => this.showSeason(),
      [MsgCliPoint.GetOpponent]: () => this.showRivals(),
      // Tickets are items of the bag, and their number may change without any arena message.
      [MsgCliBag.ItemChangeNum]: () => this.showTickets(),
      [MsgCliBag.ItemAddNew]: () => this.showTickets(),
    }
  }

  override getActions(): ClickActions {
    const { sportPoint, shop, notice } = Game.play
    return [
      [this.btnRefresh, () => Game.msg.sendSrv(MsgSrvPoint.GetOpponentReq)],
      [this.btnTicket, () => sportPoint.buyTickets()],
      ...this.boxes.map((box, index) => [box, () => this.openBox(index)] as const),
      [this.btnTeam, () => sportPoint.lineUp()],
      [this.btnRecord, () => PointRecordMan.getIns().open()],
      [this.btnRank, () => RankPointMan.getIns().open()],
      [this.btnShop, () => shop.open({ shopID: shopId.shop_sports })],
      [
        this.btnPrizes,
        () =>
          SportsPrizeMan.getIns().open({
            title: '赛季奖励',
            prizes: placePrizes(Game.tpl.getInfo(TplType.PointSeasonReward)),
          }),
      ],
      [this.btnHelp, event => notice.showTip({ text: HELP, event })],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    this.head.data = Game.data.player.myPlayerData
    // What is stored is drawn first, then both requests go out; their replies bring the second
    // drawing.
    this.showSeason()
    this.showRivals()
    Game.msg.sendSrv(MsgSrvPoint.myPointDataReq)
    Game.msg.sendSrv(MsgSrvPoint.GetOpponentReq)
  }

  private showRivals(): void {
    const { rivals } = Game.data.SportsData.Point
    // The cells lead the loop, not the rivals. With 3 cells and 2 rivals the third gets undefined
    // and hides itself, and rivals beyond the cells are left out.
    for (const [index, cell] of this.rivals.entries()) cell.data = rivals[index]
  }

  private showTickets(): void {
    // Hands over the item string of the ticket, not a count.
    this.tickets.data = Game.data.SportsData.Point.ticket
  }

  private showSeason(): void {
    const { Point } = Game.data.SportsData
    const { points, rank, free, seasonChallengeTimes: fights, endTime } = Point.data
    this.labPoints.string = String(points)
    // Rank 0 means no place yet, so words stand in for the number.
    this.labRank.string = rank ? String(rank) : '未上榜'
    this.labTime.updateLeftTime('[DD]天[hh]时[mm]分', endTime - Game.data.server.nowTime)
    this.labFree.string = String(free)
    this.labFights.string = String(fights)
    const rows = Game.tpl.getInfo(TplType.PointWeekBox)
    // The last row must hold the highest count and the table can't be empty. With 50 as the last
    // count, 20 fights fill 0.4 of the bar, and 60 fights are held at 1.
    this.bar.progress = Math.min(1, fights / rows.at(-1)!.times)
    for (const [index, { id, times }] of rows.entries()) {
      // The table may have more rows than the window has boxes or labels, and the surplus is
      // skipped. The state is asked by the row's id, not by its position.
      if (this.boxes[index]) this.boxes[index].state = Point.boxState(id)
      if (this.labBoxes[index]) this.labBoxes[index].string = String(times)
    }
    this.showTickets()
  }

  /** One that can't be opened yet shows what is in it. */
  private openBox(index: number): void {
    const rows = Game.tpl.getInfo(TplType.PointWeekBox)
    // The index is the box's position in the window, which showSeason matched with the same row; a
    // box without a row would fail here.
    const { id } = rows[index]!
    // State 1 is a box ready to be opened. The request changes nothing on screen: the box is
    // redrawn once PointMan has stored the reply's list of opened boxes. In any other state the
    // window lists the contents of every row, such as '挑战10次' for a row with 10 times, not just
    // the touched box.
    if (Game.data.SportsData.Point.boxState(id) === 1) Game.msg.sendSrv(MsgSrvPoint.seasonBoxReq, { id })
    else
      SportsPrizeMan.getIns().open({
        title: '赛季宝箱',
        prizes: rows.map(({ times, reward }) => ({ name: LangTool.getStr('挑战{s0}次', [times]), reward })),
      })
  }
}
