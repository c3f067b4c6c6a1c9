/*
 * Keeps wealth and props as stacks in the role's items and tells the client about changes. Items
 * enter through give, which adds to a stack or, for the leader's experience, raises the level; a
 * higher level pays rewards that go through give again. On entering, the client receives the full
 * list of both kinds, and after that just new stacks and changed numbers.
 */
import { randomUUID } from 'node:crypto'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvBag, MsgSrvNotice, MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type {} from '#game/play/notice/messages'
import '../../content/tables/leader'
import type { Feature, Player, Role } from '../feature'
import { findRow, rowOf } from '../rows'

/**
 * An item in the bag has its uid and num filled in, whereas a plain record may lack them.
 */
type OwnedItem = Required<ItemRecord>

declare module '../feature' {
  interface Role {
    items: OwnedItem[]
  }
}

const LEVEL_UP_TOAST = 904029

/** Kinds that are stacks of one number, and the messages that speak of them. */
const stacks: Record<number, { init: typeof MsgSrvBag.WealthInitRec; added: typeof MsgSrvBag.WealthNewRec }> = {
  [ItemType.Wealth]: { init: MsgSrvBag.WealthInitRec, added: MsgSrvBag.WealthNewRec },
  [ItemType.Prop]: { init: MsgSrvBag.PropInitRec as never, added: MsgSrvBag.PropNewRec as never },
}

/** "0:0:500#3:100001:3" */
export const parseItems = (text: string): ItemRecord[] =>
  text.split('#').map(entry => {
    // Missing parts are filled in, so "3:100001" means one piece.
    const [type = 0, tid = 0, num = 1] = entry.split(':').map(Number)
    return { type, tid, num }
  })

const owned = (role: Role, type: number) => role.items.filter(item => item.type === type)

/** Puts items into the player's bag. Experience of the leader counts at once. */
export function give(player: Player, items: readonly ItemRecord[]): void {
  for (const { type, tid, num = 1 } of items) {
    if (type === ItemType.Wealth && tid === WealthType.W3) gainExp(player, num)
    else if (stacks[type]) addToStack(player, type, tid, num)
  }
}

/** The same, with a window that shows what came. */
export function reward(player: Player, items: readonly ItemRecord[]): void {
  // The window is sent before the changes to the bag.
  player.send(MsgSrvNotice.RwdRec, { reward: { items } })
  give(player, items)
}

/**
 * There is one stack for a type and tid. A known stack is reported with its new total, not with
 * the amount added: 5 more on 20 sends 25.
 */
function addToStack(player: Player, type: number, tid: number, num: number): void {
  const known = player.role.items.find(item => item.type === type && item.tid === tid)
  if (known) {
    known.num += num
    player.send(MsgSrvBag.ChangeNumRec, { type, changes: [{ uid: known.uid, num: known.num }] })
    return
  }
  const item = { type, tid, num, uid: randomUUID() }
  player.role.items.push(item)
  // The message gets a copy, so later changes to the stack do not reach into it.
  player.send(stacks[type]!.added, { list: [{ ...item }] })
}

/**
 * Experience is spent level by level and the rest is kept. If levels 1 and 2 need 100 and 150, a
 * leader at level 1 with 40 who gains 230 has 270, pays both and stands at level 3 with 20.
 */
function gainExp(player: Player, amount: number): void {
  const state = player.role.player
  const before = state.level
  // The grade sets the highest level. Experience beyond it still adds up and counts once the grade
  // allows more.
  const top = rowOf(TplType.MasterGrade, state.grade).nextLV
  state.exp += amount
  for (
    let needed = expAt(before);
    state.level < top && needed > 0 && state.exp >= needed;
    needed = expAt(state.level)
  ) {
    state.exp -= needed
    state.level++
  }
  player.send(MsgSrvPlayer.LvExpChangeRec, { exp: state.exp, level: state.level })
  if (state.level === before) return
  player.send(MsgSrvNotice.ToastRec, { contentId: LEVEL_UP_TOAST })
  // Rewards belong to the levels left behind: going from 3 to 5 pays the rows of 3 and 4. The
  // toast above appears once, however many levels were gained.
  for (let passed = before; passed < state.level; passed++)
    give(player, parseItems(String(rowOf(TplType.MasterUpGrade, passed).upRwd)))
}

/** What it takes to leave a level; -1 for the last one. */
const expAt = (level: number) => findRow(TplType.MasterUpGrade, level)?.exp ?? -1

/** What the player owns, as far as it is a number: money and props. */
export const bag: Feature = {
  newRole: role => {
    role.items = []
  },
  enter: player => {
    // Object keys are strings, so the type is turned back into a number before items are compared
    // with it.
    for (const [type, { init }] of Object.entries(stacks))
      player.send(init, { data: { capacity: 0, expandTimes: 0, list: owned(player.role, Number(type)) } })
  },
}
