/*
 * Runs the missions told at the manor's teahouse: draws an offer by weight, sends heroes out for a
 * price and rewards them on their return. A mission moves from `offer` to `out` in `accept` and
 * leaves through `complete`, which `claim` and `claimAll` share and which also raises the level.
 * Level 0 means that the teahouse is not open; `tellNews` makes it 1 once the manor has the
 * building, and until then the handlers refuse every request. `newDay` adds up what evaporates,
 * and `enter` takes it away.
 */
import { randomUUID } from 'node:crypto'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { AcceptedMission, LevelProgress, TeahouseRecord } from '#game/base/data/manor/records'
import { MsgSrvManor } from '#game/base/msg/MsgDef'
import { campsOf, levelConditions, restOf, startedHours } from '#game/base/rules/missions'
import { TplType } from '#game/base/tpl/TplType'
import { ManorBuildingId } from '#game/base/util/def/ManorBuildingId'
import { ItemType, WealthType } from '#game/base/util/def/Type'
import type {} from '#game/play/manor/messages'
import { OFFER, WINDOW_SEAT } from '../../../content/missions'
import { worldTables } from '../../../content/table'
import { missionRefusals } from '../../../content/tables/missions'
import { refusals } from '../../../content/tables/texts'
import { luck } from '../../battle/dice'
import { startOfDay } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { uidsIn } from '../../given'
import { reward } from '../../goods/bag'
import { parseItems } from '../../goods/items'
import { countOf, findHero } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, globalOf, rowOf, rowsOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { pickWeighted } from '../heroCall/draws'
import { hasPrivilege, Privileged } from '../store/privileges'

declare module '../../feature' {
  interface Role {
    teahouse: TeahouseState
  }
}

interface TeahouseState {
  /** 0 until the first guests come. */
  level: number
  /** Missions completed since the last level, by quality. */
  done: Record<string, number>
  /** Rows of the missions on offer. */
  offer: number[]
  /**
   * The `heroIds` in these are uids of single heroes, not tids; `accept` compares them so that
   * nobody is out twice at once.
   */
  out: AcceptedMission[]
  /** The refresh of the day is still there. */
  free: boolean
  /**
   * Paid refreshes since the last new day; the free one is not counted.
   */
  refreshes: number
  /** News that evaporates, as far as it lies above the gauge. */
  evaporating: number
}

/**
 * Ids of global rows that `priceOf` reads as lists of items, the daily loss of news included.
 */
const [REFRESH, TICKET, EVAPORATES, HURRY] = [80000, 80001, 80002, 80003]

const priceOf = (global: number) => parseItems(globalOf(global))

// ---- level and news --------------------------------------------------------------------------------

/** With a seat by the window one hears more. */
function levelOf(role: Role): number {
  const { level } = role.teahouse
  // The seat adds to an open teahouse only, so 0 keeps its meaning. The bonus is never stored:
  // offers, the room for news and the level shown use this sum, while progress toward the next
  // level goes by `teahouse.level`.
  const seated = level > 0 && hasPrivilege(role, Privileged.Teahouse, startOfDay(role.day))
  return seated ? level + WINDOW_SEAT : level
}

const newsOf = (role: Role) => countOf(role, ItemType.Wealth, WealthType.W10)
const isNews = ({ type, tid }: ItemRecord) => type === ItemType.Wealth && tid === WealthType.W10

/** What the teahouse has no room for is lost. */
export function withRoomForNews(role: Role, items: readonly ItemRecord[]): ItemRecord[] {
  const limits = findRow(TplType.ManorIntelligenceLevel, levelOf(role))
  // A level without a row sets no limit, so everything passes.
  if (!limits) return [...items]
  // More than `max` may be held already, for instance after the seat by the window is gone; the
  // room is then 0 and not negative.
  const room = Math.max(0, limits.max - newsOf(role))
  return items.flatMap(item => {
    // With a `max` of 100 and 90 held, a single find of 25 news shrinks to 10. With no room left
    // the number is 0 and the item is dropped altogether; items other than news keep their number.
    const num = isNews(item) ? Math.min(item.num!, room) : item.num!
    return num ? [{ ...item, num }] : []
  })
}

function evaporate(player: Player): void {
  const { role } = player
  const limits = findRow(TplType.ManorIntelligenceLevel, levelOf(role))
  // Takes no more than lies above `has`: with 70 held, a `has` of 50 and 30 due, 20 go. At or
  // below `has` the result is not positive and nothing is paid.
  const num = limits ? Math.min(role.teahouse.evaporating, newsOf(role) - limits.has) : 0
  // Cleared whatever was taken, so the 10 left over in such a case are not owed at the next visit.
  role.teahouse.evaporating = 0
  if (num > 0) pay(player, [{ type: ItemType.Wealth, tid: WealthType.W10, num }])
}

/**
 * The stored level, without the seat by the window, since `complete` looks up the conditions by
 * that one.
 */
const progressOf = ({ teahouse: { done, level } }: Role): LevelProgress => ({ completedTasks: { ...done }, level })

