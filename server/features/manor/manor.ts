/*
 * Keeps a role's manor: its level, its name, the moment of the last warehouse collection and the
 * characters seated in three buildings. Requests pass the checks in `handlers` first, then go to
 * functions that refuse, pay and change `role.manor`, in that order. `tellNews` compares fresh
 * snapshots with the texts in `told` and sends what differs; `enter` empties that memory, sends
 * the full record and lets `tellNews` lay down the new baseline. Warehouse income, idle bonuses
 * and the institute's finds are worked out from the same record that the client gets.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { BuildingRecord, ManorRecord } from '#game/base/data/manor/records'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import {
  charactersOf,
  findsOf,
  idleBonuses,
  raised,
  ratings,
  resourceOf,
  totalBonus,
  warehouseIncome,
} from '#game/base/rules/manor'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ManorBuildingId as Id } from '#game/base/util/def/ManorBuildingId'
import type {} from '#game/play/manor/messages'
import '../../../content/tables/manor'
import '../../../content/tables/vip'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { give } from '../../goods/bag'
import { harvest, minutesSince } from '../../goods/income'
import { pay } from '../../goods/pay'
import { isOpen } from '../../opened'
import { refuse } from '../../refuse'
import { findRow, rowOf, rowsOf } from '../../rows'
import { progress } from '../../tasks/groups'
import { teahouseRecord } from './teahouse'

declare module '../../feature' {
  interface Role {
    manor: ManorState
  }
}

interface ManorState {
  level: number
  name: string
  /** When the warehouse was last emptied; 0 before the manor was opened. */
  since: number
  /** Whom each opened building keeps busy: characters, the housekeeper first. Their best hero serves. */
  seats: Record<number, number[]>
}

/** As the field to write it in says. */
const LONGEST_NAME = 6

/** Those that heroes can be appointed to. */
const staffed = [Id.Lounge, Id.Teahouse, Id.Institute] as const

/** What raises the output of buildings, by condition. */
const counts: Record<number, (role: Role) => number> = {
  // Each count is read from the role whenever `conditionsOf` runs; the manor stores none of them,
  // so they cannot go stale.
  1: role => role.stage,
  2: role => progress(role, { on: 'larderFloor' }),
  3: role => progress(role, { on: 'login' }),
  4: role => progress(role, { on: 'badgeSynthesis' }),
  5: role => progress(role, { on: 'friends' }),
}

// ---- what the client knows -------------------------------------------------------------------------

/** The best hero of each character. */
function bestHeroes({ heroes }: Role): Record<string, number> {
  const best: Record<string, number> = {}
  for (const { tid } of heroes) {
    const { protoId, star } = rowOf(TplType.Hero, tid)
    // Only more stars displace a hero already found. Of two heroes of one character with 3 and 5
    // stars the second is kept; with 5 and 5 the one that stands first in `heroes` stays.
    if (!best[protoId] || rowOf(TplType.Hero, best[protoId]).star < star) best[protoId] = tid
  }
  return best
}

/**
 * An opened building has a list in `seats`, and even an empty list is truthy, so its seats count
 * from the moment it opens. With rows at levels 1, 3 and 5, a manor of level 4 has 2 seats there.
 */
const seatsOpen = ({ manor }: Role, building: number): number =>
  manor.seats[building]
    ? rowsOf(TplType.ManorGridOpen).filter(({ buildingId, lv }) => buildingId === building && lv <= manor.level).length
    : 0

/**
 * `seats` holds characters, while the record names the heroes who serve for them. Pass `best` when
 * building several records, otherwise all heroes are walked again for each.
 */
function buildingRecord(role: Role, id: number, best = bestHeroes(role)): BuildingRecord {
  const enabledGrids = seatsOpen(role, id)
  // The length comes from the open seats and not from the stored list, so seats nobody was ever
  // put in show as 0. Three open seats and a stored list of one character give that character's
  // best hero as housekeeper and members [0, 0]. A character without a hero left also shows as 0.
  // For an unopened building the length is 0, so its missing list is never read.
  const [housekeeper = 0, ...members] = Array.from(
    { length: enabledGrids },
    (_, seat) => best[role.manor.seats[id]![seat]!] ?? 0,
  )
  return { id, enabled: !!role.manor.seats[id], enabledGrids, housekeeper, members }
}

