import type { HeroLock } from '#game/base/data/bag/records'
import type { ShareRecord } from '#game/base/data/resonateTree/ResonateTreeData'
import { MsgSrvHero, MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import { lentGrade, offeringHeroes, treeCap, treeLevel } from '#game/base/rules/tree'
import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import type {} from '#game/play/resonateTree/messages'
import { worldTables } from '../../../content/table'
import { refusals } from '../../../content/tables/texts'
import { FIRST_SLOTS, MOST_SLOTS, SECOND_STAGE, treeRefusals } from '../../../content/tables/worldTree/growth'
import { DAY } from '../../calendar'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { findHero, type OwnedHero } from '../../goods/owned'
import { pay } from '../../goods/pay'
import { isOpen, whenOpen } from '../../opened'
import { refuse } from '../../refuse'
import { rowOf } from '../../rows'
import { countDeed } from '../../tasks/groups'
import { tellBase } from '../hero/growth'
import { takeBreath } from './treeBlessings'

declare module '../../feature' {
  interface Role {
    treeSeats: {
      /** The level of the second stage, in which it no longer follows the heroes; 0 before. */
      level: number
      /** By place: who sits there, and until when nobody may. */
      seats: { heroUid: string; leftTime: number }[]
    }
  }
}

/** In the first stage these places are the offering heroes'. */
const KEPT = 6

const isSeated = ({ treeSeats }: Role, { uid }: OwnedHero) => treeSeats.seats.some(({ heroUid }) => heroUid === uid)
const offering = (role: Role) => offeringHeroes(role.heroes, hero => isSeated(role, hero))

export const treeLevelOf = (role: Role): number => role.treeSeats.level || treeLevel(offering(role))

// ---- who sits where ------------------------------------------------------------------------------

/** What a hero has while it sits below the tree; nothing for all others. */
function lend(role: Role, hero: OwnedHero, level: number): { changed: boolean; lock?: HeroLock } {
  const seated = isSeated(role, hero)
  const [shareLevel, shareGrade] = seated ? [level, lentGrade(worldTables, hero.tid, level)] : [0, 0]
  const changed = (hero.shareLevel ?? 0) !== shareLevel || (hero.shareGrade ?? 0) !== shareGrade
  if (changed) Object.assign(hero, { shareLevel, shareGrade })
  if (!!hero.lock?.heroShare === seated) return { changed }
  hero.lock = { ...hero.lock, ownerUid: hero.uid, heroShare: seated }
  return { changed, lock: hero.lock }
}

/** Whoever is gone has left its seat; whoever became an offering hero stands up for it. */
function clearSeats(role: Role): void {
  const { seats, level } = role.treeSeats
  const standing = new Set(level ? [] : offering(role).map(({ uid }) => uid))
  for (const seat of seats)
    if (seat.heroUid && (standing.has(seat.heroUid) || !findHero(role, seat.heroUid))) seat.heroUid = ''
}

/** Six grown heroes give their own levels to the tree, and sit down in their places. */
function enterSecondStage(player: Player): string[] {
  const { role } = player
  if (role.treeSeats.level || treeLevelOf(role) < SECOND_STAGE || !isOpen(player, FuncId.Tree)) return []
  const six = offering(role)
  role.treeSeats.level = treeLevelOf(role)
  for (const [index, hero] of six.entries()) {
    hero.level = 1
    role.treeSeats.seats[index] = { heroUid: hero.uid, leftTime: 0 }
  }
  return six.map(({ uid }) => uid)
}

function recordOf(role: Role): ShareRecord {
  const { level, seats } = role.treeSeats
  const places = seats.map((seat, index) => [index + 1, { ...seat, pos: index + 1 }] as const)
  return {
    heroShare: {
      shareLvl: treeLevelOf(role),
      secondeGrade: level ? 1 : 0,
      secondGradeMaxLevel: Math.max(level, treeCap(worldTables, role.heroes)),
      lst: level ? [] : offering(role).map(({ uid }) => uid),
      heroShareBag: Object.fromEntries(places),
    },
  }
}

/** What each client knows of its tree. */
const told = new WeakMap<object, string>()

function tell(player: Player, items?: Record<string, number>): void {
  const record = recordOf(player.role)
  told.set(player, JSON.stringify(record))
  player.send(MsgSrvResonateTree.ResonateTreeDataRep, items ? { ...record, items } : record)
}

/** Lets tree and seats follow the heroes there are. */
function followHeroes(player: Player): void {
  const { role, send } = player
  clearSeats(role)
  const given = enterSecondStage(player)
  const level = treeLevelOf(role)
  for (const hero of role.heroes) {
    const { changed, lock } = lend(role, hero, level)
    if (changed || given.includes(hero.uid)) tellBase(player, hero)
    if (lock) send(MsgSrvHero.LockChangeRec, { lock: { ...lock } })
  }
  if (told.get(player) !== JSON.stringify(recordOf(role))) tell(player)
  if (given.length) send(MsgSrvResonateTree.SecondReRep, { heroUids: given })
}

// ---- what the player asks for --------------------------------------------------------------------

function sitDown(player: Player, heroUid: string, pos: number): void {
  const { role, send, now } = player
  const hero = findHero(role, heroUid)
  const { level, seats } = role.treeSeats
  const seat = level || pos > KEPT ? seats[pos - 1] : undefined
  if (!hero || isSeated(role, hero) || !seat || seat.heroUid || seat.leftTime > now())
    return void refuse(player, treeRefusals.noSeat)
  if (!level && offering(role).includes(hero)) return void refuse(player, treeRefusals.offering)
  Object.assign(seat, { heroUid, leftTime: 0 })
  followHeroes(player)
  send(MsgSrvResonateTree.HeroPutRep, { heroUid })
}

/** Takes a hero out of its seat, which then stays empty for a day. Answers whether it sat there. */
export function standUp(player: Player, hero: OwnedHero): boolean {
  const seat = player.role.treeSeats.seats.find(({ heroUid }) => heroUid === hero.uid)
  if (!seat) return false
  Object.assign(seat, { heroUid: '', leftTime: player.now() + DAY })
  followHeroes(player)
  return true
}

/** Each slot has two prices, and the client says which one the player agreed to. */
function payEither(player: Player, type: number, pos: number, prices: readonly ['unlock1' | 're1', 'unlock2' | 're2']) {
  const column = type === 1 ? prices[0] : prices[1]
  return pay(player, rowOf(TplType.TreeReUp, pos)[column])
}

function unlock(player: Player, type: number, pos: number): void {
  const { seats } = player.role.treeSeats
  if (pos !== seats.length + 1 || pos > MOST_SLOTS) return void refuse(player, treeRefusals.noSeat)
  if (!payEither(player, type, pos, ['unlock1', 'unlock2'])) return
  seats.push({ heroUid: '', leftTime: 0 })
  player.send(MsgSrvResonateTree.HeroFieldRep)
}

function endCooldown(player: Player, type: number, pos: number): void {
  const seat = player.role.treeSeats.seats[pos - 1]
  if (!Number.isInteger(pos) || !seat || seat.leftTime <= player.now()) return void refuse(player, refusals.alreadyDone)
  if (!payEither(player, type, pos, ['re1', 're2'])) return
  seat.leftTime = 0
  player.send(MsgSrvResonateTree.DelCdRep)
}

function grow(player: Player): void {
  const { role, send } = player
  const { level } = role.treeSeats
  if (!level || level >= treeCap(worldTables, role.heroes)) return void refuse(player, refusals.notYet)
  if (!pay(player, rowOf(TplType.TreeUp, level).consume)) return
  role.treeSeats.level++
  // The heroes below it can't be fed any more: this is how they grow.
  countDeed(role, 'heroLevelUp')
  // The client counts one up by itself: it must hear this before the new record.
  send(MsgSrvResonateTree.SecondUpRep)
}

/** The world tree lends its level to whoever sits below it. */
export const treeSeats: Feature = {
  newRole: role => {
    role.treeSeats = { level: 0, seats: Array.from({ length: FIRST_SLOTS }, () => ({ heroUid: '', leftTime: 0 })) }
  },
  clockBack: ({ treeSeats }, now) => noLater(now + DAY, 'leftTime', treeSeats.seats),
  standings: { treeLevel: treeLevelOf },
  enter: player => tell(player),
  settled: followHeroes,
  handlers: {
    [MsgSrvResonateTree.ResonateTreeDataReq]: player => tell(player, takeBreath(player.role)),
    [MsgSrvResonateTree.HeroPutReq]: whenOpen(FuncId.Tree, (player, { heroUid, pos }) => sitDown(player, heroUid, pos)),
    [MsgSrvResonateTree.HeroDelReq]: (player, { pos }) => {
      const hero = findHero(player.role, player.role.treeSeats.seats[pos - 1]?.heroUid ?? '')
      if (hero && standUp(player, hero))
        player.send(MsgSrvResonateTree.HeroDelRep, { heroUid: hero.uid, hero: structuredClone(hero) })
      else refuse(player)
    },
    [MsgSrvResonateTree.RemoveHeroByUid]: (player, { heroUid }) => {
      const hero = findHero(player.role, heroUid)
      if (!hero || !standUp(player, hero)) refuse(player)
    },
    [MsgSrvResonateTree.HeroFieldReq]: whenOpen(FuncId.Tree, (player, { type, pos }) => unlock(player, type, pos)),
    [MsgSrvResonateTree.DelCdReq]: whenOpen(FuncId.Tree, (player, { type, pos }) => endCooldown(player, type, pos)),
    [MsgSrvResonateTree.SecondUpReq]: whenOpen(FuncId.Tree, grow),
  },
}