export function teahouseRecord(
  role: Role,
): Omit<TeahouseRecord, 'id' | 'enabled' | 'enabledGrids' | 'housekeeper' | 'members'> {
  const { offer, out, free, refreshes } = role.teahouse
  // A deep copy, so that later changes to the offer or to the missions do not reach a record
  // already handed out.
  return structuredClone({
    tasks: offer,
    acceptedTasks: out,
    freeRefresh: free,
    refreshTimes: refreshes,
    informationLevel: levelOf(role),
    condition: progressOf(role),
  })
}

// ---- missions --------------------------------------------------------------------------------------

/** Other missions than those that heroes are out on, none of them twice. */
export function drawOffer(role: Role): number[] {
  const groups = rowsOf(TplType.ManorIntelligenceWeight).filter(({ lv }) => lv === levelOf(role))
  // What can still be drawn. Missions under way leave it now and each drawn one leaves it below,
  // which is what keeps the offer free of repeats.
  const left = new Set(rowsOf(TplType.ManorIntelligenceRefWeight).map(({ id }) => id))
  for (const { taskId } of role.teahouse.out) left.delete(taskId)
  const offer: number[] = []
  while (offer.length < OFFER) {
    // Built anew for every draw, because a list may have run dry. Its group then drops out
    // together with its weight: of groups weighing 70 and 30, the second gets every draw once the
    // first is empty. Groups of weight 0 never take part.
    const open = groups.flatMap(({ list, wig }) => {
      const ids = rowsOf(TplType.ManorIntelligenceRefWeight).filter(row => row.list === list && left.has(row.id))
      return wig && ids.length ? [{ wig, ids }] : []
    })
    // Too few missions are left, so the offer stays shorter than `OFFER`; without this the loop
    // would not end.
    if (!open.length) break
    // The weights decide on a group first; then one row is picked from that group.
    const { id } = luck.pick(pickWeighted(luck, open, ({ wig }) => wig).ids, 1)[0]!
    left.delete(id)
    offer.push(id)
  }
  return offer
}

const tellRefreshes = ({ role, send }: Player) =>
  send(MsgSrvManor.ManorTeahouseResetNumberRec, {
    freeRefresh: role.teahouse.free,
    refreshTimes: role.teahouse.refreshes,
  })

function renewOffer({ role, send }: Player): void {
  role.teahouse.offer = drawOffer(role)
  send(MsgSrvManor.ManorTeahouseRefreshRec, { tasks: [...role.teahouse.offer] })
}

function refresh(player: Player, mode: unknown): void {
  const { teahouse } = player.role
  if (mode === 0 && !teahouse.free) return void refuse(player, refusals.alreadyDone)
  // 0 uses up the day's free refresh, 1 pays the `TICKET` price and 2 the `REFRESH` price. This
  // must stand before the payment, where any other truthy value would be charged as 2.
  if (mode !== 0 && mode !== 1 && mode !== 2) return void refuse(player)
  if (mode && !pay(player, priceOf(mode === 1 ? TICKET : REFRESH))) return
  if (mode) teahouse.refreshes++
  else teahouse.free = false
  tellRefreshes(player)
  renewOffer(player)
}

function accept(player: Player, taskId: unknown, given: unknown): void {
  const { role, send } = player
  const { offer, out } = role.teahouse
  // The cast converts nothing: `includes` finds only a number that is on offer, and otherwise
  // `row` is false and is refused below.
  const row = offer.includes(taskId as number) && rowOf(TplType.ManorIntelligenceTask, taskId as number)
  const uids = uidsIn(given)
  // Uids without a hero are filtered out, so a shorter list than `uids` tells that the player
  // lacks one of them.
  const heroes = uids?.map(uid => findHero(role, uid)).filter(hero => !!hero)
  if (!row || !uids || !heroes || heroes.length !== uids.length) return void refuse(player)
  const away = out.flatMap(({ heroIds }) => heroIds)
  if (uids.some(uid => away.includes(uid)) || heroes.length > row.max) return void refuse(player)
  const rows = heroes.map(({ tid }) => rowOf(TplType.Hero, tid))
  // No character may come twice, at least one hero needs the stars, and every camp asked for must
  // be present. One hero may meet the stars and a camp together. An empty party fails, as `some`
  // finds nobody.
  const isFit =
    new Set(rows.map(({ protoId }) => protoId)).size === rows.length &&
    rows.some(({ star }) => star >= row.star) &&
    campsOf(row).every(camp => rows.some(hero => hero.camp === camp))
  if (!isFit) return void refuse(player, missionRefusals.unfitParty)
  if (!pay(player, row.ins)) return
  const task: AcceptedMission = { _idHex: randomUUID(), taskId: row.id, startTime: player.now(), heroIds: uids }
  out.push(task)
  // The place stays empty until the next refresh; accepting draws no replacement.
  role.teahouse.offer = offer.filter(id => id !== row.id)
  send(MsgSrvManor.ManorTeahouseAcceptTaskRec, { tasks: [...role.teahouse.offer], task: structuredClone(task) })
}

