import { randomUUID } from 'node:crypto'
import { MsgSrvNotice, MsgSrvPay } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type {} from '#game/play/pay/messages'
import { freeOfCharge, refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { gainVipPoints } from '../../goods/leader'
import { countOf } from '../../goods/owned'
import { refuse } from '../../refuse'
import { features } from '../../registry'
import { findRow, globalNumber } from '../../rows'
import { countDeed } from '../../tasks/groups'

/** What somebody gets for real money. */
export interface Sale {
  /** Asked before an order is made; absent: always. */
  mayBuy?(role: Role, num: number): boolean
  /** Why not; absent: there is nothing left. */
  refusal?: number
  deliver(player: Player, num: number): void
}

/** The global parameter with the points that a bought diamond brings. */
const POINTS = 110005
const MOST = 99

const diamonds = (role: Role) => countOf(role, ItemType.Wealth, WealthType.W88)

/**
 * Here nobody pays: an order counts as paid as soon as it is made. The goods are in the role before anything else can
 * happen, so that a lost connection neither loses nor doubles them.
 */
function order(player: Player, itemTid: number, num: number): void {
  const { role, send } = player
  const item = findRow(TplType.StorePay, itemTid)
  if (!item || !Number.isSafeInteger(num) || num < 1 || num > MOST) return void refuse(player, refusals.soldOut)
  const sale = features.map(({ sells }) => sells?.(itemTid, role, player.now())).find(Boolean)
  if (!sale || sale.mayBuy?.(role, num) === false) {
    refuse(player, sale?.refusal ?? refusals.soldOut)
    return
  }
  const amount = Number(item.price) * num
  send(MsgSrvPay.PayOrderRes, { order: { orderId: randomUUID(), itemTid, num, amount } })
  send(MsgSrvNotice.ToastRec, { contentId: freeOfCharge })
  const before = diamonds(role)
  sale.deliver(player, num)
  const bought = diamonds(role) - before
  if (bought > 0) gainVipPoints(player, bought * globalNumber(POINTS))
  countDeed(role, 'pay', amount / 100)
  for (const { paid } of features) paid?.(player, amount)
}

/** Sells for real money, without taking any. */
export const cashier: Feature = {
  handlers: {
    [MsgSrvPay.PayOrderReq]: (player, { itemTid, num }) => order(player, itemTid, num),
  },
}
