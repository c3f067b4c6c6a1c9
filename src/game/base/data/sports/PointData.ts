/*
 * Keeps the player's arena season, rivals and fight records, and derives tickets, season boxes and
 * the red dot from them. Ticket and price are item strings from the global table, parsed when the
 * bag's count is needed. A box's state comes from the season's fights and the list of opened
 * boxes, and showDot builds on it.
 */
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { PointFight, PointRecord, PointRival } from '#game/play/sports/messages'

const TICKET = 170001
const TICKET_PRICE = 170002

/** The player's season in the arena. */
export class PointData {
  data: PointRecord = {
    points: 0,
    rank: 0,
    seasonChallengeTimes: 0,
    wins: 0,
    free: 0,
    bought: 0,
    boxes: [],
    endTime: 0,
  }
  rivals: PointRival[] = []
  records: PointFight[] = []

  get ticket(): string {
    return String(Game.tpl.getGlobal(TICKET))
  }
  get ticketPrice(): string {
    return String(Game.tpl.getGlobal(TICKET_PRICE))
  }

  get tickets(): number {
    const { type, tid } = ItemTool.parseItemStr(this.ticket)
    return ItemTool.getNumByType(type, tid)
  }

  /** How many can still be bought today. */
  get ticketsForSale(): number {
    // Clamped, so that a limit below what was already bought gives 0 and not a negative number.
    return Math.max(0, (Game.data.store.vipData.getPVPTicketNum() ?? 0) - this.data.bought)
  }

  /** 0: too few fights, 1: it can be opened, 2: it was. */
  boxState(id: number): number {
    const { boxes, seasonChallengeTimes } = this.data
    if (boxes.includes(id)) return 2
    // A box for 10 fights gives 0 after 9 and 1 from the tenth on. An unknown box needs Infinity
    // fights, so it stays at 0.
    return seasonChallengeTimes >= (Game.tpl.getInfo(TplType.PointWeekBox, id)?.times ?? Infinity) ? 1 : 0
  }

  get hasBox(): boolean {
    return Game.tpl.getInfo(TplType.PointWeekBox).some(({ id }) => this.boxState(id) === 1)
  }

  showDot(): void {
    const on = this.hasBox && Game.play.func.checkOpen(FuncId.Integral, false)
    DotTool.setDot(DotType.Sprots_PointEnter, String(DotType.Sprots_PointEnter), on)
    DotTool.setDot(DotType.Sports_Enter, String(DotType.Sprots_PointEnter), on)
  }
}
