import { TplType } from '#game/base/tpl/TplType'
import { gain } from '../../../content/goods'
import { Dice } from '../../battle/dice'
import { startOfWeek } from '../../calendar'
import type { Role } from '../../feature'
import { rowsOf } from '../../rows'
import type { World } from '../../world'
import { sendMail } from '../mail/mail'
import { type PlaceLetter, rewardPlaces, uidsRanked } from '../rank/ranks'
import { shelfOf } from '../video/shelf'
import { POINT_RANK, placesIn } from './arena'
import { calendarOf, championOf, draw, playRound, ROUNDS, type Tournament } from './tournament'

declare module '../../feature' {
  interface Role {
    classic: {
      /** By the uid of the fight; `right` once it was fought. */
      guesses: Record<string, { side: 1 | 2; right?: boolean }>
      /** The last tournament whose champion's packet the player took. */
      gift: number
      /** The week of the last letter. */
      letter: number
      /** Whether the day has no fight to guess. */
      idle?: boolean
    }
  }
}

declare module '../../shared' {
  interface Shared {
    tournament?: Tournament
    /** The last champion's red packet. */
    classicGift?: { number: number; uid: string; taken: { uid: string; num: number }[] }
  }
}

export const CLASSIC_RANK = 1040
const ENTRANTS = 64
const RIGHT_GUESS = gain({ arena: 30 })
const SHARE = { least: 50, most: 150 }
const EARLY_TAKERS = 10

/** All players of the arena's last season, and the best townsfolk for the places that are left. */
function entrantsOf(world: World, season: number): Role[] {
  const uids = placesIn(world.shared, season) ?? uidsRanked(world, POINT_RANK, startOfWeek(season))
  const places = uids.flatMap(uid => world.people.find(uid) ?? [])
  let free = ENTRANTS - places.filter(({ account }) => account).length
  return places.filter(({ account }) => account || free-- > 0)
}

const lent = new WeakMap<World, string>()

/** Brings the tournament up to the day. Nobody need be there for it, and whole ones that nobody saw don't take place. */
export function tournamentOf(world: World): Tournament {
  const { shared } = world
  const { number, rounds } = calendarOf(world.now())
  let { tournament } = shared
  if (tournament && tournament.number < number) playUntil(world, tournament, ROUNDS)
  if (!tournament || tournament.number < number) {
    // Tournaments are counted like the weeks they begin in.
    tournament = shared.tournament = draw(number, entrantsOf(world, number - 1))
  }
  if (tournament.number === number) playUntil(world, tournament, rounds)
  const state = `${tournament.number} ${tournament.rounds}`
  if (lent.get(world) !== state) shelfOf(world).lend(tournament.fights.flatMap(({ setup }) => setup ?? []))
  lent.set(world, state)
  return tournament
}

function playUntil(world: World, tournament: Tournament, rounds: number): void {
  while (tournament.rounds < rounds) {
    playRound(world, tournament, world.now())
    settleGuesses(world, tournament)
    if (tournament.rounds === ROUNDS) finish(world, tournament)
  }
}

/** Whoever has a stake in it hears of its rounds on arrival; for all others it waits until somebody looks. */
export function catchUp(world: World): void {
  if (world.shared.tournament || world.shared.arenaPlaces) tournamentOf(world)
}

function settleGuesses(world: World, { fights }: Tournament): void {
  const results = new Map(fights.map(({ uid, winner }) => [uid, winner]))
  for (const role of world.roles.all())
    for (const [uid, guess] of Object.entries(role.classic.guesses)) {
      const winner = results.get(uid)
      if (guess.right !== undefined || !winner) continue
      guess.right = guess.side === winner
      world.changed(role)
      if (guess.right)
        sendMail(world, role, { title: '猜中了', text: '你押的那位赢了。眼光真准，奖励在碗底。', items: RIGHT_GUESS })
    }
}

const letter: PlaceLetter = {
  title: '王者赛奖励',
  text: place => `这一届王者赛，你拿了第${place}名。评委说，下一届还想吃。`,
  prizes: rowsOf(TplType.SportClassicReward),
}

function finish(world: World, tournament: Tournament): void {
  const { number } = tournament
  rewardPlaces({ world, now: startOfWeek(number + 1) }, CLASSIC_RANK, [letter])
  const uid = championOf(tournament)
  if (!uid) return
  const dice = new Dice(number)
  const quick = dice.pick(world.people.townsfolk(), EARLY_TAKERS)
  world.shared.classicGift = { number, uid, taken: quick.map(({ id }) => ({ uid: id, num: shareOf(dice) })) }
}

export const shareOf = (dice: Dice) => SHARE.least + Math.floor(dice.roll() * (SHARE.most - SHARE.least + 1))
