/*
 * Sells daily gifts during the runs of an activity, singly or as one bundle, and gives one gift
 * away per run. The state comes from `runFor`, which supplies the starting values; without a run
 * nothing is sent or sold. A purchase goes from `sells` to `deliver`, which adds fragments of the
 * wished hero to the gift's own items and marks the gift as bought for today.
 */
import type { HeroCheapGiftRow } from '#game/base/data/store/rows'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { cheapConfigs, wishFragments } from '../../../content/tables/store/heroCheap'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import { runOf } from '../activity/activities'

interface Run {
  free: boolean
  /** Gifts of today. */
  bought: Record<number, boolean>
  wish: number
}

/**
 * Stands in the `pay` column of the gift that is claimed instead of bought.
 */
const FREE = -1

const runFor = (role: Role, now: number) =>
  runOf<Run>(role, FuncId.HeroCheap, now, () => ({
    free: false,
    bought: {},
    wish: rowsOf(TplType.heroCheapChoose)[0]!.hero,
  }))

const giftsOf = (configTid: number) =>
  rowsOf(TplType.heroCheapGiftBase).filter(({ activity }) => activity === configTid)
const paidOf = (configTid: number) => giftsOf(configTid).filter(({ pay }) => pay !== FREE)

function tell({ role, send, now }: Player): void {
  const run = runFor(role, now())
  if (!run) return
  const { free, bought, wish } = run.state
  send(MsgSrvStore.HeroCheapRec, { data: { base: run.base, freeGift: free, map: bought, wishFragID: wish } })
}

/** Gifts with fragments of the hero that the player wishes for. */
function deliver(player: Player, run: Run, gifts: readonly HeroCheapGiftRow[], all: readonly HeroCheapGiftRow[]): void {
  // The number of fragments goes by a gift's place among all paid ones, not among those bought
  // now: the second gets `wishFragments[1]`, alone or in the bundle. `all` must therefore be the
  // full list in table order.
  reward(
    player,
    gifts.flatMap(gift => [
      { type: ItemType.Frag, tid: run.wish, num: wishFragments[all.indexOf(gift)]! },
      ...parseItems(gift.award),
    ]),
  )
  for (const { id } of gifts) run.bought[id] = true
  tell(player)
}

export const heroDiscount: Feature = {
  activities: [{ funcId: FuncId.HeroCheap, configTids: cheapConfigs, days: 7, every: 14 }],
  newDay: role => {
    const state = role.runs[FuncId.HeroCheap]?.state as Run | undefined
    // `free` isn't reset, so the free gift comes once per run; `wish` stays too.
    if (state) state.bought = {}
  },
  enter: tell,
  sells: (itemTid, role, now) => {
    const run = runFor(role, now)
    if (!run) return
    const { base, state } = run
    const all = paidOf(base.configTid)
    const bundle = findRow(TplType.heroCheapPayAll, base.configTid)?.pay === itemTid
    const gifts = bundle ? all : all.filter(({ pay }) => pay === itemTid)
    if (!gifts.length) return
    return {
      // A single gift bought today blocks the bundle, and the bundle marks its gifts, which then
      // can't be bought singly that day.
      mayBuy: (_role, num) => num === 1 && !gifts.some(({ id }) => state.bought[id]),
      deliver: player => deliver(player, state, gifts, all),
    }
  },
  handlers: {
    [MsgSrvStore.HeroCheapSetHero]: (player, { wishID }) => {
      const run = runFor(player.role, player.now())
      if (!run || !rowsOf(TplType.heroCheapChoose).some(({ hero }) => hero === wishID))
        return void refuse(player, refusals.soldOut)
      run.state.wish = wishID
      tell(player)
    },
    [MsgSrvStore.HeroCheapGetFree]: player => {
      const run = runFor(player.role, player.now())
      const gift = run && giftsOf(run.base.configTid).find(({ pay }) => pay === FREE)
      // Without a run `gift` is undefined as well, so this check covers both cases.
      if (!gift || run.state.free) return void refuse(player, refusals.nothingToClaim)
      run.state.free = true
      reward(player, gift.award)
      tell(player)
    },
  },
}
