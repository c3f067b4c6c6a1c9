/*
 * Runs the battle pass: tasks bring experience, experience reaches levels, and levels and overflow
 * boxes bring rewards, with more for those who paid. `passOf` gives the current run with its
 * stored `Pass`, and `standing` derives from it and the player's experience what is reached.
 * Claims mark the rewards in that state while collecting them, so asking again yields nothing.
 * When a run ends, `sendRest` takes what is left through the same functions and mails it. After
 * other actions `tellLevel` informs the client, but only if something changed.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { PassLevelRow } from '#game/base/data/warorder/rows'
import { MsgSrvWarOrder } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import type {} from '#game/play/gm/messages'
import type { PassLevel, PassRecord } from '#game/play/warorder/messages'
import { gain, money } from '../../../content/goods'
import { PASS_DAYS, passConfigs } from '../../../content/tables/battlePass'
import { refusals } from '../../../content/tables/texts'
import { DAY } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { give, reward } from '../../goods/bag'
import { isCount, parseItems, sumItems } from '../../goods/items'
import { countOf } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowOf, rowsOf } from '../../rows'
import { beginTasks, renewTasks, takeReached } from '../../tasks/groups'
import { type ActivityPlan, runOf } from '../activity/activities'
import { sendMail } from '../mail/mail'
import { allTaken, buy } from '../shop/limits'

interface Pass {
  configTid: number
  /** Experience lies among the money and is never spent; what was there before doesn't count. */
  from: number
  /**
   * Levels whose reward was taken, the free and the paid one noted apart.
   */
  baseGot: number[]
  advanceGot: number[]
  /**
   * 0 until something is bought, then 1 or 2. Any value above 0 opens the paid rewards.
   */
  activeType: number
  /** Boxes of the overflow that were claimed. */
  boxes: number
}

const { WarOrder } = FuncId
const SHOP = 'pass'
/**
 * The running total in the bag, across all passes; only the difference to `from` belongs to the
 * current one.
 */
const expOf = (role: Role) => countOf(role, ItemType.Wealth, money.passExp)

const passOf = (role: Role, now: number) =>
  runOf<Pass>(role, WarOrder, now, ({ configTid }) => {
    beginTasks(role, WarOrder)
    beginTasks(role, WarOrder, tidsOf(configTid, DAILY))
    // Starting at the present total makes the earned experience 0, whatever earlier passes left
    // behind.
    return { configTid, from: expOf(role), baseGot: [], advanceGot: [], activeType: 0, boxes: 0 }
  })

const DAILY = 1
function tidsOf(configTid: number, only?: number): number[] {
  const { taskGroup } = rowOf(TplType.WarOrder, configTid)
  // Without `only` all tasks of the group pass; with it, just those of that type.
  const rows = rowsOf(TplType.WarOrderTask).filter(({ group, type }) => group === taskGroup && (!only || type === only))
  return rows.map(({ taskId }) => taskId)
}

function levelsOf({ configTid }: Pass): PassLevelRow[] {
  const { levelGroup } = rowOf(TplType.WarOrder, configTid)
  return rowsOf(TplType.WarOrderLevel).filter(({ group }) => group === levelGroup)
}

/** How far the player is. */
function standing(role: Role, pass: Pass) {
  // An example: `from` is 500, the player holds 1850, the last level needs 1000, a box costs 100
  // and one was claimed. Earned are 1350, of which 1000 count for levels. The overflow is 1350 -
  // 1000 - 100 = 250, which makes 2 boxes waiting and leaves 50 towards the next.
  const { extraExp } = rowOf(TplType.WarOrder, pass.configTid)
  const levels = levelsOf(pass)
  const earned = expOf(role) - pass.from
  // Relies on the level rows being in rising order and on there being at least one.
  const exp = Math.min(earned, levels.at(-1)!.totalExp)
  const overFlowExp = earned - exp - pass.boxes * extraExp
  // Claimed levels are included; `takeLevels` is what leaves them out.
  const reached = levels.filter(({ totalExp }) => totalExp <= exp)
  return {
    exp,
    overFlowExp,
    reached,
    full: reached.length === levels.length,
    boxes: Math.floor(overFlowExp / extraExp),
  }
}

/** Takes what waits at these levels. */
const takeLevels = ({ baseGot, advanceGot, activeType }: Pass, rows: readonly PassLevelRow[]): ItemRecord[] =>
  rows.flatMap(({ level, baseRwd, adReward }) => {
    // Marks and collects in one go, so whoever calls this must hand out the items that it returns.
    const items: ItemRecord[] = []
    if (!baseGot.includes(level)) {
      baseGot.push(level)
      items.push(...parseItems(baseRwd))
    }
    // Independent of the free reward: a player who pays late still gets the paid part of levels
    // whose free part was taken long ago.
    if (activeType && !advanceGot.includes(level)) {
      advanceGot.push(level)
      items.push(...parseItems(adReward))
    }
    return items
  })

