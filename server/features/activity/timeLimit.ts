/*
 * Runs a fair in two phases: for the first days deeds earn a material and gifts are on sale, and
 * afterwards what was gathered can still be exchanged. The material is a number in the run's
 * state, so whatever hands out goods goes through bring, which splits it from the things for the
 * bag. Deeds are turned into material by comparing role.deeds with a snapshot whenever the settled
 * hook fires. Gift limits are kept by the shop under SHOP, exchange limits in the state itself. At
 * the end the remaining material is changed into gold and mailed.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvActivity, MsgSrvNotice } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import type { ActivityBase } from '#game/play/activity/messages'
import type { Deed } from '../../../content/deeds'
import { gain } from '../../../content/goods'
import {
  DROP_DAYS,
  DROPS_A_DAY,
  drops,
  fairConfigs,
  leftoverGold,
  REST_DAYS,
} from '../../../content/tables/activities/timeLimit'
import { refusals } from '../../../content/tables/texts'
import { DAY } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { give } from '../../goods/bag'
import { type Items, isCount, parseItems } from '../../goods/items'
import { pay } from '../../goods/pay'
import { whenOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowOf, rowsOf } from '../../rows'
import { sendMail } from '../mail/mail'
import { allTaken, countTaken, mayTake } from '../shop/limits'
import { type ActivityPlan, runOf } from './activities'

interface Fair {
  materials: number
  /**
   * How often each row was exchanged in this run, by row id; exchange holds it against the row's
   * count.
   */
  exchanged: Record<number, number>
  /** What had been done when the material was counted last. */
  seen: Partial<Record<Deed, number>>
  /** How much of it dropped today. */
  today?: number
}

const { TimeLimit } = FuncId
const SHOP = 'fair'
const [FREE, ITEMS, MONEY] = [1, 2, 3]
/** In the column `refresh`. */
const DAILY = 1

/**
 * The snapshot starts with the deeds done so far, so that nothing from before the run earns
 * material. It is a copy, so later changes to role.deeds don't move it.
 */
const fairOf = (role: Role, now: number) =>
  runOf<Fair>(role, TimeLimit, now, () => ({ materials: 0, exchanged: {}, seen: { ...role.deeds } }))
type Run = NonNullable<ReturnType<typeof fairOf>>

/**
 * The last moment is excluded: exactly DROP_DAYS * DAY after startTime, dropping is over.
 */
const isDropping = ({ startTime }: ActivityBase, now: number) => now < startTime + DROP_DAYS * DAY

function tell({ role, now, send }: Player): void {
  const run = fairOf(role, now())
  if (!run) return
  const { base, state } = run
  send(MsgSrvActivity.TimeLimitBaseRec, {
    activity: {
      base,
      shopPO: { buyRecords: allTaken(role, SHOP) },
      exchangePO: { exchangeRecords: state.exchanged },
      materialsNum: state.materials,
    },
  })
}

/** The material counts here and never lies in the bag; all else does. */
function bring(player: Player, { base, state }: Run, items: Items, times = 1): void {
  const all = parseItems(items, times)
  const { item } = rowOf(TplType.timeLimitBase, base.configTid)
  const isMaterial = ({ type, tid }: ItemRecord) => type === ItemType.Prop && tid === item
  for (const { num } of all.filter(isMaterial)) state.materials += num ?? 0
  // The notice shows all the items, the material too, although the bag gets only the rest.
  player.send(MsgSrvNotice.RwdRec, { reward: { items: all } })
  give(
    player,
    all.filter(entry => !isMaterial(entry)),
  )
  tell(player)
}

/**
 * Gifts belong to the dropping days: afterwards this returns null for purchases with items and
 * with money alike, while exchange doesn't ask for the phase.
 */
function giftFor(role: Role, now: number, fits: (row: { id: number; type: number; pay?: number | null }) => boolean) {
  const run = fairOf(role, now)
  if (!run || !isDropping(run.base, now)) return null
  const row = rowsOf(TplType.timeLimitGift).find(row => row.group === run.base.configTid && fits(row))
  if (!row) return null
  const { id, count: limit, refresh } = row
  return { run, row, offer: { shop: SHOP, id, limit, period: refresh === DAILY ? 'day' : 'ever' } as const }
}

