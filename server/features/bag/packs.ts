/*
 * Opens packs and puts on decorations, which are both props in the bag. The use and choose
 * functions work out what the props hold; exchange then checks limits and room, takes the props
 * and gives the contents. Serial packs work differently: opening one leaves the prop in place, and
 * role.serialPacks remembers by uid the last stage given. That record is made when the bag is
 * settled, and a pack without one can't be opened.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { SERIAL_PACK, StageState, stageState } from '#game/base/rules/packs'
import { TplType } from '#game/base/tpl/TplType'
import { ItemType, PropType } from '#game/base/util/def/Type'
import type {} from '#game/play/bag/messages'
import '../../../content/tables/choices'
import { refusals } from '../../../content/tables/texts'
import { freshDice } from '../../battle/dice'
import type { Feature, Player, Role } from '../../feature'
import { numbersIn } from '../../given'
import { reward } from '../../goods/bag'
import { isCount, parseItems, sumItems } from '../../goods/items'
import { heroRoom } from '../../goods/leader'
import { itemsOf } from '../../goods/owned'
import { canPay, pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, rowsOf } from '../../rows'
import { activate } from '../space/decorations'

declare module '../../feature' {
  interface Role {
    /** Uses of the packs that may be used a few times only, by template. */
    packUses: Record<number, number>
    /** The last stage that each serial pack gave, by its uid. */
    serialPacks: Record<string, { tid: number }>
  }
}

/** Takes props from the bag for what they hold, unless there is no room for it or they were used too often. */
function exchange(player: Player, tid: number, num: number, gains: readonly ItemRecord[]): void {
  const { role } = player
  const price = [{ type: ItemType.Prop, tid, num }]
  // An item without a num counts as one hero.
  const heroes = gains.reduce((sum, item) => sum + (item.type === ItemType.Hero ? (item.num ?? 1) : 0), 0)
  const times = findRow(TplType.PropGiftTimes, tid)?.times
  // Includes this request: with 2 uses behind and a limit of 3, asking for 2 more gives 4 and is
  // refused.
  const used = (role.packUses[tid] ?? 0) + num
  if (times !== undefined && used > times) return void refuse(player, refusals.packUsedUp)
  if (heroes > heroRoom(role)) return void refuse(player, refusals.bagFull)
  // Uses are counted only after this, so a failed payment uses up nothing.
  if (!pay(player, price)) return
  if (times !== undefined) {
    role.packUses[tid] = used
    player.send(MsgSrvBag.GiftTimesRec, { packUseTimes: role.packUses })
  }
  reward(player, gains)
}

/** Draws one entry of a random pack for each piece. */
function draw(rwd: string, num: number): ItemRecord[] {
  // Entries are split by '#' and hold type, tid, count and weight, split by ':'.
  const entries = rwd.split('#').map(entry => entry.split(':').map(Number))
  const sum = entries.reduce((total, [, , , weight = 0]) => total + weight, 0)
  const dice = freshDice()
  const drawn = Array.from({ length: num }, () => {
    // With weights 30 and 70, a roll of 0.5 leaves 50; the first entry brings it to 20, the second
    // to -50, so the second is drawn.
    let left = dice.roll() * sum
    // If no entry brings the rest below zero, as when all weights are 0, the first one is taken.
    const [type = 0, tid = 0, count = 1] = entries.find(([, , , weight = 0]) => (left -= weight) < 0) ?? entries[0]!
    return { type, tid, num: count }
  })
  return sumItems(drawn)
}

/** Each prop is used in its own way: packs hold something, decorations are put on. */
function use(player: Player, tid: number, num: number): void {
  const prop = findRow(TplType.Prop, tid)
  // More than one at a time needs batchUse.
  if (!prop?.canUse || (num > 1 && !prop.batchUse)) return void refuse(player)
  const price = [{ type: ItemType.Prop, tid, num }]
  if (prop.type === PropType.Decoration) {
    // A decoration is paid for only after activate succeeds, so a failed one keeps the prop. If
    // the player lacks the prop, activate is skipped and only pay runs.
    if (!canPay(player.role, price) || activate(player, tid)) pay(player, price)
    else refuse(player)
    return
  }
  const pack = findRow(TplType.GiftPack, tid)
  // Packs with a choice need the player's indexes and go through choose instead.
  if (!pack || pack.type === PropType.ChosenGift) return void refuse(player)
  // Whoever asks for more than there is gets nothing to draw either.
  if (!canPay(player.role, price)) return void pay(player, price)
  // A random pack is drawn once for each piece, while fixed contents are scaled by num.
  exchange(player, tid, num, pack.type === PropType.RandomGift ? draw(pack.rwd, num) : parseItems(pack.rwd, num))
}

