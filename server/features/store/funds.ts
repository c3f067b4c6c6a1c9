/*
 * Pays out two kinds of funds. The ladders in `role.funds` open by level or stage and have a
 * normal track, which is free, and an advanced one that needs the purchase; the fund in
 * `role.dailyFund` opens by day and starts over after FUND_DAYS. Claims go through `take`, which
 * marks the steps before their items are handed over, and then the state is sent again. `look`
 * moves the daily fund along when a day begins or the clock goes back.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { DisposableFundRewardRow } from '#game/base/data/store/rows'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { CirculationFund, DisposableFund, Flags } from '#game/play/store/messages'
import { FUND_DAYS, fundMail } from '../../../content/tables/store/funds'
import { refusals } from '../../../content/tables/texts'
import { dayOf } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { give, reward } from '../../goods/bag'
import { parseItems, sumItems } from '../../goods/items'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import type { World } from '../../world'
import { sendMail } from '../mail/mail'

declare module '../../feature' {
  interface Role {
    funds: Record<number, DisposableFund>
    /** The fund that pays day by day; its period begins with the player, and then anew. */
    dailyFund: CirculationFund
    fundPeriod: number
  }
}

const LEVEL = 1

const unclaimed = (rows: readonly { id: number }[]): Flags => Object.fromEntries(rows.map(({ id }) => [id, false]))
const stepsOf = (type: number) => rowsOf(TplType.StoreDisposableFundReward).filter(row => row.type === type)
const fundOf = (type: number) => rowsOf(TplType.StoreDisposableFund).find(row => row.type === type)
/**
 * Rewards belong to a fund through the shared `periods` value, not through its id.
 */
const daysOf = (tid: number) => {
  const periods = findRow(TplType.StoreCirculationFund, tid)?.periods
  return rowsOf(TplType.StoreCirculationFundReward).filter(row => row.periods === periods)
}

const isReached = ({ player, stage }: Role, { checkType, target }: DisposableFundRewardRow) =>
  (checkType === LEVEL ? player.level : stage) >= target

const tellFunds = ({ role, send }: Player) => send(MsgSrvStore.DisposableFundRec, { fundMap: role.funds })
const tellDaily = ({ role, send }: Player) => send(MsgSrvStore.CirculationFundRec, role.dailyFund)

/**
 * Starts at day 1 and unpaid, so a purchase covers a single period. The table's first row is used,
 * hence the table must not be empty.
 */
const newPeriod = (): CirculationFund => {
  const tid = rowsOf(TplType.StoreCirculationFund)[0]!.id
  return { tid, active: false, curDay: 1, gotMap: unclaimed(daysOf(tid)) }
}

/** What can be claimed of a list, which counts as claimed then. */
function take<Row extends { id: number }>(rows: readonly Row[], got: Flags, may: (row: Row) => boolean): Row[] {
  // The marks go straight into the role's own map, so a repeated request finds nothing left to
  // take.
  const taken = rows.filter(row => !got[row.id] && may(row))
  for (const { id } of taken) got[id] = true
  return taken
}

const hand = (player: Player, items: readonly ItemRecord[]): unknown =>
  items.length ? reward(player, sumItems(items)) : refuse(player, refusals.nothingToClaim)

function claimStep(player: Player, id: number, advanced: boolean): void {
  const row = findRow(TplType.StoreDisposableFundReward, id)
  const fund = row && player.role.funds[fundOf(row.type)!.id]
  // The normal track asks for no purchase; the advanced one does, even if the step is reached.
  if (!row || !fund || (advanced && !fund.active)) return void refuse(player, refusals.nothingToClaim)
  const [taken] = take([row], advanced ? fund.advanceGotMap : fund.normalGotMap, row => isReached(player.role, row))
  if (!taken) return void refuse(player, refusals.nothingToClaim)
  const items = parseItems(advanced ? row.specialReward : row.reward)
  // Who hasn't joined sees what they miss; the items are in the bag by then.
  if (advanced || fund.active) reward(player, items)
  else {
    give(player, items)
    player.send(MsgSrvStore.DisposableFundGotAwardRec, { itemTid: id, reward: { items } })
  }
  tellFunds(player)
}

