/*
 * Answers clients about the weekly classic tournament, takes guesses on its coming fights and
 * hands out shares of the champion's packet. Rounds are played inside tournamentOf, which brings
 * the shared tournament up to the day when it is called; whatever reads world.shared directly sees
 * the state the last such call left. Guesses and the marks for packet and letter live on
 * role.classic, while tournament and packet are shared by all players. stepOf turns the clock into
 * the phase clients see, and toGuess picks the fights that guesses, votes and the dot rest on.
 */
import { MsgSrvClassic } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import type { ClassicFight, ClassicGift, PlayerBase } from '#game/play/sports/messages'
import { goals } from '../../../content/deeds'
import { gain } from '../../../content/goods'
import { helpLevels, helpTasks, SUPPORT } from '../../../content/tables/sports/classic'
import { refusals } from '../../../content/tables/texts'
import { luck } from '../../battle/dice'
import { dayOf, startOfDay, startOfWeek, weekOf } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { reward } from '../../goods/bag'
import { whenOpen } from '../../opened'
import { snapshotOf } from '../../people'
import { refuse } from '../../refuse'
import { countDeed } from '../../tasks/groups'
import type { World } from '../../world'
import { forgetPlaces, uidsRanked } from '../rank/ranks'
import { placesIn } from './arena'
import { CLASSIC_RANK, catchUp, shareOf, tournamentOf } from './course'
import {
  calendarOf,
  groupOf,
  nextPairs,
  ROUNDS,
  SELECTION,
  scoresOf,
  type TournamentFight,
  votesFor,
} from './tournament'

const funcId = FuncId.SportClassic
const GUESSES = 3

// ---- what clients are told -----------------------------------------------------------------------

const baseOf = (world: World, uid: string | null): PlayerBase | null => {
  // A free seat and a uid that find doesn't know both end as null, so a shown side may be null.
  const role = uid && world.people.find(uid)
  return role ? snapshotOf(role).base : null
}

const show = (
  world: World,
  { uid, round, sides, winner, setup }: Omit<TournamentFight, 'winner'> & { winner?: 1 | 2 },
) => {
  // Clients hear whether a replay exists, not the setup itself. The winner is left out for pairs
  // from nextPairs, which are still to be fought.
  const shown: ClassicFight = { uid, round, sides: [baseOf(world, sides[0]), baseOf(world, sides[1])], replay: !!setup }
  return winner ? { ...shown, winner } : shown
}

function stepOf(now: number) {
  const { number, rounds: round, matchTime } = calendarOf(now)
  // Rounds run from 6 to 12 here: 6 to 8 give period 1, 9 and 10 give 2, 11 gives 3, and 12 gives
  // 0. The test for the last round has to come first, or 12 would count as period 3.
  const period = round === ROUNDS ? 0 : round > 10 ? 3 : round > 8 ? 2 : 1
  return { number, period, step: round === ROUNDS ? 2 : 1, round, matchTime, endTime: startOfDay(dayOf(now) + 1) }
}

function tellStep({ world, send }: Player): void {
  const { period, step, round, endTime } = stepOf(world.now())
  send(MsgSrvClassic.ClassicStep, { period, step, round, endTime })
}

function tellData({ role, world, send }: Player): void {
  const { tournament } = world.shared
  // indexOf gives -1 for a player who isn't ranked, so place 0 means no place.
  const place = uidsRanked(world, CLASSIC_RANK).indexOf(role.id) + 1
  const group = tournament ? groupOf(tournament, role.id) : 0
  send(MsgSrvClassic.ClassicDataRec, { data: { ...stepOf(world.now()), rank: place, group } })
}

/** Nobody meets after the final, and a finalist has nothing to guess on the last day. */
function mayGuess(player: Player): boolean {
  const { world } = player
  // The numbers are compared before toGuess is called, because toGuess goes through tournamentOf
  // and would draw and play a tournament just to light a dot.
  const { number, step } = stepOf(world.now())
  // What nobody looked at yet has fights for sure.
  return step === 1 && (world.shared.tournament?.number !== number || toGuess(player).length > 0)
}

