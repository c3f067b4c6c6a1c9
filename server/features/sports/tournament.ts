import { FuncId } from '#game/base/util/def/FuncId'
import { Dice } from '../../battle/dice'
import { type FightSetup, fight } from '../../battle/fight'
import { sideOf } from '../../battle/sides'
import { dayOf, startOfDay, TO_MONDAY } from '../../calendar'
import type { Role } from '../../feature'
import type { World } from '../../world'

/** A fight between two who are named by their uids; nobody stands where a place stayed free. */
export interface TournamentFight {
  uid: string
  round: number
  sides: [string | null, string | null]
  winner: 1 | 2
  /** What it takes to see it again. */
  setup?: FightSetup
}

/** One tournament, from the draw on Tuesday to the final on Monday. */
export interface Tournament {
  number: number
  /** Rounds that were fought: six of selection, then six in which the loser is out. */
  rounds: number
  /** The best of the arena first. */
  entrants: { uid: string; wins: number }[]
  /** The 64 places of the bracket, once the selection is over: neighbours meet. */
  seats: (string | null)[]
  fights: TournamentFight[]
}

export const SELECTION = 6
export const ROUNDS = 12
const SEATS = 2 ** SELECTION

/** The tournament of a day, and how many rounds were fought when it began. */
export function calendarOf(now: number): { number: number; rounds: number; matchTime: number } {
  const day = dayOf(now) + TO_MONDAY - 1
  const number = Math.floor(day / 7)
  const rounds = SELECTION + (day % 7)
  // The final's day belongs to the next one already.
  const next = number + (rounds === ROUNDS ? 1 : 0)
  return { number, rounds, matchTime: startOfDay(next * 7 - TO_MONDAY + 1) }
}

export const draw = (number: number, entrants: readonly Role[]): Tournament => ({
  number,
  rounds: 0,
  entrants: entrants.map(({ id }) => ({ uid: id, wins: 0 })),
  seats: [],
  fights: [],
})

/** Who is still in, in the order of the bracket. */
export function remaining({ seats, fights, rounds }: Tournament): (string | null)[] {
  if (rounds <= SELECTION) return seats
  return fights.filter(({ round }) => round === rounds).map(winnerOf)
}

const winnerOf = ({ sides, winner }: TournamentFight): string | null => sides[winner - 1]!

/** Who meets in the next round; nobody during the selection and after the final. */
export function nextPairs(tournament: Tournament): Omit<TournamentFight, 'winner'>[] {
  const { number, rounds } = tournament
  if (rounds < SELECTION || rounds >= ROUNDS) return []
  const left = remaining(tournament)
  return Array.from({ length: left.length / 2 }, (_, index) => ({
    uid: `classic-${number}-${rounds + 1}-${index + 1}`,
    round: rounds + 1,
    sides: [left[2 * index]!, left[2 * index + 1]!],
  }))
}

/** Fights with the teams that both have saved. Whoever has none loses; nobody need be there. */
function meet(world: World, { uid, round, sides }: Omit<TournamentFight, 'winner'>, now: number): TournamentFight {
  const [one, two] = sides.map(uid => uid && world.people.find(uid))
  if (!one || !two) return { uid, round, sides, winner: one ? 1 : 2 }
  const setup: FightSetup = {
    uid,
    story: { funcId: FuncId.SportClassic, level: round },
    sides: [sideOf(one, FuncId.SportClassic), sideOf(two, FuncId.SportClassic)],
    // The same fight ends in the same way, whenever it is fought.
    seed: [...uid].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 2 ** 31, 7),
    now,
  }
  const winner = !setup.sides[0].fighters.length ? 2 : !setup.sides[1].fighters.length ? 1 : fight(setup).winner
  return { uid, round, sides, winner: winner === 1 ? 1 : 2, setup }
}

/** Each entrant meets another one in each round. Townsfolk among themselves just compare their power. */
function select(world: World, tournament: Tournament, now: number): void {
  const { number, entrants, rounds, fights } = tournament
  const round = rounds + 1
  const people = entrants.map(({ uid }) => world.people.find(uid))
  for (const [index, entrant] of entrants.entries()) {
    const other = index ^ (2 ** rounds)
    const rival = entrants[other]
    if (!rival) entrant.wins++
    if (!rival || other < index) continue
    const [one, two] = [people[index], people[other]]
    if (one?.account || two?.account) {
      const uid = `classic-${number}-${round}-${index + 1}`
      const fought = meet(world, { uid, round, sides: [entrant.uid, rival.uid] }, now)
      fights.push(fought)
      ;(fought.winner === 1 ? entrant : rival).wins++
    } else ((one?.player.power ?? 0) >= (two?.player.power ?? 0) ? entrant : rival).wins++
  }
}

/** The best and the second best can only meet in the final, and so on down. */
function seeded(places: number): number[] {
  let order = [0]
  while (order.length < places) order = order.flatMap(place => [place, 2 * order.length - 1 - place])
  return order
}

export function playRound(world: World, tournament: Tournament, now: number): void {
  if (tournament.rounds >= SELECTION)
    tournament.fights.push(...nextPairs(tournament).map(pair => meet(world, pair, now)))
  else select(world, tournament, now)
  tournament.rounds++
  if (tournament.rounds !== SELECTION) return
  const best = tournament.entrants.toSorted((a, b) => b.wins - a.wins)
  tournament.seats = seeded(SEATS).map(place => best[place]?.uid ?? null)
}

/** Orders all by how far they came: each round of the bracket weighs more than all before it. */
export function scoresOf({ entrants, fights }: Tournament): Map<string, number> {
  const scores = new Map(entrants.map(({ uid, wins }) => [uid, 1 + wins]))
  for (const fought of fights) {
    const winner = winnerOf(fought)
    if (winner && fought.round > SELECTION)
      scores.set(winner, (scores.get(winner) ?? 0) + 10 * 2 ** (fought.round - SELECTION - 1))
  }
  return scores
}

/** The champion, once there is one. */
export const championOf = ({ fights, rounds }: Tournament): string | null =>
  rounds === ROUNDS ? winnerOf(fights.at(-1)!) : null

/** The group of eight whose winner goes on to the last eight; 0 for who isn't in the bracket. */
export const groupOf = ({ seats }: Tournament, uid: string): number => Math.floor(seats.indexOf(uid) / 8) + 1

/** What the townsfolk think of a fight: shares of a hundred. */
export function votesFor([one, two]: readonly [Role, Role], uid: string): [number, number] {
  const [a, b] = [one.player.power ** 2 + 1, two.player.power ** 2 + 1]
  const noise = (new Dice(uid.length + one.player.power).roll() - 0.5) * 10
  const share = Math.min(95, Math.max(5, Math.round((100 * a) / (a + b) + noise)))
  return [share, 100 - share]
}
