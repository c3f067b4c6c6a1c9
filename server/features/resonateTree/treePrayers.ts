/*
 * Runs two sources of income at the world tree: goods that gather by the hour, and notes hung in
 * its fields that bring a prize after some hours. Both depend on the tree's level, which
 * `treeLevelOf` works out from the seats. For the first, only the time of the last visit is
 * stored, and the amount is worked out when somebody asks. For the second, `pray` checks, takes
 * payment and fills `boxes`, and `takeDown` empties them again. `told` remembers which free fields
 * a client last heard of, so that settling sends the boxes again only when that changes.
 */
import type { PrayBox } from '#game/base/data/resonateTree/ResonateTreeData'
import { MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import { amountsOf } from '#game/base/rules/prices'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/resonateTree/messages'
import { refusals } from '../../../content/tables/texts'
import { HOUR } from '../../calendar'
import '../../../content/tables/worldTree/growth'
import { prayerHours } from '../../../content/tables/worldTree/prayers'
import { type Dice, luck } from '../../battle/dice'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { harvest, minutesSince, ripe } from '../../goods/income'
import { canPay, pay } from '../../goods/pay'
import { whenOpen } from '../../opened'
import { refuse } from '../../refuse'
import { findRow, rowOf, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { treeLevelOf } from './treeSeats'

declare module '../../feature' {
  interface Role {
    treePrayers: {
      /** When the player last took what had gathered below the tree. */
      gathered: number
      /** Notes that hang in the tree, by field. */
      boxes: Record<number, Prayer>
    }
  }
}

/**
 * The prize is drawn when the note is hung and only handed over later, so waiting or asking again
 * can't change it.
 */
interface Prayer {
  noteId: number
  /** What will come of it, as an item string. */
  prizeId: string
  startTime: number
  endTime: number
}

// ---- what gathers below the tree -----------------------------------------------------------------

/** `count` tells how many whole pieces that is. */
function gatheredBy(player: Player, count: typeof ripe) {
  const { role } = player
  const level = treeLevelOf(role)
  const rows = rowsOf(TplType.TreeHangUp)
  // Takes the last row up to the tree's level that names a reward, so a level without one of its
  // own keeps that of a lower row. This relies on the rows standing in rising order.
  const hourly = rows.findLast(({ id, rewardID }) => id <= level && rewardID)?.rewardID
  const minutes = minutesSince(player, role.treePrayers.gathered, rowOf(TplType.TreeHangUp, level).timeMax / 60)
  // The amounts are for an hour: 30 of an item over 90 minutes make 45 before `count` turns them
  // into whole pieces. Items that come to nothing are left out.
  return amountsOf(hourly)
    .map(item => ({ ...item, num: count(role, `tree ${item.type}:${item.tid}`, (item.num * minutes) / 60) }))
    .filter(({ num }) => num > 0)
}

const tellGathered = ({ role, send }: Player) =>
  send(MsgSrvResonateTree.HangupRep, { data: { lastHangGotTime: role.treePrayers.gathered } })

function gather(player: Player): void {
  // Looks with `ripe` first, so that a refused request never gets to `harvest`.
  if (!gatheredBy(player, ripe).length) return void refuse(player, refusals.nothingToClaim)
  // Must come before `gathered` is set to now, or there would be no minutes left to count.
  const items = gatheredBy(player, harvest)
  player.role.treePrayers.gathered = player.now()
  reward(player, items)
  player.send(MsgSrvResonateTree.ReceiveRewardRep, { reward: { items } })
  tellGathered(player)
}

// ---- prayers -------------------------------------------------------------------------------------

const fields = () => rowsOf(TplType.TreePrayBasics).map(({ id }) => id)

/** A field whose tree became smaller keeps its prayer. */
function boxOf(role: Role, pos: number): PrayBox {
  const prayer = role.treePrayers.boxes[pos]
  if (prayer) return { open: true, ...prayer }
  const open = treeLevelOf(role) >= rowOf(TplType.TreePrayBasics, pos).openLv
  // Locked and free fields look alike but for `open`.
  return { open, noteId: 0, prizeId: '', startTime: 0, endTime: 0 }
}

/**
 * `boxOf` also calls a field open while a note hangs there, hence the second condition.
 */
const freeFields = (role: Role) => fields().filter(pos => boxOf(role, pos).open && !role.treePrayers.boxes[pos])

const told = new WeakMap<object, string>()

function tellPrayers(player: Player): void {
  const boxes = Object.fromEntries(fields().map(pos => [pos, boxOf(player.role, pos)]))
  told.set(player, freeFields(player.role).join())
  player.send(MsgSrvResonateTree.PrayDataRep, { data: { boxes } })
}

function drawPrize(dice: Dice, reward: string): string {
  // The entries look like `prize%chance`, joined by `#`. Chances are weights and needn't add up to
  // 100: for `a%30#b%70` a roll of 0.45 leaves 45, then 15 after a and -55 after b, so b is drawn.
  const prizes = reward.split('#').map(entry => entry.split('%') as [string, string])
  let left = dice.roll() * prizes.reduce((sum, [, chance]) => sum + Number(chance), 0)
  return prizes.find(([, chance]) => (left -= Number(chance)) <= 0)![0]
}

/** A note for each field or, when there are too few of them, the whole price in their place. */
function pray(player: Player, noteId: number, places: readonly number[]): void {
  const { role, now } = player
  const row = findRow(TplType.TreePray, noteId)
  if (!row) return void refuse(player)
  const free = freeFields(role)
  // Checked before paying. An empty list is refused too, which is what a quick prayer meets when
  // no field is free.
  if (!places.length || !places.every(pos => free.includes(pos))) return void refuse(player, refusals.notYet)
  if (!pay(player, canPay(role, row.prop, places.length) ? row.prop : row.consume, places.length)) return
  const startTime = now()
  // Note ids count from 1, the hours from 0. All notes hung together end together, but each draws
  // its own prize below.
  const endTime = startTime + prayerHours[noteId - 1]! * HOUR
  for (const pos of places)
    role.treePrayers.boxes[pos] = { noteId, prizeId: drawPrize(luck, row.reward), startTime, endTime }
  countDeed(role, 'treePrayer', places.length)
  tellPrayers(player)
}

/** Takes a note off the tree, when its time is over or while it isn't. */
function takeDown(player: Player, pos: number, finished: boolean): Prayer | null {
  const { boxes } = player.role.treePrayers
  const prayer = Object.hasOwn(boxes, pos) ? boxes[pos]! : null
  // The comparison of times comes first, and its result is held against `finished`. With an end at
  // 100 and the time at 90, receiving is refused and giving up is allowed; from 100 on it is the
  // other way round.
  if (!prayer || prayer.endTime <= player.now() !== finished) {
    refuse(player, refusals.notYet)
    return null
  }
  // The note is gone before the caller rewards anything, so the same prayer can't be received
  // twice.
  delete boxes[pos]
  tellPrayers(player)
  return prayer
}

/** Wishes that come true in time, and what gathers below the tree meanwhile. */
export const treePrayers: Feature = {
  newRole: role => {
    role.treePrayers = { gathered: role.createTime, boxes: {} }
  },
  clockBack: ({ treePrayers }, now) => {
    noLater(now, 'gathered', [treePrayers])
    for (const prayer of Object.values(treePrayers.boxes)) {
      // The end comes before the start, because its limit is worked out from the old start. With a
      // prayer from 100 to 160 and the clock back at 50, that limit is 50 + 60 = 110; with the
      // start already moved to 50 it would be 160.
      noLater(now + prayer.endTime - prayer.startTime, 'endTime', [prayer])
      noLater(now, 'startTime', [prayer])
    }
  },
  enter: player => {
    tellGathered(player)
    tellPrayers(player)
  },
  settled: player => {
    // A tree that grew or shrank can change which fields are free without any prayer being
    // touched.
    if (told.get(player) !== freeFields(player.role).join()) tellPrayers(player)
  },
  handlers: {
    [MsgSrvResonateTree.SeeRewardReq]: player =>
      player.send(MsgSrvResonateTree.SeeRewardRep, { reward: { items: gatheredBy(player, ripe) } }),
    [MsgSrvResonateTree.ReceiveRewardReq]: whenOpen(FuncId.Tree, gather),
    [MsgSrvResonateTree.PrayDataReq]: tellPrayers,
    [MsgSrvResonateTree.PrayReq]: whenOpen(FuncId.Tree, (player, { noteId, pos }) => pray(player, noteId, [pos])),
    [MsgSrvResonateTree.QuickPrayReq]: whenOpen(FuncId.Tree, (player, { noteId }) =>
      pray(player, noteId, freeFields(player.role)),
    ),
    // Giving up a running prayer drops its prize, and nothing that was paid for it comes back.
    [MsgSrvResonateTree.AbandonPrayReq]: (player, { pos }) => void takeDown(player, pos, false),
    [MsgSrvResonateTree.ReceivePrayReq]: (player, { pos }) => {
      const prayer = takeDown(player, pos, true)
      if (prayer) reward(player, prayer.prizeId)
    },
  },
}
