/*
 * Sells cards that pay at once and then once a day on request, until they run out. Buying writes
 * the card into `role.monthCards`; `look` works out its `active` flag from the end time when a day
 * begins or the clock goes back, and purchases and claims go by that flag instead of comparing
 * times themselves.
 */
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { MonthCard } from '#game/play/store/messages'
import { CARD_DAYS } from '../../../content/tables/store/currency'
import { refusals } from '../../../content/tables/texts'
import { DAY, dayOf, startOfDay } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'

declare module '../../feature' {
  interface Role {
    monthCards: Record<number, MonthCard>
  }
}

const tell = ({ role, send }: Player) => send(MsgSrvStore.MonthInfoRec, { monthCardMap: role.monthCards })
/** The client counts the days of its device, which is this machine. */
const midnight = (time: number) => new Date(time).setHours(0, 0, 0, 0)

/** The last day still counts as one to come, so that the card names all its days. */
const endOf = (now: number) => startOfDay(dayOf(now)) + (CARD_DAYS + 1) * DAY

function look(cards: Role['monthCards'], now: number): void {
  // With 30 days, a card bought on day 100 ends at the start of day 131, but is active until the
  // start of day 130: days 100 to 129, which are thirty.
  for (const card of Object.values(cards)) card.active = now < card.endTime - DAY
}

const runs = (role: Role, id: number) => !!role.monthCards[id]?.active

/** Cards that bring something on each of thirty days, the first one included. */
export const monthCards: Feature = {
  newRole: role => {
    role.monthCards = {}
  },
  newDay: ({ monthCards }, { now }) => look(monthCards, now),
  clockBack: ({ monthCards }, now) => {
    // An end further off than that of a card bought now comes from a clock that was ahead.
    // `active` follows from the end time, so `look` has to come last.
    noLater(endOf(now), 'endTime', Object.values(monthCards))
    noLater(now, 'lastGetTime', Object.values(monthCards))
    look(monthCards, now)
  },
  enter: tell,
  sells: (itemTid, role) => {
    const row = rowsOf(TplType.StoreMonth).find(({ pay }) => pay === itemTid)
    if (!row) return
    return {
      mayBuy: (_role, num) => num === 1 && !runs(role, row.id),
      deliver: player => {
        const endTime = endOf(player.now())
        // A `lastGetTime` of 0 lies on no current day, so the daily reward can be claimed right
        // after the purchase.
        role.monthCards[row.id] = { active: true, lastGetTime: 0, endTime, activeRewardCount: 0 }
        reward(player, row.reward)
        tell(player)
      },
    }
  },
  handlers: {
    [MsgSrvStore.MonthAwardReq]: (player, { tid }) => {
      const { role } = player
      const row = findRow(TplType.StoreMonth, tid)
      if (!row || !runs(role, row.id)) return void refuse(player, refusals.nothingToClaim)
      const card = role.monthCards[row.id]!
      if (midnight(card.lastGetTime) === midnight(player.now())) return void refuse(player, refusals.alreadyDone)
      card.lastGetTime = player.now()
      reward(player, row.reward2)
      tell(player)
    },
  },
}
