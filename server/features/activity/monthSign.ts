/*
 * Gives a reward for each counted day, a second one on a day with a payment, and boxes for the
 * running total of both. The requests go through claim, which finds the state, lets a callback
 * check and record one thing, and then pays out and sends the new state. Payments stamp the state,
 * and that stamp is what allows the extra reward. When the run ends, unclaimed days and boxes go
 * out in one mail, while an unused extra does not.
 */
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { SIGN_DAYS, signConfigs } from '../../../content/tables/activities/monthSign'
import { refusals } from '../../../content/tables/texts'
import { dayOf } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { type Items, parseItems } from '../../goods/items'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowOf, rowsOf } from '../../rows'
import { sendMail } from '../mail/mail'
import { type ActivityPlan, runOf } from './activities'

interface Signs {
  /**
   * Kept in the state because openDays, takeExtra and sendRest get the state alone, without the
   * run's base, and need it to find the group of rows.
   */
  configTid: number
  /** Days on which the player came. */
  signed: number
  /** Rows of the claimed days, and of the claimed boxes. */
  days: number[]
  boxes: number[]
  /** Days whose reward was claimed once more, and when that was done last. */
  extras: number
  lastExtra: number
  /**
   * When the player paid last; takeExtra compares its day with the current one.
   */
  lastPay: number
}

const { MonthSign } = FuncId

const signsOf = (role: Role, now: number) =>
  runOf<Signs>(role, MonthSign, now, ({ configTid }) => ({
    configTid,
    signed: 1,
    days: [],
    boxes: [],
    extras: 0,
    lastExtra: 0,
    lastPay: 0,
  }))

/** What the boxes count. */
const countOf = ({ signed, extras }: Signs) => signed + extras

/**
 * Earlier days stay open until they are claimed: with signed at 3 and only day 1 claimed, days 2
 * and 3 are returned.
 */
const openDays = ({ configTid, signed, days }: Signs) => {
  const { group } = rowOf(TplType.monthSignBase, configTid)
  return rowsOf(TplType.monthSignDaily).filter(
    row => row.group === group && row.day <= signed && !days.includes(row.id),
  )
}
/**
 * Extras help to open boxes: 9 days and 1 extra count as 10, enough for a box whose day is 10.
 */
const openBoxes = (signs: Signs) =>
  rowsOf(TplType.monthSignTotal).filter(({ id, day }) => day <= countOf(signs) && !signs.boxes.includes(id))

/** The first thing in the cell is the day's reward. */
const dayReward = ({ reward }: { reward: Items }) => parseItems(reward).slice(0, 1)

const sendRest: ActivityPlan['ended'] = (role, state, world) => {
  const signs = state as Signs
  const [days, boxes] = [openDays(signs), openBoxes(signs)]
  const items = [...days.flatMap(dayReward), ...boxes.flatMap(({ reward }) => parseItems(reward))]
  signs.days.push(...days.map(({ id }) => id))
  signs.boxes.push(...boxes.map(({ id }) => id))
  if (items.length) sendMail(world, role, { title: '每日签到', text: '这一轮签完了。你忘了端走的，都在这儿。', items })
}

function tell({ role, now, send }: Player): void {
  const run = signsOf(role, now())
  if (!run) return
  const { base, state } = run
  const claimed = (ids: number[]) => Object.fromEntries(ids.map(id => [id, true]))
  send(MsgSrvActivity.ActivityMonthSignBaseRec, {
    lastPayTime: state.lastPay,
    activity: {
      base,
      signTimes: state.signed,
      signRewardStates: claimed(state.days),
      lastExtraSignTime: state.lastExtra,
      addUpSignTimes: countOf(state),
      addUpRewardStates: claimed(state.boxes),
    },
  })
}

/**
 * The callback both checks and records: it must leave the state alone when it returns undefined,
 * since that is answered with a refusal. What it returns is paid out as it is.
 */
function claim(player: Player, take: (signs: Signs) => Items | undefined): void {
  const run = isOpen(player, FuncId.ActivityCircle) ? signsOf(player.role, player.now()) : null
  const items = run && take(run.state)
  if (!items) return void refuse(player, refusals.nothingToClaim)
  reward(player, items)
  tell(player)
}

/** The reward of the latest day once more, on a day with a payment. */
function takeExtra(signs: Signs, now: number): Items | undefined {
  const { group } = rowOf(TplType.monthSignBase, signs.configTid)
  const latest = rowsOf(TplType.monthSignDaily).find(row => row.group === group && row.day === signs.signed)
  const today = (time: number) => dayOf(time) === dayOf(now)
  // The normal reward of the latest day must be claimed first, then one extra is possible per
  // calendar day, and only on a day with a payment. Both stamps start at 0, which lies on no
  // current day, so a new state has neither an extra used nor a payment made.
  if (!latest || !signs.days.includes(latest.id) || today(signs.lastExtra) || !today(signs.lastPay)) return undefined
  signs.lastExtra = now
  signs.extras++
  return dayReward(latest)
}

/** A reward for each day on which a player comes. */
export const monthSign: Feature = {
  activities: [{ funcId: MonthSign, configTids: signConfigs, days: SIGN_DAYS, own: true, ended: sendRest }],
  newDay: role => {
    const signs = role.runs[MonthSign]?.state as Signs | undefined
    // The cap keeps signed on a day of the run, and takeExtra looks for the row of exactly that
    // day.
    if (signs) signs.signed = Math.min(SIGN_DAYS, signs.signed + 1)
  },
  // Both stamps are compared by day, so one left ahead of a clock that was set back would no
  // longer fit today. Without a run the list is empty and nothing is touched.
  clockBack: ({ runs }, now) => {
    const signs = runs[MonthSign] ? [runs[MonthSign].state as Signs] : []
    noLater(now, 'lastExtra', signs)
    noLater(now, 'lastPay', signs)
  },
  enter: tell,
  paid: player => {
    const run = signsOf(player.role, player.now())
    // Stamped before tell, so that the message already carries the new lastPayTime.
    if (run) run.state.lastPay = player.now()
    tell(player)
  },
  handlers: {
    [MsgSrvActivity.ActivityMonthSignReq]: (player, { day }) =>
      claim(player, signs => {
        const row = openDays(signs).find(row => row.day === day)
        if (row) signs.days.push(row.id)
        return row && dayReward(row)
      }),
    [MsgSrvActivity.ActivityMonthSignExtraReq]: player => claim(player, signs => takeExtra(signs, player.now())),
    [MsgSrvActivity.ActivityMonthSignAggregateReq]: (player, { tid }) =>
      claim(player, signs => {
        const box = openBoxes(signs).find(({ id }) => id === tid)
        if (box) signs.boxes.push(box.id)
        // A box gives its whole cell, while a day gives just the first item of its own.
        return box?.reward
      }),
  },
}
