/*
 * Keeps two prize boards for a role, each with ordinary prizes dealt at random and one wish that
 * the player chooses. Drawing takes payment, picks slots by weight and raises the board's wish
 * power until the wish is granted; refreshing deals the ordinary prizes anew and keeps the wish. A
 * separate exchange turns star-up props into a reward. Requests pass mayUse before they touch a
 * board, because boardOf does not check the id. Much of the code relies on the wish being the last
 * slot of its board.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvAstrology } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import type { Board, BoardSlot, DrawLog } from '#game/play/astrology/messages'
import { astrologyRefusals, firstWishes } from '../../../content/tables/astrology'
import { summonRefusals } from '../../../content/tables/summon'
import { type Dice, luck } from '../../battle/dice'
import { HOUR } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { give } from '../../goods/bag'
import { parseItems, sumItems } from '../../goods/items'
import { heroRoom } from '../../goods/leader'
import { pay } from '../../goods/pay'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { findRow, rowOf, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { pickWeighted } from '../heroCall/draws'

/**
 * Boards are found by position: board 1 is at index 0 and board 2 at index 1.
 */
declare module '../../feature' {
  interface Role {
    /** The boards of the astrology house, from the first on, and what was drawn lately. */
    boards: (Board & { logs: DrawLog[] })[]
  }
}

const FREE_EVERY_MS = 3 * HOUR
const FREE_A_DAY = 3
const LOGS = 20
/** Slots of a board; the last one is the wish. */
const WISH_SLOT = 8
/**
 * How many prizes a draw of types 1 to 4 brings, found at type - 1. Types 1 and 2 belong to board
 * 1, types 3 and 4 to board 2.
 */
const DRAWS = [1, 10, 1, 10]
const boardIds = [1, 2]

/**
 * Board 1 has its keys from 0 and board 2 from 10, so the wish stands under 8 and 18.
 */
const slotKey = (mallId: number, index: number) => (mallId - 1) * 10 + index
const groupsOf = (mallId: number) => rowsOf(TplType.AstrologyGrouping).filter(({ shopid }) => shopid === mallId)

/**
 * A slot's pos is the id of its group, by which drawPrize looks up the weight and whether the
 * prize comes only once.
 */
const slotOf = (tid: number, items: string | number | null, pos: number): BoardSlot => ({
  tid,
  reward: { items: parseItems(items) },
  hasDraw: false,
  pos,
})

/**
 * The last group of a board belongs to the wish, which is why deal leaves that group out.
 */
function wishSlot(mallId: number, wishId: number): BoardSlot {
  return slotOf(wishId, rowOf(TplType.AstrologyWishThings, wishId).items, groupsOf(mallId).at(-1)!.id)
}

/** One prize of each group, around the wish. */
export function deal(mallId: number, wishId: number, dice: Dice): Board['rewards'] {
  const slots = groupsOf(mallId)
    .slice(0, -1)
    .map(({ id }) => {
      const prizes = rowsOf(TplType.AstrologyOrdinaryItems).filter(({ groupId }) => groupId === id)
      const prize = dice.pick(prizes, 1)[0]!
      return slotOf(prize.id, prize.items, id)
    })
  // Keys that are whole numbers are listed in ascending order, so the wish stays last in
  // Object.values even after choose has replaced it. The wish lands under WISH_SLOT as long as a
  // board has nine groups.
  return Object.fromEntries([...slots, wishSlot(mallId, wishId)].map((slot, index) => [slotKey(mallId, index), slot]))
}

/** One draw; counts towards the wish, which a full wish power grants. */
export function drawPrize(board: Board, dice: Dice): BoardSlot {
  const slots = Object.values(board.rewards)
  const wish = slots.at(-1)!
  const { num } = rowOf(TplType.AstrologyWishThings, wish.tid)
  // The power is checked before this draw adds to it. With num at 3, three draws raise it from 0
  // to 3 and the fourth grants the wish and sets it back to 0.
  const granted = board.wish >= num
  // A drawn slot drops out only if its group is marked as coming once; the others can be drawn
  // again. The wish takes part here too, by its own weight.
  const left = slots.filter(({ hasDraw, pos }) => !hasDraw || !rowOf(TplType.AstrologyGrouping, pos).only)
  const slot = granted ? wish : pickWeighted(dice, left, ({ pos }) => rowOf(TplType.AstrologyGrouping, pos).weight1)
  if (granted) board.wish = 0
  else board.wish++
  // The wish is never marked as drawn, so it can come again on the same board. Drawing it by
  // weight leaves the power rising as usual.
  if (slot !== wish) slot.hasDraw = true
  return slot
}

const boardOf = (role: Role, mallId: number) => role.boards[mallId - 1]

/**
 * The logs are left out of the board's data; tellLogs sends them in a message of their own.
 */
function tell({ role, send }: Player, mallId: number, isRefresh = false): void {
  const { logs: _logs, ...data } = boardOf(role, mallId)!
  send(MsgSrvAstrology.ADataRec, { data, isRefresh })
}

const tellLogs = ({ role, send }: Player, mallId: number) =>
  send(MsgSrvAstrology.LogRec, { data: { mallId, logs: boardOf(role, mallId)!.logs } })

const isBoardOpen = (player: Player, mallId: number): boolean =>
  isOpen(player, mallId === 1 ? FuncId.Astrology : FuncId.AstrologyHeight)

/** Whether there is such a board and the player may use it. */
const mayUse = (player: Player, mallId: number): boolean =>
  (boardIds.includes(mallId) && isBoardOpen(player, mallId)) || refuse(player, summonRefusals.closed)