function takeBoxes(pass: Pass, boxes: number): ItemRecord[] {
  // Boxes are for those who paid. Nothing is marked if none is waiting.
  if (!pass.activeType || boxes < 1) return []
  // Raising the number claimed lowers the overflow in `standing` by the same number of boxes.
  pass.boxes += boxes
  return parseItems(rowOf(TplType.WarOrder, pass.configTid).extraRwd, boxes)
}

/** What finished tasks would have brought counts, also when nobody claimed it. Tasks bring nothing but experience. */
function credit(role: Role, pass: Pass, tids: readonly number[]): void {
  // Lowers the starting point instead of adding experience to the bag. With 800 held and `from` at
  // 500, a task worth 50 moves `from` to 450, and the earned experience grows from 300 to 350.
  for (const { num = 0 } of takeReached(role, WarOrder, tids)) pass.from -= num
}

/** Whoever paid has the pass, whatever level opens it for the others. */
const mayClaim = (player: Pick<Player, 'role' | 'world'>, { activeType }: Pass): boolean =>
  activeType > 0 || isOpen(player, WarOrder)

const sendRest: ActivityPlan['ended'] = (role, state, world) => {
  const pass = state as Pass
  // Has to come before `standing`, as finished but unclaimed tasks may lift the player over
  // another level.
  credit(role, pass, tidsOf(pass.configTid))
  if (!mayClaim({ role, world }, pass)) return
  const { reached, boxes } = standing(role, pass)
  // Levels and boxes already claimed are marked in the state, so the mail holds only the rest.
  const items = [...takeLevels(pass, reached), ...takeBoxes(pass, boxes)]
  if (items.length) sendMail(world, role, { title: '战令', text: '这一期战令到点了。你没端走的，都在这儿。', items })
}

// ---- what the client hears -----------------------------------------------------------------------

function levelOf(role: Role, pass: Pass): PassLevel {
  const { exp, overFlowExp, boxes } = standing(role, pass)
  const { baseGot, advanceGot, activeType } = pass
  // `gotBox` is true only if boxes were claimed and none is waiting; the next full box turns it
  // false again.
  return { exp, baseGot, advanceGot, activeType, overFlowExp, gotBox: pass.boxes > 0 && boxes < 1 }
}

const mallOf = (role: Role) => ({
  items: Object.entries(allTaken(role, SHOP)).map(([tid, buyNum]) => ({ tid: Number(tid), buyNum })),
})

/** The levels that each client was told last. */
const told = new WeakMap<object, string>()

function recordFor(player: Player): PassRecord[] {
  const { role } = player
  const run = passOf(role, player.now())
  if (!run) return []
  const level = levelOf(role, run.state)
  // Remembered here as well, so `tellLevel` doesn't repeat what the full record just said.
  told.set(player, JSON.stringify(level))
  return [{ base: run.base, level, mall: mallOf(role) }]
}

/** Experience comes from many sides. */
function tellLevel(player: Player): void {
  // Players who haven't received a full record yet are passed over; the level alone would tell
  // their client nothing about the run.
  const run = told.has(player) && passOf(player.role, player.now())
  if (!run) return
  const level = levelOf(player.role, run.state)
  if (told.get(player) === JSON.stringify(level)) return
  told.set(player, JSON.stringify(level))
  player.send(MsgSrvWarOrder.WarOrderLevelResp, { level })
}

// ---- what the player asks ------------------------------------------------------------------------

function openPass(player: Player) {
  // Null both when no run is on and when the player may not claim yet; callers refuse either way.
  const run = passOf(player.role, player.now())
  return run && mayClaim(player, run.state) ? run : null
}

function claim(player: Player, take: (pass: Pass, now: ReturnType<typeof standing>) => ItemRecord[]): void {
  const pass = openPass(player)?.state
  // `take` changes the pass, so its items must reach the player in the same call. An empty result
  // means that nothing was marked.
  const items = pass ? take(pass, standing(player.role, pass)) : []
  if (items.length) reward(player, sumItems(items))
  else refuse(player, refusals.nothingToClaim)
}

function buyLevels(player: Player, num: number): void {
  const run = openPass(player)
  // `num` comes from the client and must be a proper count before anything is computed with it.
  if (!run || !isCount(num)) return void refuse(player)
  const { limitBuyDay, levelCost, expPerLevel } = rowOf(TplType.WarOrder, run.base.configTid)
  const level = standing(player.role, run.state).reached.length
  // Levels are sold only in the last days of a run. With a `limitBuyDay` of 7, a player with 10
  // days left is refused.
  const early = run.base.endTime - player.now() > limitBuyDay * DAY
  // Can't go past the last level: with 48 of 50 reached, 2 more are possible and 3 are not.
  if (early || level + num > levelsOf(run.state).length) return void refuse(player)
  // Buys experience, not levels as such. What was already earned towards the next level is kept,
  // and `standing` finds the new levels from the total.
  if (pay(player, levelCost, num)) give(player, gain({ passExp: num * expPerLevel }))
}