const conditionsOf = (role: Role) => Object.fromEntries(Object.entries(counts).map(([id, count]) => [id, count(role)]))

/**
 * This is also what the income rules are fed with, so a change here can alter rewards and not just
 * the client's picture. `bestHeroes` runs once and its map serves all three buildings, which keeps
 * them in agreement.
 */
function manorRecord(role: Role): ManorRecord {
  const { level, name, since } = role.manor
  const idMap = bestHeroes(role)
  return {
    level,
    name,
    idMap,
    conditions: { conditionMap: conditionsOf(role) },
    hang: { lastHangGotTime: since },
    receptionRoom: buildingRecord(role, Id.Lounge, idMap),
    teaHouse: { ...buildingRecord(role, Id.Teahouse, idMap), ...teahouseRecord(role) },
    academy: buildingRecord(role, Id.Institute, idMap),
  }
}

/** What each client was last told. */
const told = new WeakMap<object, Map<string, string>>()

/** Whether something differs from what the client knows; from now on it knows. */
function isNews(player: Player, what: string, value: object): boolean {
  // Asking stores the new text, so a second call with the same value answers false. The map hangs
  // weakly on the player object and goes when that object does.
  let known = told.get(player)
  if (!known) told.set(player, (known = new Map()))
  const text = JSON.stringify(value)
  const before = known.get(what)
  known.set(what, text)
  // A key seen for the first time is no news, because `enter` has just sent the whole record. An
  // empty text, as `appoint` leaves behind, is not undefined and differs from every JSON text, so
  // it forces an answer.
  return before !== undefined && before !== text
}

/**
 * `appoint` blanks the entry that `tellNews` compares, so both must build its key here.
 */
const heroesOf = (building: number) => `heroes ${building}`

/** Tells of heroes who grew or left, of seats, and of conditions. */
function tellNews(player: Player): void {
  const { role, send, playing } = player
  if (!playing) return
  // The manor may have opened since the last call. `enter` calls back into this function, but only
  // after setting `since`; otherwise it returns early, so the two cannot go round in circles.
  if (!role.manor.since) {
    enter(player)
    return
  }
  const heroIds = bestHeroes(role)
  if (isNews(player, 'heroes', heroIds)) send(MsgSrvManor.ManorHighestHeroDataRec, { heroIds })
  for (const buildingId of staffed) {
    const { enabledGrids, housekeeper, members } = buildingRecord(role, buildingId, heroIds)
    // Asked before the seats, so that both memories are renewed on every pass. If this stood in
    // the `else if`, heroes already sent along with new seats would not be remembered and would be
    // sent again next time.
    const moved = isNews(player, heroesOf(buildingId), { housekeeper, members })
    if (isNews(player, `seats ${buildingId}`, { enabledGrids }))
      send(MsgSrvManor.ManorGridOpenRec, { buildingId, enabledGrids, housekeeper, members })
    else if (moved) send(MsgSrvManor.ManorMemberRec, { buildingId, housekeeper, members })
  }
  const conditions = conditionsOf(role)
  if (isNews(player, 'conditions', conditions)) send(MsgSrvManor.ManorAllAddRec, { conditions })
}

function enter(player: Player): void {
  const { role, send } = player
  if (!role.manor.since) {
    if (!isOpen(player, FuncId.Manor)) return
    // The warehouse fills from the moment at which the player may enter the manor.
    role.manor.since = player.now()
  }
  // With the memory gone, the `tellNews` below finds no earlier texts: it stores the baseline and
  // sends nothing on top of the record.
  told.delete(player)
  send(MsgSrvManor.ManorDataRec, { manor: manorRecord(role) })
  tellNews(player)
}

