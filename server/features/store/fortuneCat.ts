/*
 * Runs a draw for wealth with a random multiplier, a daily allowance and a bar of awards that
 * fills over many draws. A draw checks the allowance, pays if no free one is left, and updates
 * `role.cat`, whose `times` decides what `claim` may hand out. Both end in `tell`, which notes the
 * VIP level it was computed for, so that `settled` can notice a change.
 */
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type { CoincatDrawn, Flags } from '#game/play/store/messages'
import { catDraws, catLuck, VIP_DRAW } from '../../../content/tables/store/cat'
import '../../../content/tables/vip'
import { refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import { dayOf, startOfDay } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { give, reward } from '../../goods/bag'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, rowOf, rowsOf } from '../../rows'

declare module '../../feature' {
  interface Role {
    cat: {
      /** Today's draws by kind, free ones first. */
      drawn: Record<number, number>
      today: number
      times: number
      turn: number
      got: Flags
      /** The latest first. */
      records: CoincatDrawn[]
    }
  }
}

/** Draws that fill the bar once. */
const ROUND = 24
const RECORDS = 30

function limitsOf({ player }: Role, id: number) {
  const { free, paid } = catDraws[id]!
  const more = id === VIP_DRAW ? (rowOf(TplType.VipPrivilege, player.vip).goldPointingAdd ?? 0) : 0
  return { free, paid: paid + more }
}

const toldLevels = new WeakMap<Player, number>()

function tell(player: Player): void {
  const { role, send, now } = player
  const { cat } = role
  toldLevels.set(player, role.player.vip)
  const nextRefreshTime = startOfDay(dayOf(now()) + 1)
  const items = Object.keys(catDraws).map(id => {
    const { free, paid } = limitsOf(role, Number(id))
    const drawn = cat.drawn[Number(id)] ?? 0
    // With 2 free, 5 paid and 3 drawn, 4 are left: no free ones and 4 paid. With 1 drawn, 6 are
    // left, but one of them is free, so the paid count stops at 5.
    const left = free + paid - drawn
    return [id, { freeTimes: Math.max(0, free - drawn), payTimes: Math.min(paid, left), nextRefreshTime }]
  })
  const { today: todayNum, times, turn, got: gotMap } = cat
  send(MsgSrvStore.CoincatBaseInfoRec, { data: { items: Object.fromEntries(items), todayNum, times, turn, gotMap } })
}

function luck(): number {
  // The roll is scaled to the sum of the weights and loses one weight after the other; the entry
  // that takes it below zero wins. Weights 50, 30 and 20 with a roll of 60: 10 remain after the
  // first, -20 after the second, which is picked.
  let roll = freshDice().roll() * catLuck.reduce((sum, [, weight]) => sum + weight, 0)
  return (catLuck.find(([, weight]) => (roll -= weight) < 0) ?? catLuck[0])[0]
}

function draw(player: Player, id: number): void {
  const { cat } = player.role
  const row = findRow(TplType.coincatBase, id)
  if (!row) return void refuse(player)
  const limits = limitsOf(player.role, row.id)
  const drawn = cat.drawn[id] ?? 0
  const free = drawn < limits.free
  const { cost, coin } = row
  if (drawn >= limits.free + limits.paid) return void refuse(player, refusals.noAttempts)
  // Payment is the last step that can refuse, so nothing in `cat` has changed when it fails.
  if (!free && !pay(player, cost)) return
  const scale = luck()
  const num = coin * scale
  cat.drawn[id] = drawn + 1
  cat.times++
  cat.today += num
  cat.records = [{ id, free, scale, num }, ...cat.records].slice(0, RECORDS)
  const items = [{ type: ItemType.Wealth, tid: WealthType.W0, num }]
  give(player, items)
  tell(player)
  player.send(MsgSrvStore.CoincatResultRec, { reward: { items } })
}

function claim(player: Player, id: number): void {
  const { cat } = player.role
  const row = findRow(TplType.coincatAward, id)
  // Draws of closed rounds are subtracted: 30 draws with `turn` 1 leave 6, enough for an award
  // whose `count` is 6 or less.
  if (!row || cat.got[id] || cat.times - cat.turn * ROUND < row.count)
    return void refuse(player, refusals.nothingToClaim)
  cat.got[id] = true
  reward(player, row.award)
  // What was drawn beyond the round counts for the next.
  if (rowsOf(TplType.coincatAward).every(({ id }) => cat.got[id])) {
    cat.turn++
    cat.got = {}
  }
  tell(player)
}

/** A cat that calls gold from the sky. */
export const fortuneCat: Feature = {
  newRole: role => {
    role.cat = { drawn: {}, today: 0, times: 0, turn: 0, got: {}, records: [] }
  },
  // `times`, `turn`, `got` and the records outlive the day, so the bar keeps its progress.
  newDay: ({ cat }) => {
    Object.assign(cat, { drawn: {}, today: 0 })
  },
  enter: tell,
  settled: player => {
    if (player.playing && toldLevels.get(player) !== player.role.player.vip) tell(player)
  },
  handlers: {
    [MsgSrvStore.CoincatReq]: (player, { tid }) => draw(player, tid),
    [MsgSrvStore.CoincatProgressReq]: (player, { tid }) => claim(player, tid),
    [MsgSrvStore.CoincatRecordReq]: ({ role, send }) =>
      send(MsgSrvStore.CoincatRecordRec, { records: role.cat.records }),
  },
}
