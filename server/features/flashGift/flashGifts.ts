/*
 * Offers gifts when a player reaches a certain level or stage, and sells them until they expire.
 * `settled` adds the gifts newly earned to the role, and both ways of buying check the expiry by
 * `isThere`. Purchases are counted by the shop's limits, not here.
 */
import { MsgSrvFlashGift } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { FlashGift, FlashGiftRow } from '#game/play/flashGift/messages'
import { flashReasons } from '../../../content/tables/store/flashGifts'
import { refusals } from '../../../content/tables/texts'
import { HOUR } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import { buy, type Offer, soldLimited, takenOf } from '../shop/limits'

declare module '../../feature' {
  interface Role {
    /** Gifts that the player was ever offered. */
    flashGifts: Record<number, FlashGift>
  }
}

const SHOP = 'flashGifts'

const offerOf = ({ id, reward, cost, count }: FlashGiftRow): Offer => ({
  shop: SHOP,
  id,
  goods: reward,
  price: cost,
  limit: count,
  period: 'ever',
})

/**
 * A gift never offered counts as expired at 0.
 */
const isThere = (role: Role, id: number, now: number) => (role.flashGifts[id]?.expiredTime ?? 0) > now

function tell({ role, send }: Player): void {
  // The stored number is only a copy for the client, renewed from the shop's counts before each
  // sending.
  for (const gift of Object.values(role.flashGifts)) gift.purchaseNum = takenOf(role, SHOP, gift.tid)
  send(MsgSrvFlashGift.FlashGiftInfoRec, { gift: { itemMap: role.flashGifts } })
}

/** Gifts for moments in a player's life; each comes once and goes after some hours. */
export const flashGifts: Feature = {
  newRole: role => {
    role.flashGifts = {}
  },
  clockBack: ({ flashGifts }, now) => {
    for (const gift of Object.values(flashGifts)) {
      // The expiry goes first because it needs the old `activeTime`. With now 100, a gift from 150
      // to 250 may last until 200 and then starts at 100, so it keeps its length of 100.
      noLater(now + gift.expiredTime - gift.activeTime, 'expiredTime', [gift])
      noLater(now, 'activeTime', [gift])
    }
  },
  enter: tell,
  settled: player => {
    const { flashGifts, player: state, stage } = player.role
    // Expired gifts stay in the record, which is why none is offered twice. A reason without a
    // level or stage asks for 0.
    const fresh = Object.entries(flashReasons).filter(
      ([id, { at }]) => !flashGifts[Number(id)] && state.level >= (at.level ?? 0) && stage >= (at.stage ?? 0),
    )
    if (!fresh.length) return
    const now = player.now()
    for (const [id, { hours }] of fresh) {
      const tid = Number(id)
      flashGifts[tid] = { tid, purchaseNum: 0, activeTime: now, expiredTime: now + hours * HOUR }
    }
    tell(player)
    for (const [id] of fresh) player.send(MsgSrvFlashGift.FlashGiftAddRec, { tid: Number(id) })
  },
  sells: (itemTid, role, now) => {
    const row = rowsOf(TplType.flashGift).find(({ pay }) => pay === itemTid)
    // Checked at the time of the sale, so an expired gift is not sold.
    return row && isThere(role, row.id, now) ? soldLimited(offerOf(row), tell) : undefined
  },
  handlers: {
    [MsgSrvFlashGift.FlashGiftBuyReq]: (player, { tid }) => {
      const row = findRow(TplType.flashGift, tid)
      if (!row?.cost) return void refuse(player, refusals.soldOut)
      if (!isThere(player.role, row.id, player.now())) return void refuse(player, refusals.soldOut)
      if (buy(player, offerOf(row))) tell(player)
    },
  },
}