function refresh(player: Player, mallId: number): void {
  const board = boardOf(player.role, mallId)!
  // A free refresh needs one left for today and more than three hours since the last free one. A
  // new role starts with that time at 0, so the first need not wait.
  const free = board.freeTimes > 0 && player.now() - board.lastFreeRefreshTime > FREE_EVERY_MS
  if (!free && !pay(player, rowOf(TplType.AstrologyBasis, mallId).consumption)) return
  // A paid refresh changes neither the count nor the waiting time.
  if (free) Object.assign(board, { freeTimes: board.freeTimes - 1, lastFreeRefreshTime: player.now() })
  // The chosen wish is read from the old slots before they are replaced. All slots start undrawn
  // again, while the wish power stays as it was.
  board.rewards = deal(mallId, Object.values(board.rewards).at(-1)!.tid, luck)
  tell(player, mallId, true)
}

function draw(player: Player, type: number): void {
  const { role } = player
  const [price, times] = [findRow(TplType.AstrologyType, type), DRAWS[type - 1]]
  const mallId = type <= 2 ? 1 : 2
  if (!price || !times || !mayUse(player, mallId)) return void refuse(player)
  // Room is asked for as if each prize were a hero, and before payment, so a draw of ten needs ten
  // free places.
  if (heroRoom(role) < times) return void refuse(player, summonRefusals.noRoom)
  if (!pay(player, price.cost)) return
  const board = boardOf(role, mallId)!
  // The draws run one after another on the same board, so each sees the slots marked and the power
  // gained by those before it.
  const drawn = Array.from({ length: times }, () => drawPrize(board, luck).reward)
  const items: ItemRecord[] = sumItems(drawn.flatMap(({ items }) => items))
  give(player, items)
  countDeed(role, 'astrology', times)
  // The newest draw comes first, hence the reverse. Ten draws on top of 15 entries make 25, of
  // which the oldest five fall away.
  board.logs = [...drawn.map(reward => ({ name: role.name, reward })).reverse(), ...board.logs].slice(0, LOGS)
  player.send(MsgSrvAstrology.LuckyDrawDataRec, { mallId, reward: { items } })
  tell(player, mallId)
  tellLogs(player, mallId)
}

function choose(player: Player, mallId: number, wishId: number): void {
  if (!mayUse(player, mallId)) return
  const wish = findRow(TplType.AstrologyWishThings, wishId)
  // The wish's group has to equal the key of this board's wish slot, such as 18 for board 2. An
  // unknown wish id fails here as well.
  if (wish?.groupId !== slotKey(mallId, WISH_SLOT)) return void refuse(player, astrologyRefusals.wrongWish)
  // Only this slot changes; the wish power gathered so far counts towards the new wish.
  boardOf(player.role, mallId)!.rewards[slotKey(mallId, WISH_SLOT)] = wishSlot(mallId, wishId)
  tell(player, mallId)
}

/** Star-up props for one of the next star. */
function exchange(player: Player, tid: number, given: readonly ItemRecord[]): void {
  if (!mayUse(player, 2)) return
  const offer = findRow(TplType.AstrologyHunJing, tid)
  // The first item of the cost describes the materials: its tid leads to the star and camp that
  // are wanted, its num says how many props are needed.
  const [price] = parseItems(offer?.cost)
  const wanted = price && findRow(TplType.VirtualHero, price.tid)
  const fits = (item: ItemRecord) => {
    const stands = item?.type === ItemType.Prop && findRow(TplType.UpStarProp, item.tid)
    // The star must match exactly, whereas an offer without a camp takes props of any camp.
    return stands && stands.star === wanted?.star && (!wanted.camp || stands.camp === wanted.camp)
  }
  // Each entry counts as one prop whatever number the client sent, and anything but an array
  // becomes an empty list. An empty entry keeps its place and then fails the check below.
  const items = Array.isArray(given) ? given.map(item => ({ type: item?.type, tid: item?.tid, num: 1 })) : []
  if (!offer || items.length !== price?.num || !items.every(fits))
    return void refuse(player, astrologyRefusals.wrongMaterials)
  if (!pay(player, items)) return
  const reward = { items: parseItems(offer.rwd) }
  give(player, reward.items)
  player.send(MsgSrvAstrology.HunJingHeChengRec, { reward })
}

/** Two boards of prizes, each around a wish. */
export const astrology: Feature = {
  newRole: role => {
    role.boards = boardIds.map((mallId, index) => ({
      mallId,
      rewards: deal(mallId, firstWishes[index]!, luck),
      wish: 0,
      lastFreeRefreshTime: 0,
      freeTimes: FREE_A_DAY,
      logs: [],
    }))
  },
  // The time of the last free refresh is kept, so the three hours run on across the change of day.
  newDay: ({ boards }) => {
    for (const board of boards) board.freeTimes = FREE_A_DAY
  },
  enter: player => {
    for (const id of boardIds) if (isBoardOpen(player, id)) tell(player, id)
  },
  // If the last refresh lay ahead of the present time, the difference in refresh would be negative
  // and no refresh would be free until the clock caught up.
  clockBack: ({ boards }, now) => noLater(now, 'lastFreeRefreshTime', boards),
  handlers: {
    [MsgSrvAstrology.ADataReq]: (player, { mallId, type }) => {
      if (!mayUse(player, mallId)) return
      if (type === 1) refresh(player, mallId)
      else tell(player, mallId)
    },
    [MsgSrvAstrology.LogReq]: (player, { mallId }) => {
      if (mayUse(player, mallId)) tellLogs(player, mallId)
    },
    [MsgSrvAstrology.ChooseReq]: (player, { mallId, wishId }) => choose(player, mallId, wishId),
    [MsgSrvAstrology.LuckyDrawDataReq]: (player, { type }) => draw(player, type),
    [MsgSrvAstrology.HunJingHeChengReq]: (player, { tid, dogCost }) => exchange(player, tid, dogCost?.items),
  },
}
