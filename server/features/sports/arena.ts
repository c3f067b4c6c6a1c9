import { MsgSrvPoint } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type { BattleRecord } from '#game/play/battle/record'
import type { PointFight } from '#game/play/sports/messages'
import { gain } from '../../../content/goods'
import { leaderLevelAt, rivalsFor } from '../../../content/pace'
import '../../../content/tables/sports/point'
import { refusals } from '../../../content/tables/texts'
import { luck } from '../../battle/dice'
import type { SideSetup } from '../../battle/fight'
import { sideOf } from '../../battle/sides'
import { countFight } from '../../battle/watched'
import { startOfWeek, type Turn, weekOf } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { give, reward } from '../../goods/bag'
import { isCount, parseItems } from '../../goods/items'
import { isTownsfolk } from '../../neighbours'
import { whenOpen } from '../../opened'
import { snapshotOf } from '../../people'
import { refuse } from '../../refuse'
import { findRow, globalOf, rowOf, rowsOf } from '../../rows'
import type { Shared } from '../../shared'
import { countDeed } from '../../tasks/groups'
import { attemptsLeft, mayTry, useAttemptOr } from '../buyNumToFunction/attempts'
import { forgetPlaces, type PlaceLetter, ranked, rewardPlaces, uidsRanked } from '../rank/ranks'
import { buy, takenOf } from '../shop/limits'

declare module '../../feature' {
  interface Role {
    arena: {
      /** The week that points, fights and boxes belong to. */
      season: number
      points: number
      fights: number
      wins?: number
      boxes: number[]
      /** Whom the player may challenge, also when a season turns meanwhile. */
      offered: string[]
      /** The latest first, of any season. */
      records: PointFight[]
    }
  }
}

interface Places {
  season: number
  uids: string[]
  before?: Places
}

declare module '../../shared' {
  interface Shared {
    /** Everybody in the order of the last season in which a player fought, and of the one before. */
    arenaPlaces?: Places
  }
}

const funcId = FuncId.Integral
export const POINT_RANK = 1020
const TICKET = 170001
const TICKET_PRICE = 170002
const tickets = { shop: 'arena', id: 1 }

const FIRST_POINTS = 1000
const WON = { points: 20, coins: 20 }
/** Who beats old hands gets on faster: a point more for so many levels of theirs. */
const LEVELS_A_POINT = 5
const LOST = { points: -10, coins: 10 }
/** Each rival is drawn from so many who are nearest to a share of what suits the player: one to beat, one to dare. */
const NEAREST = 3
const SHARES = [1.03, 1.17, 1.4]
/** A team can be ahead of its leader. Whoever fell below the first points meets weaker ones. */
const suits = ({ player, stage }: Role, points: number) =>
  rivalsFor(Math.max(player.level, leaderLevelAt(stage))) * Math.min(1, points / FIRST_POINTS)
const RECORDS = 20

const dayLetter: PlaceLetter = {
  title: '资格赛日结',
  text: place => `昨晚收摊时，你排在第${place}名。评委把奖励包好了，趁热。`,
  prizes: rowsOf(TplType.PointDayReward),
}
const seasonLetter: PlaceLetter = {
  title: '资格赛赛季奖励',
  text: place => `这一季你最后排在第${place}名。锅洗干净，下一季再来。`,
  prizes: rowsOf(TplType.PointSeasonReward),
}

// ---- seasons -------------------------------------------------------------------------------------

const newSeason = (season: number) => ({ season, points: FIRST_POINTS, fights: 0, wins: 0, boxes: [] })

/** The player's present season. The last one was rewarded before it is forgotten. */
function arenaOf({ role, world }: Pick<Player, 'role' | 'world'>): Role['arena'] {
  const season = weekOf(world.now())
  if (role.arena.season !== season) Object.assign(role.arena, newSeason(season))
  return role.arena
}

/** What somebody has in a season; null for players who didn't fight in it. Townsfolk never get better or worse. */
function pointsIn(role: Role, season: number): number | null {
  if (isTownsfolk(role)) return 900 + 10 * role.player.level
  const { arena } = role
  return arena.season === season && arena.fights ? arena.points : null
}

/** Letters for the day that ended, and for the season when that was its last. */
function rewardDay(shared: Shared, turn: Turn): void {
  const { now, week, world } = turn
  const uids = week ? uidsRanked(world, POINT_RANK, now - 1) : []
  if (uids.some(uid => world.roles.get(uid))) {
    delete shared.arenaPlaces?.before
    shared.arenaPlaces = { season: weekOf(now - 1), uids, before: shared.arenaPlaces }
  }
  rewardPlaces(turn, POINT_RANK, [dayLetter, ...(week ? [seasonLetter] : [])])
}

/** Everybody in the order of an earlier season, if a player fought in it. */
export function placesIn({ arenaPlaces }: Shared, season: number): string[] | undefined {
  return [arenaPlaces, arenaPlaces?.before].find(places => places?.season === season)?.uids
}

// ---- what the player knows -----------------------------------------------------------------------

const rankOf = ({ role, world }: Player) =>
  ranked(world, POINT_RANK).findIndex(({ owner }) => owner.uid === role.id) + 1

function tell(player: Player): void {
  const { role, world, send } = player
  const { points, fights, wins = 0, boxes } = arenaOf(player)
  send(MsgSrvPoint.myPointDataRep, {
    points,
    rank: rankOf(player),
    seasonChallengeTimes: fights,
    wins,
    free: attemptsLeft(role, funcId),
    bought: takenOf(role, tickets.shop, tickets.id),
    boxes,
    endTime: startOfWeek(weekOf(world.now()) + 1),
  })
  const box = rowsOf(TplType.PointWeekBox).some(({ id, times }) => fights >= times && !boxes.includes(id))
  send(MsgSrvPoint.dotRec, { box })
}

