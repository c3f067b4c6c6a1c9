import { MsgSrvShop } from '#game/base/msg/MsgDef'
import { GoodsState, goodsState } from '#game/base/rules/market'
import { nextRefresh } from '#game/base/rules/refresh'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { MallDetail } from '#game/play/shop/messages'
import type { ShopGoodsRow, ShopRow } from '#game/play/shop/rows'
import { SHOWN_GOODS } from '../../../content/tables/market'
import { WISH_MALL } from '../../../content/tables/summon'
import { refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { isCount, parseItems } from '../../goods/items'
import { countOf } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { dayOfServer, isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { buy, forgetTaken, renewTaken, takenOf, takenSince } from './limits'
import { hasAlready } from './owned'

/** What a shop that can be refreshed has on its shelves. */
interface Shelves {
  /** Counts the refreshes: what lay there before can't be bought any more. */
  round: number
  goods: number[]
  free: number
  /** When the last free refresh came, and when the first one was paid for. */
  freeSince: number
  paid: number
  paidSince: number
}

declare module '../../feature' {
  interface Role {
    /** By the shop's id. */
    malls: Record<number, Shelves>
  }
}

/** Shops that open with another feature than the market. */
const lockedBy: Record<number, number> = { 60: FuncId.shop_treasure, [WISH_MALL]: FuncId.EliteCall }

/** All that a shop can sell, by its id. */
export const goodsOf = (mallId: number): ShopGoodsRow[] =>
  rowsOf(TplType.ShopGoods)
    .filter(({ shopId }) => shopId === mallId)
    .sort((a, b) => (a.sort ?? 0) - (b.sort ?? 0))

const shopOf = (id: number) => findRow(TplType.Shop, id)
const listOf = (id: number) => `mall${id}`
const refreshes = ({ freeRefreshPeriod, payRefreshPeriod }: ShopRow) => !!freeRefreshPeriod || !!payRefreshPeriod

const drawGoods = (id: number) =>
  freshDice()
    .pick(goodsOf(id), SHOWN_GOODS)
    .map(({ id }) => id)

/** The shelves as they are by now: free refreshes gather up, paid ones are counted anew. */
function shelvesOf(role: Role, row: ShopRow, now: number): Shelves {
  const { id, freeRefreshPeriod, payRefreshPeriod, freeRefreshLimit } = row
  const most = freeRefreshLimit ?? 0
  const shelves = (role.malls[id] ??= {
    round: 1,
    goods: drawGoods(id),
    free: most,
    freeSince: now,
    paid: 0,
    paidSince: now,
  })
  while (freeRefreshPeriod && shelves.free < most) {
    const next = nextRefresh(freeRefreshPeriod, shelves.freeSince)
    if (next > now) break
    shelves.free++
    shelves.freeSince = next
  }
  if (payRefreshPeriod && shelves.paid && nextRefresh(payRefreshPeriod, shelves.paidSince) <= now) shelves.paid = 0
  return shelves
}

/** Free refreshes are used up first; then a prop pays, or money. */
function refresh(player: Player, row: ShopRow): void {
  const { role } = player
  const now = player.now()
  const shelves = shelvesOf(role, row, now)
  if (shelves.free > 0) {
    // The next one is counted from now on if none was under way.
    if (shelves.free === row.freeRefreshLimit) shelves.freeSince = now
    shelves.free--
  } else {
    const allowed = findRow(TplType.VipPrivilege, role.player.vip)?.cbgRefresh ?? 0
    if (!row.payRefreshPeriod || shelves.paid >= allowed) return void refuse(player, refusals.noRefreshes)
    const [prop] = parseItems(row.refreshItem)
    const price = prop && countOf(role, prop.type, prop.tid) >= 1 ? [{ ...prop, num: 1 }] : row.refreshCost
    if (!pay(player, price)) return
    if (!shelves.paid) shelves.paidSince = now
    shelves.paid++
  }
  shelves.round++
  shelves.goods = drawGoods(row.id)
  forgetTaken(role, listOf(row.id))
}

/** What lies in a shop now, by the uids that purchases name. */
function stockOf(role: Role, id: number, now: number): Map<string, ShopGoodsRow> {
  const row = shopOf(id)
  if (!row || !refreshes(row)) return new Map(goodsOf(id).map(goods => [String(goods.id), goods]))
  const { goods, round } = shelvesOf(role, row, now)
  return new Map(
    goodsOf(id)
      .filter(({ id }) => goods.includes(id))
      .map(goods => [`${round}-${goods.id}`, goods]),
  )
}

/** Purchases that count against the limit. What has a use only once is sold out for whoever has it, from wherever. */
function boughtOf(role: Role, shop: string, { id, goods, limit }: ShopGoodsRow): number {
  const has = hasAlready(role, goods)
  return has === null ? takenOf(role, shop, id) : has ? (limit ?? 0) : 0
}

function detailOf({ role, now }: Player, id: number): MallDetail {
  const shop = listOf(id)
  renewTaken(role, shop, now())
  const stock = stockOf(role, id, now())
  const shelves = role.malls[id]
  return {
    id,
    itemList: [...stock].map(([uid, goods]) => ({
      tid: goods.id,
      uid,
      purchaseNum: boughtOf(role, shop, goods),
      lastRefreshTime: takenSince(role, shop, goods.id) ?? now(),
    })),
    freeTimes: shelves?.free ?? 0,
    payTimes: shelves?.paid ?? 0,
    lastFreeRefreshTime: shelves?.freeSince ?? now(),
  }
}

const tell = (player: Player, id: number) => player.send(MsgSrvShop.ShopRefRec, { mallDetail: detailOf(player, id) })

function sell(player: Player, id: number, uid: string, count: number): void {
  const { role, world } = player
  const goods = stockOf(role, id, player.now()).get(uid)
  // The shelves were filled anew meanwhile.
  if (!goods || !isCount(count)) return void refuse(player, refusals.soldOut)
  const { level, vip } = role.player
  const state = goodsState(goods, { openDay: dayOfServer(world), vip, guildLevel: role.guildLevel || -1, level }, 0)
  if (state !== GoodsState.OnSale) return void refuse(player, refusals.notForYou)
  const { goods: gives, cost: price, resetPeriod: rule } = goods
  const has = hasAlready(role, gives)
  if (has || (has === false && count > 1)) return void refuse(player, refusals.soldOut)
  const limit = has === null ? goods.limit : 0
  const offer = { shop: listOf(id), id: goods.id, goods: gives, price, limit, period: 'ever' as const, rule }
  if (buy(player, offer, count)) countDeed(role, 'buy', count)
}

/** The market: shops with fixed goods, and some whose shelves the player can have filled anew. */
export const malls: Feature = {
  newRole: role => {
    role.malls = {}
  },
  clockBack: ({ malls }, now) => {
    noLater(now, 'freeSince', Object.values(malls))
    noLater(now, 'paidSince', Object.values(malls))
  },
  handlers: {
    [MsgSrvShop.ShopRefReq]: (player, { mallId, refreshType }) => {
      const row = shopOf(mallId)
      if (!row || !isOpen(player, lockedBy[mallId] ?? FuncId.shop)) return void refuse(player, refusals.notYet)
      if (refreshType === 1 && refreshes(row)) refresh(player, row)
      tell(player, mallId)
    },
    [MsgSrvShop.ShopRwfPur]: (player, { mallId, uid, count }) => {
      if (!shopOf(mallId) || !isOpen(player, lockedBy[mallId] ?? FuncId.shop))
        return void refuse(player, refusals.notYet)
      sell(player, mallId, uid, count)
      tell(player, mallId)
    },
  },
}