/** The same choice counts for every piece. */
function choose(player: Player, tid: number, given: readonly number[], num: number): void {
  const pack = findRow(TplType.GiftPack, tid)
  if (pack?.type !== PropType.ChosenGift || (num > 1 && !findRow(TplType.Prop, tid)?.batchUse))
    return void refuse(player)
  const entries = parseItems(pack.rwd)
  // The indexes count from 0 through the entries of the pack's rwd.
  const chosen = numbersIn(given)?.map(index => entries[index])
  // Exactly pack.num choices must come, and each must hit an entry. The given list is measured
  // too, so an entry lost in numbersIn can't go unnoticed.
  if (chosen?.length !== pack.num || given.length !== pack.num || !chosen.every(entry => !!entry))
    return void refuse(player)
  exchange(player, tid, num, parseItems(chosen, num))
}

const serialPacksOf = (role: Role) => itemsOf(role, ItemType.Prop).filter(({ tid }) => tid === SERIAL_PACK)

const tellSerialPacks = ({ role, send }: Player) =>
  send(MsgSrvBag.LianKaiLiBaoDataRec, { data: { packs: role.serialPacks } })

/** Gives all stages of a serial pack that the leader has reached. */
function openSerialPack(player: Player, uid: string): void {
  const state = player.role.serialPacks[uid]
  // The record outlives the pack, so the pack itself must still be among the player's props.
  if (!state || !serialPacksOf(player.role).some(pack => pack.uid === uid)) return void refuse(player)
  const ready = rowsOf(TplType.PropLianKaiLiBao).filter(
    row => stageState(row, player.role.player.level, state.tid) === StageState.Claimable,
  )
  if (!ready.length) return void refuse(player, refusals.nothingToClaim)
  // The highest id of the stages given now becomes the mark: stages 3, 4 and 5 leave 5. It is set
  // before the reward, so nothing here can claim them twice.
  state.tid = Math.max(...ready.map(({ id }) => id))
  reward(player, sumItems(ready.flatMap(({ items }) => parseItems(items))))
  tellSerialPacks(player)
}

/** Props that hold something. */
export const packs: Feature = {
  newRole: role => {
    role.packUses = {}
    role.serialPacks = {}
  },
  enter: player => {
    player.send(MsgSrvBag.GiftTimesRec, { packUseTimes: player.role.packUses })
    tellSerialPacks(player)
  },
  settled: player => {
    // The starting record { tid: 0 } is an object and thus truthy, so later calls don't reset
    // packs that are known already.
    const fresh = serialPacksOf(player.role).filter(({ uid }) => !player.role.serialPacks[uid])
    if (!fresh.length) return
    for (const { uid } of fresh) player.role.serialPacks[uid] = { tid: 0 }
    tellSerialPacks(player)
  },
  handlers: {
    [MsgSrvBag.ItemUseReq]: (player, { type, tid, uid, num }) => {
      if (type !== ItemType.Prop || !isCount(num)) return void refuse(player)
      // If a uid is given, it decides which template is used and the tid of the request is
      // ignored.
      const item = uid === undefined ? tid : itemsOf(player.role, type).find(item => item.uid === uid)?.tid
      if (item === undefined) refuse(player)
      else use(player, item, num)
    },
    [MsgSrvBag.ItemZXUseReq]: (player, { tid, indexes, num }) => {
      if (isCount(num)) choose(player, tid, indexes, num)
      else refuse(player)
    },
    [MsgSrvBag.LianKaiLiBaoGetReq]: (player, { itemUid }) => openSerialPack(player, itemUid),
  },
}
