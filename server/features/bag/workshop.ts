/*
 * Draws spices for free, for material or for gold, and keeps the resulting reward ids in a limited
 * bag until they are sold or taken out. A draw is planned from the free slots, the day's counters
 * and what the player can pay; only after payment do the counters, the grade in pos, the history
 * and the bag change. The grade carries over from one draw to the next and decides both the price
 * and the group of rewards. Selling and taking out turn ids into items and empty the bag before
 * the reward is given.
 */
import type { WorkshopNews } from '#game/base/data/spices/SpicesMakingData'
import { MsgSrvSpicesMaking } from '#game/base/msg/MsgDef'
import {
  type DrawPlan,
  freeDraws,
  goldDraws,
  planDraws,
  type WorkshopRecord,
  workshopSlots,
} from '#game/base/rules/workshop'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/bag/spices/making/messages'
import { propIds } from '../../../content/goods'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import { workshopRefusals } from '../../../content/tables/workshop'
import { type Dice, freshDice } from '../../battle/dice'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { parseItems, sumItems } from '../../goods/items'
import { countOf } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { findRow, rowOf, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { pickWeighted } from '../heroCall/draws'
import { hasPrivilege, Privileged } from '../store/privileges'

/**
 * The name is left out because newsOf adds it from the role when the news is read; `at` serves to
 * sort the draws of different roles.
 */
interface Draw extends Omit<WorkshopNews, 'name'> {
  at: number
}

declare module '../../feature' {
  interface Role {
    /**
     * The history is kept as full draws instead of the logs of the record; tell turns them back
     * into plain reward ids.
     */
    workshop: Omit<WorkshopRecord, 'logs'> & { draws: Draw[] }
  }
}

/**
 * Bounds both the history of one role and the common news.
 */
const LOGS = 20

const rewardOf = (id: number) => rowOf(TplType.SpicesMakingReward, id).reward

/** Draws as the preview shows the odds; the grade rises by luck, or begins anew. */
export function drawSpice(dice: Dice, grade: number): { rewardId: number; next: number } {
  const { group } = rowOf(TplType.SpicesMaking, grade)
  const offered = rowsOf(TplType.SpicesMakingReward).filter(row => row.group === group)
  const { id } = pickWeighted(dice, offered, ({ showweight }) => showweight)
  // From grade 3 the next draw is made at 4 if the chance comes up, and at 1 otherwise.
  return { rewardId: id, next: dice.chance(rowOf(TplType.SpicesMakingQuaChange, grade).up) ? grade + 1 : 1 }
}

function tell({ role, send }: Player): void {
  // Taking draws out keeps the times and grades of the history from being sent, and the bag is
  // copied so that the message doesn't share the role's array.
  const { draws, ...record } = role.workshop
  const data = { ...record, tempItems: [...record.tempItems], logs: draws.map(({ rewardId }) => rewardId) }
  send(MsgSrvSpicesMaking.SpicesMakingDataRec, { data })
}

function tellBag({ role, send }: Player): void {
  send(MsgSrvSpicesMaking.SpicesMakingBagChangeRec, { tempItems: [...role.workshop.tempItems] })
}

/** What `most` draws would take now. */
function plan({ role, now }: Player, most: number): DrawPlan {
  const { pos, tempItems, freeCallTime, m0CallTime } = role.workshop
  const { cost1, cost2 } = rowOf(TplType.SpicesMaking, pos)
  // How often the price can be met with what the role has: 7 pieces at 2 each give 3. A price
  // without a number counts as 1.
  const affordable = (price: string) => {
    const [{ type, tid, num = 1 }] = parseItems(price) as [{ type: number; tid: number; num?: number }]
    return Math.floor(countOf(role, type, tid) / num)
  }
  // With `most` at infinity the empty slots alone bound the first figure: 10 slots with 4 taken
  // leave 6.
  return planDraws({
    empty: Math.min(most, workshopSlots(worldTables) - tempItems.length),
    free: freeDraws(worldTables) - freeCallTime,
    gold: goldDraws(worldTables, hasPrivilege(role, Privileged.Workshop, now())) - m0CallTime,
    byMaterial: affordable(cost1),
    byGold: affordable(cost2),
  })
}

/** Answers the rewards, or null when nothing could be drawn. */
function draw(player: Player, most: number): number[] | null {
  const { role } = player
  const { workshop } = role
  const open = isOpen(player, FuncId.SpicesMaking)
  if (!open || workshop.tempItems.length >= workshopSlots(worldTables)) {
    refuse(player, open ? workshopRefusals.workshopFull : refusals.notYet)
    return null
  }
  const { free, material, gold, draws } = plan(player, most)
  // Read before the loop below moves the grade, so all draws of one request cost what the starting
  // grade costs, however far the grade rises or falls meanwhile.
  const { cost1, cost2 } = rowOf(TplType.SpicesMaking, workshop.pos)
  // Without means the material is asked for, which tells the player what is missing.
  const price = draws ? [...parseItems(cost1, material), ...parseItems(cost2, gold)] : parseItems(cost1)
  // Means that the plan doesn't use come out with a number of 0 and are dropped from the price.
  const paid = pay(
    player,
    price.filter(({ num }) => num),
  )
  // Nothing of the workshop has changed up to here, so a failed payment leaves the counters, grade
  // and bag as they were.
  if (!paid || !draws) return null
  // Only free and gold draws are counted against the day; draws for material are bounded by the
  // slots and the stock.
  workshop.freeCallTime += free
  workshop.m0CallTime += gold
  const dice = freshDice()
  // The draws run one after another, since each starts from the grade that the one before it left
  // in pos.
  const rewards = Array.from({ length: draws }, () => {
    const { rewardId, next } = drawSpice(dice, workshop.pos)
    // Has to come before pos is moved on, so that the entry shows the grade it was drawn at. The
    // newest stands first, and the oldest falls off the end.
    workshop.draws = [{ rewardId, pos: workshop.pos, at: player.now() }, ...workshop.draws].slice(0, LOGS)
    workshop.pos = next
    return rewardId
  })
  workshop.tempItems.push(...rewards)
  countDeed(role, 'spiceMaking', draws)
  return rewards
}

/** What a reward brings when it is sold right here; nothing but waste is. */
function salePrice(rewardId: number) {
  // Only the first item of a reward is looked at. An empty list means that it can't be sold here,
  // which sellDregs uses as its test.
  const [item] = parseItems(rewardOf(rewardId))
  return item && item.tid === propIds.spiceDregs ? parseItems(findRow(TplType.Prop, item.tid)?.sell, item.num) : []
}

function sellDregs(player: Player): void {
  const { workshop } = player.role
  const sold = workshop.tempItems.filter(id => salePrice(id).length)
  if (!sold.length) return void refuse(player, workshopRefusals.noDregs)
  // Drops every copy of a sold id. None is lost unpaid, as `sold` has one entry for each copy:
  // with ids 4, 4 and 9, where 4 is waste, both fours are paid and 9 stays.
  workshop.tempItems = workshop.tempItems.filter(id => !sold.includes(id))
  tellBag(player)
  reward(player, sumItems(sold.flatMap(salePrice)))
}

function takeOut(player: Player): void {
  const { workshop } = player.role
  if (!workshop.tempItems.length) return void refuse(player, workshopRefusals.workshopEmpty)
  // Worked out before the bag is emptied on the next step, because the ids in it are all that is
  // known of the rewards.
  const items = sumItems(workshop.tempItems.flatMap(id => parseItems(rewardOf(id))))
  workshop.tempItems = []
  tellBag(player)
  reward(player, items)
}

/** The latest draws of everybody. */
const newsOf = ({ world }: Player): WorkshopNews[] =>
  world.people
    .list()
    .flatMap(({ name, workshop }) => workshop.draws.map(entry => ({ name, ...entry })))
    .sort((a, b) => b.at - a.at)
    .slice(0, LOGS)
    .map(({ name, rewardId, pos }) => ({ rewardId, pos, name }))

function drawOne(player: Player): void {
  if (!draw(player, 1)) return
  tell(player)
  tellBag(player)
}

/** The results come first: the window lays them out one by one. */
function fill(player: Player): void {
  const rewardList = draw(player, Number.POSITIVE_INFINITY)
  if (!rewardList) return
  player.send(MsgSrvSpicesMaking.SpicesMakingAllPrayPerformRec, { rewardList })
  tell(player)
}

/** Draws spices into a bag of its own. */
export const workshop: Feature = {
  newRole: role => {
    role.workshop = { pos: 1, tempItems: [], freeCallTime: 0, m0CallTime: 0, draws: [] }
  },
  // Only the counters begin anew; the grade, the bag and the history last beyond the day.
  newDay: ({ workshop }) => {
    workshop.freeCallTime = workshop.m0CallTime = 0
  },
  clockBack: ({ workshop }, now) => noLater(now, 'at', workshop.draws),
  grow: (role: Role, dice) => {
    // Roles below the level that opens the workshop get no history, so they don't turn up in the
    // news.
    if (role.player.level < rowOf(TplType.FuncOpen, FuncId.SpicesMaking).level!) return
    const pos = dice.pick([1, 2, 3, 4, 5], 1)[0]!
    // Gives the role one past draw, dated to its creation. The grade it would lead to is dropped,
    // and the role's own pos and bag stay untouched.
    role.workshop.draws = [{ pos, rewardId: drawSpice(dice, pos).rewardId, at: role.createTime }]
  },
  handlers: {
    [MsgSrvSpicesMaking.SpicesMakingPrayPerformReq]: drawOne,
    [MsgSrvSpicesMaking.SpicesMakingAllPrayPerformReq]: fill,
    [MsgSrvSpicesMaking.SpicesMakingOneForSalecReq]: sellDregs,
    [MsgSrvSpicesMaking.SpicesMakingReceivecReq]: takeOut,
    [MsgSrvSpicesMaking.SpicesMakingAllRecordReq]: player => {
      player.send(MsgSrvSpicesMaking.SpicesMakingAllRecordRec, { logs: newsOf(player) })
    },
  },
  enter: tell,
}