function claimAll(player: Player, fundId: number): void {
  const { role } = player
  const fund = role.funds[fundId]
  const row = findRow(TplType.StoreDisposableFund, fundId)
  if (!fund?.active || !row) return void refuse(player, refusals.nothingToClaim)
  const reached = (step: DisposableFundRewardRow) => isReached(role, step)
  // The normal track is swept as well: a step claimed there before is skipped, while its advanced
  // half can still be paid.
  const free = take(stepsOf(row.type), fund.normalGotMap, reached)
  const paid = take(stepsOf(row.type), fund.advanceGotMap, reached)
  hand(
    player,
    [...free.map(({ reward }) => reward), ...paid.map(({ specialReward }) => specialReward)].flatMap(items =>
      parseItems(items),
    ),
  )
  tellFunds(player)
}

function claimDays(player: Player, wanted: (id: number) => boolean): void {
  const { tid, active, curDay, gotMap } = player.role.dailyFund
  if (!active) return void refuse(player, refusals.nothingToClaim)
  // Steps of missed days stay open until the period ends: on day 5, days 1 to 5 can be taken if
  // they weren't before.
  const taken = take(daysOf(tid), gotMap, ({ id, day }) => wanted(id) && day <= curDay)
  hand(
    player,
    taken.flatMap(({ reward }) => parseItems(reward)),
  )
  tellDaily(player)
}

/** Whoever bought it loses nothing. */
function sendRest(role: Role, world: World): void {
  const { tid, active, gotMap } = role.dailyFund
  // `day` isn't checked here: the period is about to be replaced, so the unclaimed rest of a
  // bought fund is due in full.
  const rest = daysOf(tid).filter(({ id }) => !gotMap[id])
  if (active && rest.length)
    sendMail(world, role, { ...fundMail, items: sumItems(rest.flatMap(({ reward }) => parseItems(reward))) })
}

function look(role: Role, now: number, world: World): void {
  // Periods count from the day the role was created. If FUND_DAYS were 30, 65 passed days would
  // give period 2 and day 6.
  const passed = dayOf(now) - dayOf(role.createTime)
  const period = Math.floor(passed / FUND_DAYS)
  // Any difference counts, also an earlier period after the clock went back. The rest must be
  // mailed before `dailyFund` is replaced, since its marks are lost then.
  if (period !== role.fundPeriod) {
    sendRest(role, world)
    role.fundPeriod = period
    role.dailyFund = newPeriod()
  }
  role.dailyFund.curDay = (passed % FUND_DAYS) + 1
}

/** Funds: bought once, paid out over levels, stages or days. */
export const funds: Feature = {
  newRole: role => {
    role.funds = Object.fromEntries(
      rowsOf(TplType.StoreDisposableFund).map(({ id, type }) => {
        const steps = stepsOf(type)
        return [id, { active: false, finished: false, normalGotMap: unclaimed(steps), advanceGotMap: unclaimed(steps) }]
      }),
    )
    role.dailyFund = newPeriod()
    // Matches what `look` computes on the day of creation, so the first look doesn't start a new
    // period.
    role.fundPeriod = 0
  },
  newDay: (role, { now, world }) => look(role, now, world),
  clockBack: look,
  enter: player => {
    tellFunds(player)
    tellDaily(player)
  },
  sells: (itemTid, role) => {
    const ladder = rowsOf(TplType.StoreDisposableFund).find(({ pay }) => pay === itemTid)
    // The object is picked now and switched on at delivery. An item that is no ladder falls to the
    // daily fund, and the next line turns down whatever isn't that fund's own.
    const bought = ladder ? role.funds[ladder.id]! : role.dailyFund
    if (!ladder && findRow(TplType.StoreCirculationFund, role.dailyFund.tid)?.pay !== itemTid) return
    return {
      mayBuy: (_role, num) => num === 1 && !bought.active,
      deliver: player => {
        bought.active = true
        if (ladder) tellFunds(player)
        else tellDaily(player)
      },
    }
  },
  handlers: {
    [MsgSrvStore.DisposableFundGotAwardReq]: (player, { itemTid }) => claimStep(player, itemTid, false),
    [MsgSrvStore.DisposableFundGotAdvanceAwardReq]: (player, { itemTid }) => claimStep(player, itemTid, true),
    [MsgSrvStore.DisposableFundGotAdvanceAwardAllReq]: (player, { tid }) => claimAll(player, tid),
    [MsgSrvStore.CirculationFundGotAwardReq]: (player, { configId }) => claimDays(player, id => id === configId),
    [MsgSrvStore.CirculationFundGotAwardAllReq]: player => claimDays(player, () => true),
  },
}
