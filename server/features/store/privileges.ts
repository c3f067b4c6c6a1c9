/*
 * Keeps the end of a player's privileges and pays their daily gifts. A purchase, by money through
 * `sells` or at a cost through the request, passes `mayBuy` and goes to `begin`, which sets the
 * end and hands over the first gift; `newDay` mails the gifts of later days. An end of 0 means
 * without end, and `clockBack` corrects dates and notes gifts that came too early.
 */
import type { PrivilegeRow } from '#game/base/data/store/rows'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { Privilege } from '#game/play/store/messages'
import { privilegeDays, privilegeMail, REMIND_DAYS } from '../../../content/tables/store/privileges'
import { refusals } from '../../../content/tables/texts'
import { DAY, dayOf, startOfDay } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import { sendMail } from '../mail/mail'

declare module '../../feature' {
  interface Role {
    privileges: Record<number, Privilege>
    /** The last day of each whose gift came already, while the clock was ahead. */
    awarded?: Record<number, number>
  }
}

/** Those that other features ask for. */
export const Privileged = { Workshop: 4, Teahouse: 5 } as const

/** Whether the player has a privilege now. */
export const hasPrivilege = ({ privileges }: Role, id: number, now: number): boolean =>
  !!privileges[id] && (privileges[id].expiredTime === 0 || privileges[id].expiredTime > now)

/** What is over stays noted: the clock may be ahead. */
function tell({ role, send, now }: Player): void {
  const running = Object.entries(role.privileges).filter(([id]) => hasPrivilege(role, Number(id), now()))
  send(MsgSrvStore.privilegeRec, { privilege: { itemMap: Object.fromEntries(running) } })
}

/** Not before it is about to end. */
const mayBuy = (role: Role, { id }: PrivilegeRow, now: number) =>
  !hasPrivilege(role, id, now) || (role.privileges[id]!.expiredTime !== 0 && role.privileges[id]!.remindTime <= now)

/** It lasts for whole days after today; renewed ones from their old end on. */
function begin(player: Player, { id, award, awardDay }: PrivilegeRow): void {
  const { privileges } = player.role
  const now = player.now()
  const days = privilegeDays[id]
  // Bought on day 100 for 30 days, it ends at the start of day 131: the rest of today and thirty
  // days more. Renewed on day 129, it ends at the start of day 161.
  const expiredTime = days ? Math.max(startOfDay(dayOf(now) + 1), privileges[id]?.expiredTime ?? 0) + days * DAY : 0
  // Without an end this is no real date, so `mayBuy` looks at `expiredTime` first.
  privileges[id] = { expiredTime, remindTime: expiredTime - REMIND_DAYS * DAY }
  reward(player, [...parseItems(award), ...parseItems(awardDay)])
  tell(player)
}

/** What players may do beyond the others for some time. What comes daily comes by mail. */
export const privileges: Feature = {
  newRole: role => {
    role.privileges = {}
  },
  newDay: (role, { now, world, days }) => {
    const today = dayOf(now)
    const begun = Array.from({ length: days }, (_, ago) => today - ago)
    for (const { id, awardDay } of rowsOf(TplType.StorePrivilege)) {
      const due = begun.filter(day => day > (role.awarded?.[id] ?? 0))
      // A day counts if the privilege still ran at its start. With days 108 to 110 due and an end
      // at the start of day 110, 108 and 109 are paid, in one mail.
      const covered = due.filter(day => hasPrivilege(role, id, startOfDay(day))).length
      if (awardDay && covered) sendMail(world, role, { ...privilegeMail, items: parseItems(awardDay, covered) })
    }
  },
  clockBack: (role, now) => {
    const today = dayOf(now)
    for (const [id, days = 0] of Object.entries(privilegeDays)) {
      const owned = role.privileges[Number(id)]
      if (!owned) continue
      const last = dayOf(owned.expiredTime) - 1
      // Counts gifts already sent for days after today. With `role.day` 110, today 105, 30 days
      // and an end at the start of day 139, `last` is 138 and the purchase was on day 108: 110 -
      // 108 gives 2, so days 106 and 107 bring none.
      const came = Math.min(role.day, last) - Math.max(today, last - days)
      if (came > 0) role.awarded = { ...role.awarded, [id]: today + came }
      // Renewal opens REMIND_DAYS before the end, so no purchase made today could reach further
      // than this. The old end is needed above, hence this comes after.
      const longest = startOfDay(today + 1 + REMIND_DAYS + days)
      noLater(longest, 'expiredTime', [owned])
      noLater(longest - REMIND_DAYS * DAY, 'remindTime', [owned])
    }
  },
  enter: tell,
  sells: (itemTid, _role, now) => {
    const row = rowsOf(TplType.StorePrivilege).find(({ pay }) => pay === itemTid)
    return row && { mayBuy: (role, num) => num === 1 && mayBuy(role, row, now), deliver: player => begin(player, row) }
  },
  handlers: {
    [MsgSrvStore.privilegeReq]: (player, { tid }) => {
      const row = findRow(TplType.StorePrivilege, tid)
      if (!row?.cost) return void refuse(player)
      if (!mayBuy(player.role, row, player.now())) return void refuse(player, refusals.alreadyDone)
      if (pay(player, row.cost)) begin(player, row)
    },
  },
}