// ---- what the player does --------------------------------------------------------------------------

function levelUp(player: Player): void {
  const { manor } = player.role
  if (!findRow(TplType.ManorBasis, manor.level + 1)) return void refuse(player, refusals.alreadyDone)
  // The row of the present level holds the price of leaving it: going from 3 to 4 costs the
  // `money` of row 3. Row 4 is looked up above merely to see that there is such a level.
  if (!pay(player, rowOf(TplType.ManorBasis, manor.level).money)) return
  manor.level++
  player.send(MsgSrvManor.ManorLvUpRec, { level: manor.level })
}

function openBuilding(player: Player, buildingId: number): void {
  const { manor } = player.role
  const { lv, cost } = rowOf(TplType.ManorBuilding, buildingId)
  if (manor.seats[buildingId]) return void refuse(player, refusals.alreadyDone)
  if (manor.level < lv!) return void refuse(player, refusals.notYet)
  if (!pay(player, cost)) return
  // The mere presence of this list means that the building is open, here and in the teahouse's own
  // code. Storing it after `pay` keeps an unpaid building closed.
  manor.seats[buildingId] = []
  player.send(MsgSrvManor.ManorOpenRec, { buildingId, enabled: true })
}

/** Whoever served elsewhere leaves that place for the new one. */
function appoint(player: Player, building: number, heroTids: readonly number[]): void {
  const { role } = player
  const { manor } = role
  if (!manor.seats[building]) return void refuse(player, refusals.notYet)
  const best = bestHeroes(role)
  const { own, all } = ratings(worldTables, building)
  // A 0 in the request leaves its seat empty. An unknown tid becomes -1, which is truthy and
  // therefore reaches `fits` and fails there instead of passing for an empty seat.
  const characters = heroTids.map(tid => (tid ? (findRow(TplType.Hero, tid)?.protoId ?? -1) : 0))
  // The hero must be the player's best of its character, which also keeps the `rowOf` below from
  // getting an undefined tid. The last test refuses a character named twice: in [7, 7] the second
  // has seat 1, but `indexOf` answers 0.
  const fits = (protoId: number, seat: number) =>
    best[protoId] === heroTids[seat] &&
    charactersOf(all!).includes(protoId) &&
    rowOf(TplType.Hero, best[protoId]!).star >= own!.star &&
    characters.indexOf(protoId) === seat
  if (heroTids.length > seatsOpen(role, building)) return void refuse(player, refusals.notYet)
  if (!characters.every((protoId, seat) => !protoId || fits(protoId, seat)))
    return void refuse(player, refusals.cannotServe)
  // Leavers are replaced by 0 and not cut out, because the position says who is housekeeper: [4,
  // 9, 2] without 9 becomes [4, 0, 2]. This has to run before the new list is stored, or it would
  // blank that one too.
  for (const [id, seats] of Object.entries(manor.seats))
    manor.seats[Number(id)] = seats.map(protoId => (characters.includes(protoId) ? 0 : protoId))
  // The list is replaced as a whole, so seats missing at the end of a shorter request fall empty.
  // Nothing is sent from here; the next `tellNews` answers.
  manor.seats[building] = characters
  // Also answered when everybody stays.
  told.get(player)?.set(heroesOf(building), '')
}

function collect(player: Player): void {
  const { role, send } = player
  const { since } = role.manor
  const most = rowOf(TplType.VipPrivilege, role.player.vip).manorTime ?? 0
  const minutes = minutesSince(player, since, most)
  // Refused before `since` moves, so asking too early does not restart the wait.
  if (minutes < 1) return void refuse(player, refusals.notYet)
  role.manor.since = player.now()
  const times = harvest(role, 'warehouse', minutes)
  const items = warehouseIncome(worldTables, manorRecord(role), times)
  send(MsgSrvManor.ManorWareHouseRewardRec, { lastHangGotTime: role.manor.since, times, reward: { items } })
  give(player, items)
}

