/*
 * Opens tasks, gifts and shop goods day by day, and score boxes by the share of tasks claimed. The
 * state holds the open day and the claimed boxes; claimed tasks live in the task group and
 * purchases in the shop limits. The task group therefore has to begin when the state is made.
 * Requests and sales look for their row among the open ones, so a closed row is refused like an
 * unknown one. At the end the reached tasks, open boxes and untaken free gifts are mailed
 * together.
 */
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { TrainingGoodsRow } from '#game/play/activity/training/messages'
import { TRAINING_DAYS } from '../../../content/tables/activities/training'
import { refusals } from '../../../content/tables/texts'
import { dayOf } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { whenOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowsOf } from '../../rows'
import { beginTasks, hasClaimed, takeReached } from '../../tasks/groups'
import { sendMail } from '../mail/mail'
import { allTaken, buy, countTaken, type Offer, soldLimited, takenOf } from '../shop/limits'
import { type ActivityPlan, runOf } from './activities'

interface Training {
  /** The last day that is open. */
  day: number
  boxes: number[]
}

const { TrainWelfare } = FuncId
const SHOP = 'training'
/**
 * The hole skips type 1: rows that are neither free nor for money are bought at their price
 * through the buy request.
 */
const [FREE, , MONEY] = [0, 1, 2]

const trainingOf = (role: Role, now: number) =>
  runOf<Training>(role, TrainWelfare, now, ({ startTime }) => {
    beginTasks(role, TrainWelfare)
    // The start day itself is day 1, so a state made two days after startTime begins at day 3,
    // with the days before it open as well.
    return { day: dayOf(now) - dayOf(startTime) + 1, boxes: [] }
  })

/**
 * Cumulative: day 3 gives the tasks of days 1 to 3.
 */
const tidsOf = (day: number) => rowsOf(TplType.sevenDayMission).flatMap(row => (row.day <= day ? [row.id] : []))

/** 100 when every task was claimed. */
function scoreOf(role: Role): number {
  const tids = tidsOf(TRAINING_DAYS)
  // Measured against the tasks of all the days, also those not open yet, and rounded down: 2
  // claimed of 3 give 66, so 100 is reached only with the last one.
  return Math.floor((100 * tids.filter(tid => hasClaimed(role, TrainWelfare, tid)).length) / tids.length)
}

const openBoxes = (role: Role, { boxes }: Training) =>
  rowsOf(TplType.sevenDayMissionAward).filter(({ id, score }) => score <= scoreOf(role) && !boxes.includes(id))

/**
 * The vip level hides free rows only; rows with a price are listed whatever the player's level.
 */
const openGoods = (role: Role, { day }: Training) =>
  rowsOf(TplType.sevenDayMissionShop).filter(row => row.day <= day && (row.type !== FREE || row.vip <= role.player.vip))

const offerOf = ({ id, type, award, price, count }: TrainingGoodsRow): Offer => ({
  shop: SHOP,
  id,
  goods: award,
  price: type === FREE ? null : price,
  limit: count,
  period: 'ever',
})

const sendRest: ActivityPlan['ended'] = (role, state, world) => {
  const training = state as Training
  const boxes = openBoxes(role, training)
  const gifts = openGoods(role, training).flatMap(row => {
    // Only free goods are made up for: with a count of 3 and 1 taken, the award is mailed twice.
    // Rows with a price are never mailed.
    const left = row.type === FREE ? row.count - takenOf(role, SHOP, row.id) : 0
    return left > 0 ? [{ row, left }] : []
  })
  const items = [
    ...takeReached(role, TrainWelfare, tidsOf(training.day)),
    ...boxes.flatMap(({ award }) => parseItems(award)),
    ...gifts.flatMap(({ row: { award }, left }) => parseItems(award, left)),
  ]
  training.boxes.push(...boxes.map(({ id }) => id))
  // What was mailed counts as taken, which uses up the limit of these gifts.
  for (const { row, left } of gifts) countTaken(role, offerOf(row), left)
  if (items.length)
    sendMail(world, role, { title: '开服特训', text: '七天特训结束。你落在教室里的，都在这儿。', items })
}

function tell({ role, now, send }: Player): void {
  const run = trainingOf(role, now())
  if (!run) return
  const { base, state } = run
  send(MsgSrvActivity.ActivityTrainRec, {
    activity: {
      base,
      day: state.day,
      shopPO: { shopItemBuyNumMap: allTaken(role, SHOP) },
      pointPO: { point: scoreOf(role), pointRewardGotMap: Object.fromEntries(state.boxes.map(id => [id, true])) },
    },
  })
}

/** Tasks and gifts for the first seven days, of which each opens more. */
export const training: Feature = {
  activities: [{ funcId: TrainWelfare, configTids: [1], days: TRAINING_DAYS, once: true, shop: SHOP, ended: sendRest }],
  taskGroups: [
    {
      funcId: TrainWelfare,
      // The tasks of all days are in the group from the beginning; mayClaim holds back those of
      // days that aren't open.
      tids: role => (role.runs[TrainWelfare] ? tidsOf(TRAINING_DAYS) : []),
      // The state is read without a check, which relies on tids giving no tasks to a role without
      // a run.
      mayClaim: (role, tid) => tidsOf((role.runs[TrainWelfare]!.state as Training).day).includes(tid),
      claimed: tell,
    },
  ],
  newDay: (role, { days }) => {
    const state = role.runs[TrainWelfare]?.state as Training | undefined
    // Moves on by the days that passed, so days of absence open too. From day 5, 4 more days would
    // give 9, and the cap makes it 7 in a run of seven days.
    if (state) state.day = Math.min(TRAINING_DAYS, state.day + days)
  },
  enter: tell,
  sells: (itemTid, role, now) => {
    const state = trainingOf(role, now)?.state
    const row = state && openGoods(role, state).find(({ type, pay }) => type === MONEY && pay === itemTid)
    return row && soldLimited(offerOf(row), tell)
  },
  handlers: {
    [MsgSrvActivity.ActivityTrainBuyReq]: whenOpen(FuncId.Activity, (player, { tid }) => {
      const state = trainingOf(player.role, player.now())?.state
      // Rows for money are left out, so they can't be had through this request; they are delivered
      // through sells.
      const row = state && openGoods(player.role, state).find(({ id, type }) => id === tid && type !== MONEY)
      if (!row) return void refuse(player, refusals.soldOut)
      if (buy(player, offerOf(row))) tell(player)
    }),
    [MsgSrvActivity.ActivityTrainScoreGetReq]: whenOpen(FuncId.Activity, (player, { tid }) => {
      const state = trainingOf(player.role, player.now())?.state
      const box = state && openBoxes(player.role, state).find(({ id }) => id === tid)
      if (!box) return void refuse(player, refusals.nothingToClaim)
      state.boxes.push(box.id)
      reward(player, box.award)
      tell(player)
    }),
  },
}