/**
 * A single guess for the coming round puts the guess dot out, though more may be left. The gift
 * dot stays until role.classic.gift holds the packet's number.
 */
function tellDot(player: Player): void {
  const { role, world, send } = player
  const { number, round } = stepOf(world.now())
  const begins = `classic-${number}-${round + 1}-`
  const guessed = Object.keys(role.classic.guesses).some(uid => uid.startsWith(begins))
  const gift = world.shared.classicGift
  send(MsgSrvClassic.ClassicDotRec, {
    guess: !guessed && mayGuess(player),
    gift: !!gift && gift.number !== role.classic.gift,
  })
}

/** On Mondays everybody hears whether it will take part, once. */
function writeLetter({ role, world, send }: Player): void {
  const week = weekOf(world.now())
  if (calendarOf(world.now()).rounds !== ROUNDS || role.classic.letter === week) return
  role.classic.letter = week
  // The place in the arena season of the week before; 0 for who had none.
  const rank = (placesIn(world.shared, week - 1) ?? []).indexOf(role.id) + 1
  send(MsgSrvClassic.ClassicInvitation, { rank })
}

// ---- guesses -------------------------------------------------------------------------------------

/** The closest fights of the next round; never one's own, or losing on purpose would pay. */
function toGuess({ role, world }: Player) {
  return nextPairs(tournamentOf(world))
    .flatMap(pair => {
      const [one, two] = pair.sides.map(uid => uid && world.people.find(uid))
      // Pairs with a free seat go too: the distance and the votes need both roles.
      if (!one || !two || one === role || two === role) return []
      const [a, b] = [one.player.power, two.player.power]
      // The gap is relative to the stronger side, so 900 against 1000 counts 0.1, just like 90
      // against 100. The 1 avoids dividing by zero when both powers are 0.
      return { pair, rivals: [one, two] as const, distance: Math.abs(a - b) / Math.max(a, b, 1) }
    })
    .sort((a, b) => a.distance - b.distance)
    .slice(0, GUESSES)
}

/**
 * Leaves out whether a guess was right; that goes out with the guess record.
 */
const sidesOf = ({ classic }: Role) =>
  Object.fromEntries(Object.entries(classic.guesses).map(([uid, { side }]) => [uid, side]))

function tellGuesses(player: Player): void {
  const { round } = stepOf(player.world.now())
  player.send(MsgSrvClassic.ClassicGuessDataRec, { round: round + 1, guesses: sidesOf(player.role) })
}

function guess(player: Player, uid: string, side: number): void {
  const { classic } = player.role
  if (side !== 1 && side !== 2) return void refuse(player)
  // Has to come before the uid is taken apart: one that matches a pair is sure to have the form
  // nextPairs builds.
  if (!toGuess(player).some(({ pair }) => pair.uid === uid)) return void refuse(player, refusals.notYet)
  if (Object.hasOwn(classic.guesses, uid)) return void refuse(player, refusals.alreadyDone)
  // From classic-5-8-3 come classic-5 for the tournament and classic-5-8- for the round.
  const [tournament, round] = [uid.split('-', 2).join('-'), uid.slice(0, uid.lastIndexOf('-') + 1)]
  // Guesses on other tournaments are dropped with the next assignment, so the record doesn't grow
  // from week to week. Earlier rounds of this tournament stay, as the guess record lists them.
  const guesses = Object.entries(classic.guesses).filter(([other]) => other.startsWith(`${tournament}-`))
  // Powers change during a day, and with them the three that are closest.
  if (guesses.filter(([other]) => other.startsWith(round)).length >= GUESSES)
    return void refuse(player, refusals.noAttempts)
  classic.guesses = { ...Object.fromEntries(guesses), [uid]: { side } }
  countDeed(player.role, 'guess')
  tellGuesses(player)
  tellDot(player)
}