// ---- rivals and fights ---------------------------------------------------------------------------

function offer(player: Player): void {
  const { role, world, send } = player
  const arena = arenaOf(player)
  const rest = world.people
    .list()
    .filter(other => other !== role)
    .flatMap(other => {
      const points = pointsIn(other, arena.season)
      return points === null ? [] : { other, points }
    })
  const suitable = suits(role, arena.points)
  const rivals = SHARES.map(share => {
    const distance = ({ other }: (typeof rest)[number]) => Math.abs(other.player.level - share * suitable)
    const [rival] = luck.pick(rest.toSorted((a, b) => distance(a) - distance(b)).slice(0, NEAREST), 1)
    rest.splice(rest.indexOf(rival!), 1)
    return rival!
  }).reverse()
  arena.offered = rivals.map(({ other }) => other.id)
  const list = rivals.map(({ other, points }) => ({ uid: other.id, base: snapshotOf(other).base, points }))
  send(MsgSrvPoint.GetOpponentRep, { list })
}

/** Whom a player meets who isn't there: the team that was left behind for it, or else the main one. */
export function defenceOf(role: Role): SideSetup {
  const defence = sideOf(role, FuncId.IntegralDefense)
  return defence.fighters.length ? defence : sideOf(role)
}

function challenge(player: Player, uid: string): void {
  const { role, world } = player
  const rival = arenaOf(player).offered.includes(uid) ? world.people.find(uid) : null
  if (!rival) return void refuse(player)
  const ticket = globalOf(TICKET)
  if (!mayTry(player, funcId, ticket)) return
  countFight(player, { story: { funcId }, sides: [sideOf(role, funcId), defenceOf(rival)] }, record => {
    useAttemptOr(player, funcId, ticket)
    return settle(player, rival, record)
  })
}

function settle(player: Player, rival: Role, { uid, winner }: BattleRecord): (watcher: Player) => void {
  const arena = arenaOf(player)
  const win = winner === 1
  const result = win ? WON : LOST
  const before = arena.points
  const extra = win ? Math.floor(rival.player.level / LEVELS_A_POINT) : 0
  arena.points = Math.max(1, before + result.points + extra)
  arena.fights++
  if (win) arena.wins = (arena.wins ?? 0) + 1
  arena.offered = []
  const add = arena.points - before
  const fight = { replayUid: uid, base: snapshotOf(rival).base, win, add, time: player.now() }
  arena.records = [fight, ...arena.records].slice(0, RECORDS)
  const items = parseItems(gain({ arena: result.coins }))
  give(player, items)
  countDeed(player.role, 'arena')
  const { points } = arena
  return watcher => {
    watcher.send(MsgSrvPoint.ChallengeRes, { win, add, points, reward: { items } })
    tell(watcher)
    offer(watcher)
  }
}

function openBox(player: Player, id: number): void {
  const arena = arenaOf(player)
  const box = findRow(TplType.PointWeekBox, id)
  if (!box || arena.fights < box.times) return void refuse(player, refusals.notYet)
  if (arena.boxes.includes(id)) return void refuse(player, refusals.alreadyDone)
  arena.boxes.push(id)
  reward(player, box.reward)
  player.send(MsgSrvPoint.seasonBoxRep, { boxes: arena.boxes })
  tell(player)
}

function buyTickets(player: Player, num: number): void {
  const limit = rowOf(TplType.VipPrivilege, player.role.player.vip).PVPTicketNum ?? 0
  if (!isCount(num)) return void refuse(player)
  if (!limit) return void refuse(player, refusals.soldOut)
  if (!buy(player, { ...tickets, goods: globalOf(TICKET), price: globalOf(TICKET_PRICE), limit }, num)) return
  player.send(MsgSrvPoint.BuyVolmeRep, { bought: takenOf(player.role, tickets.shop, tickets.id) })
}

/** Fights against the defences of others, for points, in seasons of a week. */
export const arena: Feature = {
  newRole: role => {
    role.arena = { ...newSeason(0), offered: [], records: [] }
  },
  // Another season may begin.
  sentAtMidnight: true,
  sharedDay: rewardDay,
  clockBack: (role, now) => {
    const season = weekOf(now)
    if (role.arena.season > season) Object.assign(role.arena, newSeason(season))
    forgetPlaces(role, POINT_RANK, startOfWeek(season + 1))
    noLater(now, 'time', role.arena.records)
  },
  sharedClockBack: (shared, now) => {
    while (shared.arenaPlaces && shared.arenaPlaces.season > weekOf(now)) shared.arenaPlaces = shared.arenaPlaces.before
  },
  ranks: { [POINT_RANK]: (role, _world, at) => pointsIn(role, weekOf(at)) },
  enter: player => {
    tell(player)
    // Whoever left in the middle of a fight never heard whom it may challenge next.
    if (player.role.arena.fights && !player.role.arena.offered.length) offer(player)
  },
  handlers: {
    [MsgSrvPoint.myPointDataReq]: tell,
    [MsgSrvPoint.GetOpponentReq]: whenOpen(funcId, offer),
    [MsgSrvPoint.Challenge]: whenOpen(funcId, (player, { uid }) => challenge(player, uid)),
    [MsgSrvPoint.seasonBoxReq]: whenOpen(funcId, (player, { id }) => openBox(player, id)),
    [MsgSrvPoint.RecordDataReq]: ({ role, send }) => send(MsgSrvPoint.RecordDataRep, { list: role.arena.records }),
    [MsgSrvPoint.BuyVolumeReq]: whenOpen(funcId, (player, { num }) => buyTickets(player, num)),
    [MsgSrvPoint.rankReq]: player => player.send(MsgSrvPoint.rankRec, { rank: rankOf(player) }),
  },
}