/** Heroes come home with what they found; enough of that, and more is told at the teahouse. */
function complete(player: Player, missions: readonly AcceptedMission[]): void {
  const { role, send } = player
  const { teahouse } = role
  const rows = missions.map(({ taskId }) => rowOf(TplType.ManorIntelligenceTask, taskId))
  // Compares by identity, so callers must pass the very objects from `out` and not copies.
  teahouse.out = teahouse.out.filter(mission => !missions.includes(mission))
  for (const { quality } of rows) teahouse.done[quality] = (teahouse.done[quality] ?? 0) + 1
  const asked = levelConditions(worldTables, teahouse.level)
  // `every` is true for an empty list, so without the length test a level that asks for nothing
  // would rise with each completion. One call raises one level at most, and missions beyond the
  // numbers asked are not carried over.
  if (asked.length && asked.every(({ quality, count }) => (teahouse.done[quality] ?? 0) >= count)) {
    teahouse.level++
    teahouse.done = {}
  }
  countDeed(role, 'mission', missions.length)
  send(MsgSrvManor.ManoTeahouserCompleteTaskRec, progressOf(role))
  reward(
    player,
    rows.flatMap(row => parseItems(String(row.reward))),
  )
}

function claim(player: Player, idHex: unknown, hurries: boolean): void {
  const mission = player.role.teahouse.out.find(({ _idHex }) => _idHex === idHex)
  if (!mission) return void refuse(player)
  const rest = restOf(worldTables, mission, player.now())
  if (rest > 0 && !hurries) return void refuse(player, refusals.notYet)
  // Only the time still missing is paid for, by started hours. A mission that is already back
  // costs nothing, even when the request says to hurry.
  if (rest > 0 && !pay(player, priceOf(HURRY), startedHours(rest))) return
  player.send(MsgSrvManor.ManorTeahouseOneRewardRec, { idHex: mission._idHex })
  complete(player, [mission])
}

function claimAll(player: Player): void {
  // Takes only those whose time is up; the others stay out, and nothing can be hurried here.
  const back = player.role.teahouse.out.filter(mission => restOf(worldTables, mission, player.now()) <= 0)
  if (!back.length) return void refuse(player, refusals.nothingToClaim)
  player.send(MsgSrvManor.ManorTeahouseAllRewardRec, { idHex: back.map(({ _idHex }) => _idHex) })
  complete(player, back)
}

// ---- what the client knows -------------------------------------------------------------------------

const toldLevels = new WeakMap<Player, number>()

/** The first guests come as soon as the teahouse is opened; the level also changes with the seat by the window. */
function tellNews(player: Player): void {
  const { role, playing, send } = player
  const { teahouse, manor } = role
  if (!playing || !manor.seats[ManorBuildingId.Teahouse]) return
  // Remembered before the level changes, as the end of this function needs to know whether this
  // call opened the teahouse.
  const opens = !teahouse.level
  if (opens) teahouse.level = 1
  const informationLevel = levelOf(role)
  // Nothing is noted for a new player object, so the level is sent at least once; later it is sent
  // when the level or the seat by the window changes it.
  if (toldLevels.get(player) !== informationLevel) {
    toldLevels.set(player, informationLevel)
    send(MsgSrvManor.ManorTeahouseLvUpRec, { informationLevel })
  }
  // The first offer is drawn only at the opening. Drawing it on later calls would replace what the
  // player is choosing from.
  if (!opens) return
  send(MsgSrvManor.ManoTeahouserCompleteTaskRec, progressOf(role))
  tellRefreshes(player)
  renewOffer(player)
}

/** Whether there is a teahouse to ask in. */
const isOpened = (player: Player): boolean => !!player.role.teahouse.level || refuse(player, refusals.notYet)

/** What people tell at the manor's teahouse, and heroes who go and see. */
export const teahouse: Feature = {
  newRole: role => {
    role.teahouse = { level: 0, done: {}, offer: [], out: [], free: true, refreshes: 0, evaporating: 0 }
  },
  newDay: (role, { days }) => {
    role.teahouse.free = true
    role.teahouse.refreshes = 0
    // Adds up over days away: 3 days at 20 a day make 60, which `evaporate` settles on entering.
    role.teahouse.evaporating += days * priceOf(EVAPORATES)[0]!.num!
  },
  clockBack: ({ teahouse }, now) => noLater(now, 'startTime', teahouse.out),
  enter: player => {
    evaporate(player)
    if (player.role.teahouse.level) tellRefreshes(player)
  },
  settled: tellNews,
  handlers: {
    [MsgSrvManor.ManorTeahouseRefreshReq]: (player, { refreshMode }) => {
      if (isOpened(player)) refresh(player, refreshMode)
    },
    [MsgSrvManor.ManorTeahouseAcceptTaskReq]: (player, { taskId, heroIds }) => {
      if (isOpened(player)) accept(player, taskId, heroIds)
    },
    [MsgSrvManor.ManorTeahouseOneRewardReq]: (player, { idHex, type }) => {
      if (isOpened(player)) claim(player, idHex, type === 1)
    },
    [MsgSrvManor.ManorTeahouseAllRewardReq]: player => {
      if (isOpened(player)) claimAll(player)
    },
  },
}