function tellVotes(player: Player, uid: string): void {
  // Votes are told for the fights toGuess offers at this moment, which also brings the two roles
  // that votesFor needs.
  const found = toGuess(player).find(({ pair }) => pair.uid === uid)
  if (!found) return void refuse(player)
  player.send(MsgSrvClassic.ClassicGuessRecordRec, { uid, votes: votesFor(found.rivals, uid) })
}

// ---- the champion's packet -----------------------------------------------------------------------

function tellGift({ role, world, send }: Player): void {
  const packet = world.shared.classicGift
  const base = packet && baseOf(world, packet.uid)
  let gift: ClassicGift | null = null
  // Without a packet, or when its champion isn't found, the client gets null. Takers who aren't
  // found are left out of the list.
  if (packet && base) {
    const taken = packet.taken.flatMap(({ uid, num }) => {
      const taker = baseOf(world, uid)
      return taker ? { base: taker, num } : []
    })
    const mine = packet.taken.find(({ uid }) => uid === role.id)?.num ?? 0
    gift = { uid: String(packet.number), base, taken, mine }
  }
  send(MsgSrvClassic.ClassicGiftRec, { gift })
}

function takeGift(player: Player): void {
  const { role, world } = player
  const packet = world.shared.classicGift
  if (!packet) return void refuse(player, refusals.notYet)
  if (role.classic.gift === packet.number) return void refuse(player, refusals.alreadyDone)
  // Marked before anything is given, so that a repeated request is refused above.
  role.classic.gift = packet.number
  // A roll of 0.5 gives 50 + floor(0.5 * 101) = 100.
  const num = shareOf(luck)
  // Entered before tellGift, which looks up the player's own share in this list.
  packet.taken.unshift({ uid: role.id, num })
  tellGift(player)
  reward(player, gain({ arena: num }))
  tellDot(player)
}

