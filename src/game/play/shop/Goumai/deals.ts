import type { ItemRecord } from '#game/base/data/bag/records'
import type { ItemsCell, TextCell } from '#game/base/data/rows/cells'
import { MsgSrvActivity, MsgSrvPoint, MsgSrvShop } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ownedOf } from '#game/base/util/cell/costs'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

/** What the quantity dialog opens with: who sells, and what. */
export type GoumaiParam =
  | {
      funId: typeof FuncId.shop
      data: { mall: { tid: number; uid: string; purchaseNum: number }; shopID: number }
    }
  | {
      funId: typeof FuncId.Integral
      /** `prop` is the ticket, `each` the price of one, `shengyu` how many can still be bought. */
      data: { prop: string; each: string; numMax?: number; shengyu: number }
    }
  | {
      funId: typeof FuncId.TimeLimit
      /** `bought`: exchanges made. */
      data: { id: number; bought: number }
    }

export interface Deal {
  name: TextCell
  /** What one purchase costs, and what it gives. */
  each: ItemRecord
  gives: ItemRecord
  /** How much of the price the player has. */
  owned: number
  /** Purchases that the seller still allows. */
  left: number
  buy(count: number): void
}

const one = (items: ItemsCell): ItemRecord => ItemTool.parseItemStr(String(items))

export function dealOf(param: GoumaiParam): Deal {
  if (param.funId === FuncId.shop) return marketDeal(param.data)
  if (param.funId === FuncId.Integral) return ticketDeal(param.data)
  return exchangeDeal(param.data)
}

type DataOf<Id> = Extract<GoumaiParam, { funId: Id }>['data']

function marketDeal({ mall, shopID }: DataOf<typeof FuncId.shop>): Deal {
  const { name, cost, goods, limit } = Game.tpl.getInfo(TplType.ShopGoods, mall.tid)!
  const each = one(cost)
  return {
    name,
    each,
    gives: one(goods),
    owned: ownedOf(each),
    left: limit ? limit - mall.purchaseNum : Number.POSITIVE_INFINITY,
    buy: count => Game.msg.sendSrv(MsgSrvShop.ShopRwfPur, { mallId: shopID, uid: mall.uid, count }),
  }
}

function ticketDeal({ prop, each: price, shengyu }: DataOf<typeof FuncId.Integral>): Deal {
  const [each, gives] = [one(price), one(prop)]
  return {
    name: ItemTool.getItemName(gives),
    each,
    gives,
    owned: ownedOf(each),
    left: shengyu,
    buy: num => Game.msg.sendSrv(MsgSrvPoint.BuyVolumeReq, { num }),
  }
}

/** An event counts its materials itself: they never lie in the bag. */
function exchangeDeal({ id, bought }: DataOf<typeof FuncId.TimeLimit>): Deal {
  const { cost, reward, count } = Game.tpl.getInfo(TplType.timeLimitExchange, id)!
  const gives = one(reward)
  return {
    name: ItemTool.getItemName(gives),
    each: one(cost),
    gives,
    owned: Game.data.activity.timeLimit.data?.materialsNum ?? 0,
    left: count - bought,
    buy: num => Game.msg.sendSrv(MsgSrvActivity.TimeLimitExchangeReq, { funcId: FuncId.TimeLimit, tid: id, num }),
  }
}

/** The most that the player can buy at once. */
export const mostOf = ({ each, owned, left }: Deal): number =>
  Math.max(0, Math.min(Math.floor(owned / (each.num || 1)), left))
