/*
 * Offers two things by VIP level: a welfare reward to claim daily and a gift to buy once.
 * `role.welfare` has a key for the levels reached, which `settled` adds as the level rises and
 * `newDay` sets back to false. The handlers check and mark their map before they reward, then send
 * both maps again.
 */
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import '../../../content/tables/vip'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { reward } from '../../goods/bag'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow } from '../../rows'

declare module '../../feature' {
  interface Role {
    /** By VIP level: whether today's welfare was claimed, for each level that the player has. */
    welfare: Record<number, boolean>
    /** Gifts that were bought. */
    vipGifts: Record<number, boolean>
  }
}

const tell = ({ role, send }: Player) =>
  send(MsgSrvStore.VipDataRec, { data: { dailyRewardGots: role.welfare, giftMap: role.vipGifts } })

/** What regular guests get on each day, and may buy once. */
export const vipOffers: Feature = {
  newRole: role => {
    role.welfare = { 0: false }
    role.vipGifts = {}
  },
  newDay: ({ welfare }) => {
    for (const level of Object.keys(welfare)) welfare[Number(level)] = false
  },
  enter: tell,
  settled: player => {
    const { welfare, player: state } = player.role
    if (state.vip in welfare) return
    // Going from level 2 to 5 adds 3, 4 and 5 as unclaimed; `??=` leaves today's marks of 0 to 2
    // alone. As the range is filled without gaps, testing the top level above is enough.
    for (let level = 0; level <= state.vip; level++) welfare[level] ??= false
    tell(player)
  },
  handlers: {
    [MsgSrvStore.ReceiveVipDailyRewardReq]: (player, { vip }) => {
      const { welfare } = player.role
      const row = findRow(TplType.StoreVip, vip)
      // A missing key means a level not reached, false means open and true claimed, so undefined
      // must be told apart from false.
      if (!row || welfare[row.id] === undefined) return void refuse(player, refusals.nothingToClaim)
      if (welfare[row.id]) return void refuse(player, refusals.alreadyDone)
      welfare[row.id] = true
      reward(player, row.welfare)
      tell(player)
    },
    [MsgSrvStore.BuyVipPriviegeGiftReq]: (player, { vip }) => {
      const { vipGifts, player: state } = player.role
      const row = findRow(TplType.StoreVip, vip)
      if (!row || row.id > state.vip) return void refuse(player, refusals.notForYou)
      if (vipGifts[row.id]) return void refuse(player, refusals.soldOut)
      if (!pay(player, row.giftPriceReal)) return
      vipGifts[row.id] = true
      reward(player, row.gift)
      tell(player)
    },
  },
}
