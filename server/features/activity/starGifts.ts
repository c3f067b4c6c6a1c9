import type { ItemsCell } from '#game/base/data/rows/cells'
import { TplType } from '#game/base/tpl/TplType'
import type { ActivityBase } from '#game/play/activity/messages'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { type Items, parseItems } from '../../goods/items'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowOf } from '../../rows'
import { type Letter, sendMail } from '../mail/mail'
import { allTaken, buy, type Offer, soldLimited } from '../shop/limits'
import { type ActivityPlan, runOf } from './activities'

/** What a star of a hero brings. */
interface StarRow {
  /** The hero at that star. */
  id: number
  free: ItemsCell
  count?: number | null
  /** 0 free, 1 for items, 2 for real money. */
  type: number
  pay?: number | null
  cost?: ItemsCell
}

export interface StarRun {
  configTid: number
  /** Rows that the player reached while it runs, also with heroes that have left since, and those that were claimed. */
  reached: number[]
  got: number[]
  /** What the player chose, by row and place. */
  chosen: Record<number, Record<number, string>>
}

interface StarPlan<Row extends StarRow> extends Omit<ActivityPlan, 'ended'> {
  rows(configTid: number): readonly Row[]
  /** What is in a pack; null while the player has to choose. */
  pack(row: Row, run: StarRun): Items | null
  letter: Pick<Letter, 'title' | 'text'>
  tell(player: Player, base: ActivityBase, run: StarRun, bought: Record<number, number>): void
}

const MONEY = 2

/** Of each character that the player has. */
function bestStars({ heroes }: Role): Map<number, number> {
  const best = new Map<number, number>()
  for (const { tid } of heroes) {
    const { protoId, star } = rowOf(TplType.Hero, tid)
    if (star > (best.get(protoId) ?? 0)) best.set(protoId, star)
  }
  return best
}

/** An activity that rewards the stars of heroes: something free for each, and a pack to buy. */
export function starGifts<Row extends StarRow>(plan: StarPlan<Row>) {
  const { rows, pack, letter, tell: send, ...times } = plan
  const { funcId } = times
  const shop = `stars ${funcId}`
  const openRun = (role: Role, now: number) =>
    runOf<StarRun>(role, funcId, now, ({ configTid }) => ({ configTid, reached: [], got: [], chosen: {} }))

  /** Answers whether another star was reached. */
  function look(role: Role, run: StarRun): boolean {
    const ahead = rows(run.configTid).filter(({ id }) => !run.reached.includes(id))
    if (!ahead.length) return false
    const best = bestStars(role)
    const fresh = ahead.filter(({ id }) => {
      const { protoId, star } = rowOf(TplType.Hero, id)
      return (best.get(protoId) ?? 0) >= star
    })
    run.reached.push(...fresh.map(({ id }) => id))
    return fresh.length > 0
  }

  function tell(player: Player): void {
    const run = openRun(player.role, player.now())
    if (run) send(player, run.base, run.state, allTaken(player.role, shop))
  }

  const offerOf = ({ id, count, type, cost }: Row, goods: Items): Offer => ({
    shop,
    id,
    goods,
    price: type === 0 ? null : cost,
    limit: count,
    period: 'ever',
  })

  /** A pack that may be had now; null while the player has to fill it, undefined when there is none. */
  function packFor(role: Role, now: number, fits: (row: Row) => boolean): Offer | null | undefined {
    const state = openRun(role, now)?.state
    const row = state && rows(state.configTid).find(row => state.reached.includes(row.id) && fits(row))
    if (!row) return undefined
    const goods = pack(row, state)
    return goods === null ? null : offerOf(row, goods)
  }

  const ended: ActivityPlan['ended'] = (role, state, world) => {
    if (!isOpen({ role, world }, funcId)) return
    const { configTid, reached, got } = state as StarRun
    const left = rows(configTid).filter(({ id }) => reached.includes(id) && !got.includes(id))
    const items = left.flatMap(({ free }) => parseItems(free))
    got.push(...left.map(({ id }) => id))
    if (items.length) sendMail(world, role, { ...letter, items })
  }

  const feature = {
    activities: [{ ...times, shop, ended }],
    enter: player => {
      const run = openRun(player.role, player.now())
      if (run) look(player.role, run.state)
      tell(player)
    },
    settled: player => {
      const run = openRun(player.role, player.now())
      if (run && look(player.role, run.state)) tell(player)
    },
    sells: (itemTid, role, now) => {
      const offer = packFor(role, now, ({ type, pay }) => type === MONEY && pay === itemTid)
      if (offer === null) return { mayBuy: () => false, refusal: refusals.packUnfilled, deliver: () => {} }
      return offer && soldLimited(offer, tell)
    },
  } satisfies Feature

  return {
    feature,
    tell,
    /** The run of somebody who may take part. */
    runFor: (player: Player): StarRun | null =>
      isOpen(player, funcId) ? (openRun(player.role, player.now())?.state ?? null) : null,
    claim(player: Player, tid: number): void {
      const run = isOpen(player, funcId) ? openRun(player.role, player.now())?.state : null
      const row = run && rows(run.configTid).find(({ id }) => id === tid)
      if (!row || !run.reached.includes(tid) || run.got.includes(tid))
        return void refuse(player, refusals.nothingToClaim)
      run.got.push(tid)
      reward(player, row.free)
      tell(player)
    },
    buy(player: Player, tid: number, num = 1): void {
      const fits = ({ id, type }: Row) => id === tid && type !== MONEY
      const offer = isOpen(player, funcId) ? packFor(player.role, player.now(), fits) : undefined
      if (!offer) return void refuse(player, offer === null ? refusals.packUnfilled : refusals.soldOut)
      if (buy(player, offer, num)) tell(player)
    },
  }
}