/** Teams fight for a crown through the week, and everybody guesses and cheers. */
export const classic: Feature = {
  // -1 stands for no packet and no letter yet.
  newRole: role => {
    role.classic = { guesses: {}, gift: -1, letter: -1 }
  },
  newDay: (_role, { world }) => catchUp(world),
  // Marks from a later tournament or week would match again once the clock gets there, and the
  // player would miss that packet or letter.
  clockBack: (role, now) => {
    const { classic } = role
    const { number } = calendarOf(now)
    const isAhead = (uid: string) => Number(uid.split('-')[1]) > number
    // One guess from ahead clears the whole record, not just that entry.
    if (Object.keys(classic.guesses).some(isAhead)) classic.guesses = {}
    if (classic.gift > number) classic.gift = -1
    if (classic.letter > weekOf(now)) classic.letter = -1
    forgetPlaces(role, CLASSIC_RANK, startOfWeek(number + 1))
  },
  sharedClockBack: (shared, now) => {
    const { number } = calendarOf(now)
    // tournamentOf replaces a tournament with a lower number and plays on one with the same
    // number. One from ahead would be returned as it is until the clock caught up.
    if (shared.tournament && shared.tournament.number > number) delete shared.tournament
    if (shared.classicGift && shared.classicGift.number > number) delete shared.classicGift
  },
  ranks: {
    [CLASSIC_RANK]: ({ id }, { shared: { tournament } }) => {
      const value = tournament && scoresOf(tournament).get(id)
      // Four wins in the selection and victories in rounds 7 and 8 give 1 + 4 + 10 + 20 = 35. On
      // equal values, the entrant who stood higher in the arena has the greater second.
      return value ? { value, second: -tournament.entrants.findIndex(({ uid }) => uid === id) } : null
    },
  },
  taskGroups: [
    {
      funcId: FuncId.SportClassicT1,
      // On an idle day the tasks that count guesses are left out, since they couldn't be done.
      tids: ({ classic }) => helpTasks.filter(tid => !classic.idle || goals.get(tid)?.on !== 'guess'),
      renews: 'day',
      claimed: ({ role }) => countDeed(role, 'support', SUPPORT),
    },
    { funcId: FuncId.SportClassicT2, tids: () => helpLevels },
  ],
  enter: player => {
    // Stored on entering because the task group sees just the role; it keeps this value until the
    // next entry.
    player.role.classic.idle = !mayGuess(player)
    tellData(player)
    tellStep(player)
    tellDot(player)
  },
  handlers: {
    [MsgSrvClassic.ClassicDataReq]: whenOpen(funcId, player => {
      // Called for its effect: tellData reads place and group from the shared state and would
      // otherwise show old ones.
      tournamentOf(player.world)
      tellData(player)
      tellDot(player)
      writeLetter(player)
    }),
    /** A group plays the rounds up to the last eight; 0 asks for those after them. */
    [MsgSrvClassic.ClassicGroupReq]: whenOpen(funcId, (player, { group }) => {
      const { world, send } = player
      if (!Number.isInteger(group) || group < 0 || group > 8) return void refuse(player)
      const tournament = tournamentOf(world)
      const { fights, seats } = tournament
      // Group 2 covers seats 8 to 15; group 0 takes the whole bracket.
      const mine = new Set(group ? seats.slice(8 * group - 8, 8 * group) : seats)
      // Groups show rounds 7 to 9, and 0 shows 10 to 12. Fights of the selection appear in
      // neither.
      const isShown = ({ round }: { round: number }) => (group ? round > SELECTION && round < 10 : round > 9)
      // Coming pairs lead, then fights from the newest back. A pair with two free seats is
      // dropped, one with a single free seat stays.
      const shown = [...nextPairs(tournament), ...fights.toReversed()].filter(
        fight => isShown(fight) && fight.sides.some(uid => uid && mine.has(uid)),
      )
      send(MsgSrvClassic.ClassicGroupRec, { group, fights: shown.map(fight => show(world, fight)) })
    }),
    [MsgSrvClassic.MyRecordReq]: whenOpen(funcId, ({ role, world, send }) => {
      const own = tournamentOf(world).fights.filter(({ sides }) => sides.includes(role.id))
      send(MsgSrvClassic.MyRecordRec, { list: own.toReversed().map(fight => show(world, fight)) })
    }),
    [MsgSrvClassic.ClassicGuessRoundReq]: whenOpen(funcId, player => {
      const { world, send } = player
      const fights = toGuess(player).map(({ pair }) => show(world, pair))
      tellGuesses(player)
      send(MsgSrvClassic.ClassicGuessRoundRec, { round: stepOf(world.now()).round + 1, fights })
    }),
    [MsgSrvClassic.ClassicGuessDataReq]: tellGuesses,
    [MsgSrvClassic.ClassicGuessReq]: whenOpen(funcId, (player, { uid, side }) => guess(player, uid, side)),
    [MsgSrvClassic.ClassicGuessRecordReq]: whenOpen(funcId, (player, { uid }) => tellVotes(player, uid)),
    [MsgSrvClassic.GuessRecordReq]: whenOpen(funcId, ({ role, world, send }) => {
      const { guesses } = role.classic
      // Guesses on fights still to come have no entry in fights and so don't show. tournamentOf
      // may settle guesses just now, but it does so on the same objects that guesses holds.
      const guessed = tournamentOf(world).fights.filter(({ uid }) => Object.hasOwn(guesses, uid))
      const list = guessed.toReversed().map(fight => ({
        fight: show(world, fight),
        side: guesses[fight.uid]!.side,
        right: !!guesses[fight.uid]!.right,
      }))
      send(MsgSrvClassic.GuessRecordRec, { list })
    }),
    [MsgSrvClassic.ClassicGiftReq]: whenOpen(funcId, (player, { take }) => {
      // Playing the final is what creates the packet, so the tournament has to be up to date
      // before the packet is shown or taken.
      tournamentOf(player.world)
      if (take) takeGift(player)
      else tellGift(player)
    }),
  },
}
