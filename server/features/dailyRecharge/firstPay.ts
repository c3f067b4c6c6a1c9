/*
 * Keeps two kinds of thanks for payments. Tiers of the first kind become active once the sum of
 * all payments reaches them, and then give a reward for each login day reached. Tiers of the
 * second kind look at today's payments alone and start afresh with `newDay`, which first mails
 * what was earned but not claimed. `paid` feeds both sums, and claims are marked in the role
 * before the client is told again.
 */
import { MsgSrvDailyRecharge, MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/dailyRecharge/messages'
import type { FirstPayLevel } from '#game/play/store/messages'
import { rechargeMail } from '../../../content/tables/store/firstPay'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { parseItems, sumItems } from '../../goods/items'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import type { World } from '../../world'
import { activityOf } from '../activity/activities'
import { sendMail } from '../mail/mail'

declare module '../../feature' {
  interface Role {
    /** Real money in all, and of today, in fen. */
    paidSum: number
    paidToday: number
    /**
     * By the row id of the tier; `active` never goes back to false here.
     */
    firstPay: Record<number, FirstPayLevel>
    /** Tiers of today's payments that were claimed. */
    rechargeGot: Record<number, boolean>
  }
}

const tellFirst = ({ role, send }: Player) =>
  send(MsgSrvStore.FirstPayInfoRec, { payNum: role.paidSum, levels: role.firstPay })

function tellToday({ role, send, now }: Player): void {
  const base = activityOf(role, FuncId.DailyRecharge, now())
  if (!base) return
  // Names every tier of the table, with false for those not claimed.
  const gotMap = Object.fromEntries(rowsOf(TplType.DailyRecharge).map(({ id }) => [id, !!role.rechargeGot[id]]))
  send(MsgSrvDailyRecharge.DailyRechargeInfoRes, { info: { base, paySum: role.paidToday, gotMap } })
}

/** What was paid for and not fetched. */
function sendRest(role: Role, world: World): void {
  const rest = rowsOf(TplType.DailyRecharge).filter(({ id, num }) => num <= role.paidToday && !role.rechargeGot[id])
  if (rest.length)
    sendMail(world, role, { ...rechargeMail, items: sumItems(rest.flatMap(({ rwd }) => parseItems(rwd))) })
}

/** Thanks for the first payments, and for those of each day. */
export const firstPay: Feature = {
  activities: [{ funcId: FuncId.DailyRecharge, configTids: [1], days: 7 }],
  newRole: role => {
    role.paidSum = role.paidToday = 0
    role.rechargeGot = {}
    // `paid` reads these entries without a check, so each row needs one from the start.
    role.firstPay = Object.fromEntries(
      rowsOf(TplType.StoreFirstPayBase).map(({ id }) => [id, { active: false, loginDays: 0, gotMap: {} }]),
    )
  },
  newDay: (role, { world }) => {
    // Has to come before the resets, since it compares `paidToday` with the tiers and leaves out
    // those in `rechargeGot`.
    sendRest(role, world)
    role.paidToday = 0
    role.rechargeGot = {}
    // Days count only from the payment that made a tier active.
    for (const tier of Object.values(role.firstPay)) if (tier.active) tier.loginDays++
  },
  enter: player => {
    tellFirst(player)
    tellToday(player)
  },
  paid: (player, fen) => {
    const { role } = player
    role.paidSum += fen
    role.paidToday += fen
    for (const { id, num } of rowsOf(TplType.StoreFirstPayBase)) {
      const tier = role.firstPay[id]!
      // Payments add up: for a tier of 600, 300 and again 300 make it active with the second one.
      // That day is login day 1, so its first reward can be claimed at once; later payments leave
      // the count alone.
      if (!tier.active && role.paidSum >= num) Object.assign(tier, { active: true, loginDays: 1 })
    }
    tellFirst(player)
    tellToday(player)
  },
  handlers: {
    [MsgSrvStore.FirstPayGetRawardReq]: (player, { tid }) => {
      const row = findRow(TplType.StoreFirstPayReward, tid)
      const tier = row && player.role.firstPay[row.type]
      // A reward for day 3 needs `loginDays` of 3, which is two runs of `newDay` after the tier
      // became active.
      if (!row || !tier?.active || tier.gotMap[row.id] || tier.loginDays < row.day)
        return void refuse(player, refusals.nothingToClaim)
      tier.gotMap[row.id] = true
      reward(player, row.reward)
      tellFirst(player)
    },
    [MsgSrvDailyRecharge.DailyRechargeGetReq]: (player, { tid }) => {
      const { role } = player
      const row = findRow(TplType.DailyRecharge, tid)
      if (!row || role.rechargeGot[row.id] || role.paidToday < row.num)
        return void refuse(player, refusals.nothingToClaim)
      if (!activityOf(role, FuncId.DailyRecharge, player.now())) return void refuse(player, refusals.nothingToClaim)
      role.rechargeGot[row.id] = true
      reward(player, row.rwd)
      tellToday(player)
    },
  },
}
