/*
 * Runs the calls for a guest of honour as two activities of a week each, the season and the
 * encore. Each run holds one GuestRun, which calls, claims, the daily reset and the closing mail
 * read and change in place. A call pays, counts itself, draws its heroes and sends them, followed
 * by the new totals. The totals open gift boxes round by round, and boxes still unclaimed when the
 * run ends are mailed.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import { starShares } from '#game/base/rules/summon'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { UpCallRecord } from '#game/play/heroCall/messages'
import { summonRefusals, UP_STARS, upConfigs } from '../../../content/tables/summon'
import { refusals } from '../../../content/tables/texts'
import { luck } from '../../battle/dice'
import type { Feature, Player, Role } from '../../feature'
import { give, reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import type { ActivityPlan } from '../activity/activities'
import { runOf } from '../activity/activities'
import { sendMail } from '../mail/mail'
import { bringing, hasRoom, payCall, summonHeroes } from './calls'
import { drawGuest, type GuestCounts } from './draws'

const ROUND = 100

/**
 * newDay resets diamonds and free and leaves the other fields of the run alone.
 */
interface GuestRun extends GuestCounts {
  total: number
  round: number
  /** Boxes claimed in this round. */
  claimed: number[]
  /** Of today. */
  diamonds: number
  free: number
}

const fresh = (): GuestRun => ({
  callUpTimes: 0,
  callFiveTimes: 0,
  owed: false,
  total: 0,
  round: 0,
  claimed: [],
  diamonds: 0,
  free: 1,
})

const gifts = () => rowsOf(TplType.heroUpProgressGift)
/**
 * total keeps growing over the rounds, so finished rounds are taken off first: at 230 calls in
 * round 1, boxes up to 130 are reached unless already claimed.
 */
const reached = ({ total, round, claimed }: GuestRun) =>
  gifts().filter(({ count }) => total - round * ROUND >= count && !claimed.includes(count))

/** The next round begins when nothing of this one is left. */
function count(state: GuestRun, taken: readonly { count: number }[]): void {
  state.claimed.push(...taken.map(({ count }) => count))
  // Comparing lengths is enough because reached leaves out claimed boxes, so the list holds no
  // count twice.
  if (state.claimed.length === gifts().length) Object.assign(state, { round: state.round + 1, claimed: [] })
}

/** What was earned and not claimed comes by mail, also of rounds that the player never got to see. */
const sendRest: ActivityPlan['ended'] = (role, given, world) => {
  const state = given as GuestRun
  const items: ItemRecord[] = []
  // Each pass may finish a round and open the next, so the boxes are asked for again. With the
  // last box at 100 and 250 calls since round 0, two passes take whole rounds, the third takes the
  // boxes up to 50, and then nothing is left.
  for (let left = reached(state); left.length; left = reached(state)) {
    items.push(...left.flatMap(({ reward }) => parseItems(reward)))
    count(state, left)
  }
  if (items.length)
    sendMail(world, role, { title: '贵客的回礼', text: '本周的贵客走了，你忘在桌上的礼物都在这儿。', items })
}

/** A guest of honour each week. */
export const season = { configTids: upConfigs, days: 7 }
/** Earlier guests come back for a week, every other week, and never meet themselves as the guest of that week. */
export const encore = { configTids: [5, 7, 1, 3, 8, 2, 4, 6], days: 7, every: 14, after: 7 }

const plans: ActivityPlan[] = [
  { ...season, funcId: FuncId.HeroUpHeroCall, ended: sendRest },
  { ...encore, funcId: FuncId.HeroUpHeroCallEx, ended: sendRest },
]

const planned = (funcId: number) => plans.some(plan => plan.funcId === funcId)

function recordOf(player: Player, funcId: number): UpCallRecord | null {
  const run = runOf(player.role, funcId, player.now(), fresh)
  if (!run) return null
  const { callUpTimes, callFiveTimes, diamonds, total, round, claimed, free } = run.state
  return {
    base: run.base,
    status: { callUpTimes, callFiveTimes, diamondTimes: diamonds, totalTimes: total },
    round,
    rewardGot: Object.fromEntries(claimed.map(count => [count, true])),
    baseMap: { 1: { status: { freeTimesHave: free } }, 2: { status: { freeTimesHave: 0 } } },
  }
}

function tell(player: Player, funcId: number): void {
  const upCallInfo = recordOf(player, funcId)
  if (upCallInfo) player.send(MsgSrvHeroCall.HeroUpBaseInfoRec, { upCallInfo })
}

function call(player: Player, funcId: number, type: number): void {
  const { role } = player
  // funcId comes with the request, so it must belong to one of the plans before a run is looked
  // up.
  const run = planned(funcId) && isOpen(player, funcId) ? runOf(role, funcId, player.now(), fresh) : null
  const row = run && rowsOf(TplType.heroUpHeroCall).find(row => row.cid === run.base.configTid && row.type === type)
  if (!run || !row) return void refuse(player, summonRefusals.closed)
  if (!hasRoom(player, row)) return
  const { state, base } = run
  const free = type === 1 && state.free > 0
  // Handed to payCall, which asks it only when diamonds would pay. With 45 diamond calls made
  // today and a limit of 50, a call of ten is refused.
  const withinLimit = () => state.diamonds + row.count <= row.diaCallTime || refuse(player, summonRefusals.noDiamonds)
  const paid = free ? 'free' : payCall(player, row, withinLimit)
  if (!paid) return
  if (free) state.free--
  if (paid === 'diamonds') state.diamonds += row.count
  state.total += row.count
  countDeed(role, 'summon', row.count)
  const shares = starShares(UP_STARS)
  // drawGuest moves the guarantee counters in state at each draw, so the heroes of one call count
  // one after the other.
  const result = summonHeroes(luck, row.count, () => drawGuest(luck, shares, base.configTid, state))
  const items = bringing(result, paid === 'diamonds' ? row : undefined)
  give(player, items)
  player.send(MsgSrvHeroCall.HeroUpHeroCallRec, { result, reward: { items } })
  tell(player, funcId)
}

function claim(player: Player, funcId: number, round: number, times: number): void {
  const run = planned(funcId) ? runOf(player.role, funcId, player.now(), fresh) : null
  const gift = run && reached(run.state).find(({ count }) => count === times)
  // Boxes carry the same counts in every round, so a request from a page that still shows an
  // earlier round must not claim from the current one.
  if (!gift || run.state.round !== round) return void refuse(player, refusals.nothingToClaim)
  count(run.state, [gift])
  tell(player, funcId)
  reward(player, gift.reward)
}

function newDay({ runs }: Role): void {
  for (const { funcId } of plans) {
    const run = runs[funcId]
    if (run) Object.assign(run.state as GuestRun, { diamonds: 0, free: 1 })
  }
}

/** Calls for a guest of honour, who stays for a week. */
export const guests: Feature = {
  activities: plans,
  newDay,
  enter: player => {
    // A plan without a current run gives null, which becomes an empty list here and drops out.
    const list = plans.flatMap(({ funcId }) => recordOf(player, funcId) ?? [])
    player.send(MsgSrvHeroCall.HeroUpBaseInfoAllRec, { list })
  },
  handlers: {
    [MsgSrvHeroCall.HeroUpHeroCallReq]: (player, { funcId, type }) => call(player, funcId, type),
    [MsgSrvHeroCall.HeroUpProgressGiftReq]: (player, { funcId, round, times }) => claim(player, funcId, round, times),
  },
}