function exchange(player: Player, tid: number, num: number): void {
  const run = openPass(player)
  // Without a run the fields are undefined; the check for `run` below ends the request before they
  // are used.
  const { shopGroup, shopExpItem, tokenId } = run ? rowOf(TplType.WarOrder, run.base.configTid) : {}
  const goods = rowsOf(TplType.WarOrderShop).find(({ id, group }) => id === tid && group === shopGroup)
  if (!run || !goods) return void refuse(player, refusals.soldOut)
  const fame = countOf(player.role, ItemType.Wealth, shopExpItem!)
  // The shop level is a threshold: this amount must be held but isn't spent. The price is paid in
  // the token named below.
  if (fame < rowOf(TplType.WarOrderShopLevel, goods.shopLevel).totalExp) return void refuse(player, refusals.notYet)
  // Put into the form that the shop's `buy` expects, so limits by day or for good are counted
  // under the same shop name that `mallOf` reads.
  const offer = {
    shop: SHOP,
    id: tid,
    goods: goods.goods,
    price: `${ItemType.Prop}:${tokenId}:${goods.price}`,
    limit: goods.limit,
    period: goods.isDaily ? 'day' : 'ever',
  } as const
  if (buy(player, offer, num)) player.send(MsgSrvWarOrder.WarOrderMallResp, { mall: mallOf(player.role) })
}

/** Levels that tasks reach, with rewards for everybody and more for those who pay. */
export const battlePass: Feature = {
  activities: [{ funcId: WarOrder, configTids: passConfigs, days: PASS_DAYS, shop: SHOP, ended: sendRest }],
  taskGroups: [
    {
      funcId: WarOrder,
      tids: ({ runs }) => {
        // Reads the stored run directly instead of through `passOf`, so listing the tasks can't
        // begin a run.
        const pass = runs[WarOrder]?.state as Pass | undefined
        return pass ? tidsOf(pass.configTid) : []
      },
    },
  ],
  newDay: role => {
    const pass = role.runs[WarOrder]?.state as Pass | undefined
    if (!pass) return
    const daily = tidsOf(pass.configTid, DAILY)
    // Before the renewal, which starts the daily tasks over: finished ones that nobody claimed
    // would otherwise lose their experience.
    credit(role, pass, daily)
    renewTasks(role, WarOrder, daily)
  },
  enter: player => player.send(MsgSrvWarOrder.AllWarOrderResp, { list: recordFor(player) }),
  settled: tellLevel,
  sells: (itemTid, role, now) => {
    const run = passOf(role, now)
    if (!run) return undefined
    const { basePayId, adPayId, balanceId } = rowOf(TplType.WarOrder, run.base.configTid)
    /** What must have been bought before, and what the player has afterwards. */
    const step = new Map([
      [basePayId, [0, 1]],
      [adPayId, [0, 2]],
      [balanceId, [1, 2]],
    ]).get(itemTid)
    // Items that don't belong to the current pass are left to others.
    if (!step) return undefined
    const { exp, rwd } = rowOf(TplType.WarOrderCharge, itemTid)
    return {
      // One at a time, and only from the fitting step. From 0 the player can go to 1 or straight
      // to 2, and from 1 only the balance leads to 2, so nothing can be bought twice.
      mayBuy: (_role, num) => num === 1 && run.state.activeType === step[0],
      deliver: player => {
        // The step is stored first, then come the experience and the goods of the purchase. Paid
        // rewards of levels already reached are not handed out here but wait to be claimed.
        run.state.activeType = step[1]!
        give(player, gain({ passExp: exp ?? 0 }))
        reward(player, rwd)
      },
    }
  },
  handlers: {
    [MsgSrvWarOrder.WarOrderReq]: player => {
      const [data] = recordFor(player)
      if (data) player.send(MsgSrvWarOrder.WarOrderResp, { data })
      else refuse(player)
    },
    // A level that isn't reached filters down to no rows, which `claim` answers with a refusal.
    [MsgSrvWarOrder.WarOrderGetLevelRwdReq]: (player, { level }) =>
      claim(player, (pass, { reached }) =>
        takeLevels(
          pass,
          reached.filter(row => row.level === level),
        ),
      ),
    [MsgSrvWarOrder.WarOrderBatchGotReq]: player => claim(player, (pass, { reached }) => takeLevels(pass, reached)),
    // Takes all waiting boxes at once.
    [MsgSrvWarOrder.WarOrderGetBoxReq]: player => claim(player, (pass, { boxes }) => takeBoxes(pass, boxes)),
    [MsgSrvWarOrder.WarOrderBuyExpReq]: (player, { num }) => buyLevels(player, num),
    [MsgSrvWarOrder.WarOrderMallBuyReq]: (player, { tid, num }) => exchange(player, tid, num),
  },
}