/** What the manor adds to the main story's idle rewards: nothing before the player has one. */
export const manorBonuses = (role: Role) => (role.manor.since ? idleBonuses(worldTables, manorRecord(role)) : [])

/** What the institute found in so many minutes of the main story. */
export function instituteFinds(role: Role, minutes: number): ItemRecord[] {
  const amounts = role.manor.seats[Id.Institute] ? findsOf(worldTables, role.stage) : []
  if (!amounts.length) return []
  // Worked out once, since nothing in the loop changes the manor. It is applied to each draw and
  // not to the sum: three rounds over [10, 20] may draw 10, 20 and 20, each raised by itself.
  const bonus = totalBonus(worldTables, manorRecord(role), Id.Institute)
  let num = 0
  for (let left = harvest(role, 'institute', minutes); left > 0; left--)
    num += raised(amounts[Math.floor(Math.random() * amounts.length)]!, bonus)
  return [{ ...resourceOf(worldTables, Id.Institute)!, num }]
}

/**
 * Narrows a value that came with a request. `includes` converts nothing, so a number written as
 * text is turned down.
 */
const isStaffed = (id: unknown): id is number => (staffed as readonly unknown[]).includes(id)

/** Whether the player has a manor yet. */
const owns = (player: Player): boolean => isOpen(player, FuncId.Manor) || refuse(player, refusals.notYet)

/** A home of buildings whose output grows with the manor's level and with heroes on duty. */
export const manor: Feature = {
  newRole: role => {
    role.manor = { level: 1, name: '小灶庄园', since: 0, seats: {} }
  },
  clockBack: ({ manor }, now) => noLater(now, 'since', [manor]),
  grow: role => {
    // Every 6 levels of the leader give one manor level: leader level 20 gives 1 + 3 = 4. The
    // number of rows serves as the highest level, which holds as long as the rows are numbered
    // from 1 without gaps.
    role.manor.level = Math.min(rowsOf(TplType.ManorBasis).length, 1 + Math.floor(role.player.level / 6))
  },
  standings: { manorLevel: ({ manor }) => manor.level },
  ranks: { 1018: ({ manor }) => manor.level },
  enter,
  settled: tellNews,
  handlers: {
    [MsgSrvManor.ManorLvUpReq]: player => {
      if (owns(player)) levelUp(player)
    },
    [MsgSrvManor.ManorChangeNameReq]: (player, { name }) => {
      if (!owns(player)) return
      // Anything but a string becomes empty and meets the same refusal as a blank name.
      const given = typeof name === 'string' ? name.trim() : ''
      // Spreading counts code points, where `length` counts UTF-16 units: six characters outside
      // the basic plane pass, although their `length` is 12.
      if (!given || [...given].length > LONGEST_NAME) return void refuse(player, refusals.unfitName)
      player.role.manor.name = given
      player.send(MsgSrvManor.ManorChangeNameRec, { name: given })
    },
    [MsgSrvManor.ManorOpenReq]: (player, { buildingId }) => {
      if (!owns(player)) return
      if (isStaffed(buildingId)) openBuilding(player, buildingId)
      else refuse(player)
    },
    [MsgSrvManor.ManorMemberReq]: (player, { buildingId, heroTids }) => {
      if (!owns(player)) return
      // Only the form is checked here; whether a tid exists and is the player's own best hero is
      // for `appoint` to find out.
      const sound = Array.isArray(heroTids) && heroTids.every(tid => Number.isSafeInteger(tid))
      if (sound && isStaffed(buildingId)) appoint(player, buildingId, heroTids)
      else refuse(player)
    },
    [MsgSrvManor.ManorHighestHeroDataReq]: player => {
      // This answer leaves `told` alone, so a change it already shows may be told once more by
      // `tellNews`.
      if (owns(player)) player.send(MsgSrvManor.ManorHighestHeroDataRec, { heroIds: bestHeroes(player.role) })
    },
    [MsgSrvManor.ManorWareHouseRewardReq]: player => {
      if (owns(player)) collect(player)
    },
  },
}