function buy(player: Player, tid: number, num: number): void {
  const { role, now } = player
  const gift = giftFor(role, now(), ({ id, type }) => id === tid && (type === FREE || type === ITEMS))
  // The limit is checked before paying and counted after it, so a payment that fails uses up
  // nothing.
  if (!gift || !mayTake(role, gift.offer, num)) return void refuse(player, refusals.soldOut)
  if (!pay(player, gift.row.type === FREE ? null : gift.row.cost, num)) return
  countTaken(role, gift.offer, num)
  bring(player, gift.run, gift.row.reward, num)
}

function exchange(player: Player, tid: number, num: number): void {
  const run = fairOf(player.role, player.now())
  const row = run && rowsOf(TplType.timeLimitExchange).find(row => row.group === run.base.configTid && row.id === tid)
  // num comes from the client, so it must pass isCount before it is used in the cost and the limit
  // below.
  if (!run || !row || !isCount(num)) return void refuse(player, refusals.soldOut)
  const { state } = run
  const done = state.exchanged[tid] ?? 0
  const cost = parseItems(row.cost, num)[0]!.num!
  // The whole amount has to fit: with 2 done, 3 more wanted and a count of 4, 5 is over the limit
  // and nothing is exchanged, not even a part.
  if (done + num > row.count || cost > state.materials) return void refuse(player, refusals.soldOut)
  state.materials -= cost
  state.exchanged[tid] = done + num
  bring(player, run, row.reward, num)
}

const sendRest: ActivityPlan['ended'] = (role, state, world) => {
  const fair = state as Fair
  const { materials } = fair
  // Emptied before the mail goes out, so the same material can't be changed into gold twice.
  fair.materials = 0
  const items = gain({ gold: materials * leftoverGold })
  if (materials) sendMail(world, role, { title: '散市了', text: '你剩下的东西，摊主按市价折成了金币。', items })
}

/** What the player did since the last look. */
function collect(player: Player): void {
  const { role, now } = player
  const run = fairOf(role, now())
  if (!run || !isDropping(run.base, now())) return
  const { state } = run
  let found = 0
  // Only the growth since the snapshot counts: a deed worth 2 that went from 4 to 7 adds 6.
  for (const [deed, each] of Object.entries(drops) as [Deed, number][])
    found += each * ((role.deeds[deed] ?? 0) - (state.seen[deed] ?? 0))
  // The snapshot moves on even when the day's cap cuts the find below, so what exceeds the cap is
  // lost and not carried into tomorrow.
  state.seen = { ...role.deeds }
  const { today = 0 } = state
  // With 3 left under the cap and 10 found, 3 are added; with none left the function ends without
  // a message.
  found = Math.min(found, DROPS_A_DAY - today)
  if (!found) return
  state.today = today + found
  state.materials += found
  tell(player)
}

/** A fair: its material drops for some days, and is exchanged for better things. */
export const timeLimit: Feature = {
  activities: [
    { funcId: TimeLimit, configTids: fairConfigs, days: DROP_DAYS + REST_DAYS, every: 14, shop: SHOP, ended: sendRest },
  ],
  newDay: ({ runs }) => {
    const fair = runs[TimeLimit]?.state as Fair | undefined
    if (fair) fair.today = 0
  },
  enter: tell,
  settled: collect,
  sells: (itemTid, role, now) => {
    const gift = giftFor(role, now, ({ type, pay }) => type === MONEY && pay === itemTid)
    if (!gift) return undefined
    return {
      mayBuy: (role, num) => mayTake(role, gift.offer, num),
      // The limit was asked in mayBuy; here the purchase is counted first, so that the message
      // sent by bring already shows it.
      deliver: (player, num) => {
        countTaken(player.role, gift.offer, num)
        bring(player, gift.run, gift.row.reward, num)
      },
    }
  },
  handlers: {
    [MsgSrvActivity.TimeLimitBuyReq]: whenOpen(TimeLimit, (player, { tid, num }) => buy(player, tid, num)),
    [MsgSrvActivity.TimeLimitExchangeReq]: whenOpen(TimeLimit, (player, { tid, num }) => exchange(player, tid, num)),
  },
}
