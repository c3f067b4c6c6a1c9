/*
 * Runs a savings event in which a day's payments can fill one stage. The payment hook adds fen to
 * today's sum and puts the current stage's row id into ready once its price is reached. A claim
 * moves that id to claimed, gives the reward and mails the stored value. Only the day change moves
 * the stage forward, and it empties today's sum as well. When the event ends, ids still in ready
 * are mailed with value and reward together.
 */
import { MsgSrvActivity } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { STORAGE_DAYS, storageGroup } from '../../../content/tables/activities/valueStorage'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { give } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { whenOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowsOf } from '../../rows'
import type { World } from '../../world'
import { sendMail } from '../mail/mail'
import { type ActivityPlan, runOf } from './activities'

/**
 * The stage is an index into stages(), while ready and claimed hold row ids. An id stands in at
 * most one of the two lists.
 */
interface Savings {
  /** The stage that the player is at, from 0, and those that are paid for or claimed. */
  stage: number
  ready: number[]
  claimed: number[]
  /** In fen. */
  today: number
}

const { ValueStorage } = FuncId
/**
 * The order of these rows is the order of the stages, because savings.stage indexes this list.
 */
const stages = () => rowsOf(TplType.valueStorage).filter(({ group }) => group === storageGroup)

const savingsOf = (role: Role, now: number) =>
  runOf<Savings>(role, ValueStorage, now, () => ({ stage: 0, ready: [], claimed: [], today: 0 }))

/**
 * With rest set, the mail carries the reward besides the stored value. A claim passes false, since
 * it gives the reward straight to the bag. Without items no mail goes out.
 */
const sendSavings = (world: World, role: Role, ids: readonly number[], rest: boolean) => {
  const rows = stages().filter(({ id }) => ids.includes(id))
  const items = rows.flatMap(({ value, reward }) => [...parseItems(value), ...(rest ? parseItems(reward) : [])])
  if (items.length) sendMail(world, role, { title: '超值储存', text: '存下的都在这儿，数一数，一颗不少。', items })
}

const sendRest: ActivityPlan['ended'] = (role, state, world) => {
  const savings = state as Savings
  sendSavings(world, role, savings.ready, true)
  // The ids move over to claimed, so a second call would find ready empty and mail nothing.
  savings.claimed.push(...savings.ready)
  savings.ready = []
}

function tell({ role, now, send }: Player): void {
  const run = savingsOf(role, now())
  if (!run) return void send(MsgSrvActivity.ValueStorageRec, { rebateActivity: null })
  const { base, state } = run
  const flags = (id: number) => ({
    available: Number(state.ready.includes(id)),
    got: Number(state.claimed.includes(id)),
  })
  // At stage 2 this yields rows 0, 1 and 2, and the last of them is the current stage.
  const reached = stages().slice(0, state.stage + 1)
  send(MsgSrvActivity.ValueStorageRec, {
    rebateActivity: {
      base,
      endTime: base.endTime,
      group: storageGroup,
      id: reached.at(-1)!.id,
      todayPay: state.today,
      rebateItemMap: Object.fromEntries(reached.map(({ id }) => [id, flags(id)])),
    },
  })
}

function claim(player: Player, tid: number): void {
  const { role, world, send } = player
  const savings = savingsOf(role, player.now())?.state
  const row = savings?.ready.includes(tid) && stages().find(({ id }) => id === tid)
  if (!savings || !row) return void refuse(player, refusals.nothingToClaim)
  // The id leaves ready before anything is given, so a repeated request for it is refused.
  savings.ready = savings.ready.filter(id => id !== tid)
  savings.claimed.push(tid)
  const items = parseItems(row.reward)
  give(player, items)
  // The window shows the reward itself, when its coins have flown.
  send(MsgSrvActivity.ValueStorageRewardRec, { reward: { items } })
  sendSavings(world, role, [tid], false)
  tell(player)
}

/** Whoever pays enough on a day saves something up, and goes on to the next stage on the next day. */
export const valueStorage: Feature = {
  activities: [
    { funcId: ValueStorage, configTids: [storageGroup], days: STORAGE_DAYS, every: 14, after: 7, ended: sendRest },
  ],
  newDay: role => {
    const savings = role.runs[ValueStorage]?.state as Savings | undefined
    if (!savings) return
    const { id } = stages()[savings.stage]!
    const saved = savings.ready.includes(id) || savings.claimed.includes(id)
    // A stage that was not filled stays for another day, and the last stage stays for good.
    if (saved && savings.stage < stages().length - 1) savings.stage++
    savings.today = 0
  },
  enter: tell,
  paid: (player, fen) => {
    const savings = savingsOf(player.role, player.now())?.state
    if (!savings) return
    savings.today += fen
    const { id, money } = stages()[savings.stage]!
    // Claimed ids count too, or a further payment on the day of the claim would make the same
    // stage ready again.
    const saved = savings.ready.includes(id) || savings.claimed.includes(id)
    // The sum is in fen and money in units of 100 fen. With money at 6, payments of 200 and 400
    // fen reach 600 and fill the stage; anything above that is not carried over.
    if (!saved && savings.today >= money * 100) savings.ready.push(id)
    tell(player)
  },
  handlers: {
    [MsgSrvActivity.ValueStorageRewardReq]: whenOpen(ValueStorage, (player, { tid }) => claim(player, tid)),
  },
}
