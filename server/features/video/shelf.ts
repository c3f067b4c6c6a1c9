/*
 * Keeps the fights that can be watched again and sorts them into lists. Only setups are stored; a
 * record is made by fighting the setup again when somebody first needs it, and is then remembered.
 * The shelf of a world draws on three sources: the replays held by its roles, a fixed exhibition
 * and fights lent by other features. `shelfOf` makes one shelf per world, on which the counts and
 * the lent fights live in memory.
 */
import { shownLevel } from '#game/base/rules/hero'
import { FuncId } from '#game/base/util/def/FuncId'
import type { BattleRecord } from '#game/play/battle/record'
import { DIVISION_RACE } from '#game/play/sports/messages'
import { ReplayGroup } from '#game/play/video/groups'
import type { ReplayEntry, ReplayProfile, ReplaySide } from '#game/play/video/messages'
import { type FightSetup, fight, type SideSetup } from '../../battle/fight'
import type { Role } from '../../feature'
import type { World } from '../../world'
import { exhibition } from './exhibition'

/** A setup is all it takes to see a fight again: the same one always gives the same record. */
export interface Replay extends FightSetup {
  /** Names it in the service that all servers share. */
  number: number
}

declare module '../../feature' {
  interface Role {
    replays: {
      /** The latest first. */
      own: Replay[]
      collected: Replay[]
      admired: string[]
    }
  }
}

/**
 * Applies to duels and to other fights separately, so a role holds up to 60 of its own.
 */
const OWN_MOST = 30
const LIST_MOST = 20
const QUICK_ROUNDS = 4
/** Fights of players against players, test fights among them. */
const duels = new Set<number>([FuncId.QieCuo, FuncId.Integral, DIVISION_RACE, FuncId.SportClassic, FuncId.BattleTest])
const isDuel = ({ story }: Replay) => duels.has(story.funcId)

/**
 * Keyed by the replay object and not by its uid: a copy of the same setup is fought once more. An
 * entry can go as soon as nothing else holds the replay.
 */
const records = new WeakMap<Replay, BattleRecord>()

export function recordOf(replay: Replay): BattleRecord {
  let record = records.get(replay)
  if (!record) records.set(replay, (record = fight(replay)))
  return record
}

const sideOf = ({ snapshot, fighters, positionTid = 1 }: SideSetup): ReplaySide => ({
  snapshot: snapshot.base,
  positionTid,
  hs: fighters.map(({ hero, pos }) => ({ pos, tid: hero.tid, level: shownLevel(hero) })),
})

function profileOf(replay: Replay): ReplayProfile {
  // Needs the outcome, so the first profile of a replay costs a whole fight. A record without a
  // round counts as round 0.
  const { winner, round = 0, roundMax } = recordOf(replay)
  const { uid, story, now, sides } = replay
  const [side1, side2] = [sideOf(sides[0]), sideOf(sides[1])]
  return { replayUid: uid, winner, round, roundMax, story, createDate: now, side1, side2 }
}

type Pick = (profile: ReplayProfile) => boolean
/**
 * Winner first, loser second. Any result other than 1 puts the second side first.
 */
const sidesByResult = ({ winner, side1, side2 }: ReplayProfile) => (winner === 1 ? [side1, side2] : [side2, side1])
const ofKind =
  (funcId: number): Pick =>
  ({ story }) =>
    story.funcId === funcId

/** What belongs into each list that all players share. */
const lists: Readonly<Record<number, Pick>> = {
  [ReplayGroup.Sparring]: ofKind(FuncId.QieCuo),
  [ReplayGroup.Integral]: ofKind(FuncId.Integral),
  [ReplayGroup.Classic]: ofKind(FuncId.SportClassic),
  [ReplayGroup.Stage]: ofKind(DIVISION_RACE),
  // Looks at the winning side only. A `tid` of 10501 leaves 501 and qualifies, 10500 leaves 500
  // and doesn't.
  [ReplayGroup.NewHeroes]: profile => sidesByResult(profile)[0]!.hs.some(({ tid }) => tid % 10000 > 500),
  [ReplayGroup.Underdogs]: profile => {
    const [winner, loser] = sidesByResult(profile)
    return winner!.snapshot.power < loser!.snapshot.power
  },
  [ReplayGroup.Landslides]: ({ round }) => round <= QUICK_ROUNDS,
  // Both sides must reach level 150, as the lower of the two levels decides.
  [ReplayGroup.Summits]: ({ side1, side2 }) => Math.min(side1.snapshot.level, side2.snapshot.level) >= 150,
}

export interface Counts {
  playedTimes: number
  sharedTimes: number
  admiredTimes: number
}

/** All fights of one world that can be watched again. */
class ReplayShelf {
  private readonly shown: Replay[]
  private readonly counts = new Map<string, Counts>()
  /** In no list: fights that something else speaks of. */
  private readonly lent = new Map<string, Replay>()

  /**
   * The exhibition takes the numbers from 1 upwards; fights of players follow after them.
   */
  constructor(private readonly world: World) {
    this.shown = exhibition(world.openTime, world.people.townsfolk()).map((setup, index) => ({
      ...setup,
      number: index + 1,
    }))
  }

  private all(): Replay[] {
    // Built anew for each search. A fight may appear more than once, for instance in its owner's
    // list and in a collection.
    return [...this.world.roles.all().flatMap(({ replays }) => [...replays.own, ...replays.collected]), ...this.shown]
  }

  find(uid: string): Replay | undefined {
    // Lent fights come first, as a quick lookup by key; the others are searched one by one.
    return this.lent.get(uid) ?? this.all().find(replay => replay.uid === uid)
  }

  /** Lets fights be found by their uids as long as the server runs. */
  lend(setups: readonly FightSetup[]): void {
    // They get the number 0 and stay out of `all`, so `byNumber` doesn't see them and they don't
    // affect the numbering. Lending the same uid again replaces the earlier fight.
    for (const setup of setups) this.lent.set(setup.uid, { ...setup, number: 0 })
  }

  /** A taste of each round. */
  private tournament(): Replay[] {
    // Takes the lent tournament fights whose uid ends in "-1" or "-2"; one ending in "-12" doesn't
    // match.
    return [...this.lent.values()].filter(
      ({ uid, story }) => story.funcId === FuncId.SportClassic && /-[12]$/.test(uid),
    )
  }

  byNumber(number: number): Replay | undefined {
    return this.all().find(replay => replay.number === number)
  }

  /** Fights and keeps the fight, in place of the player's oldest one of its sort. */
  add(role: Role, setup: FightSetup): BattleRecord {
    // One above the highest number still held. The exhibition is part of `all`, so there is a
    // highest number even before any player has fought.
    const replay = { ...setup, number: 1 + Math.max(...this.all().map(({ number }) => number)) }
    const own = [replay, ...role.replays.own]
    // Split by sort before cutting, so many fights of one sort can't push out those of the other.
    // The new replay stands in front and survives the cut.
    const [fought, others] = [own.filter(isDuel), own.filter(other => !isDuel(other))]
    role.replays.own = [...fought.slice(0, OWN_MOST), ...others.slice(0, OWN_MOST)]
    // Fights right away and remembers the record, so the result that is returned is the one that
    // will be watched later.
    return recordOf(replay)
  }

  /**
   * Hands out the stored object itself, which lets callers raise a count in place.
   */
  countsOf(uid: string): Counts {
    let counts = this.counts.get(uid)
    if (!counts) {
      // Mixes the letters of the uid into a number from 0 to 996, the same for the same uid. A uid
      // of just "a" would give (7 * 31 + 97) % 997 = 314, from which follow 314 plays, 18 shares
      // and 103 admirers.
      const crowd = [...uid].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 997, 7)
      // Only exhibition fights start with such numbers; everything else begins at 0.
      const known = this.shown.some(replay => replay.uid === uid)
      counts = known
        ? { playedTimes: crowd, sharedTimes: crowd % 37, admiredTimes: crowd % 211 }
        : { playedTimes: 0, sharedTimes: 0, admiredTimes: 0 }
      this.counts.set(uid, counts)
    }
    return counts
  }

  list(role: Role, group: number): ReplayEntry[] {
    const { own, collected } = role.replays
    // The group comes from a request, so only keys defined in `lists` itself count, not those
    // inherited from Object. An unknown group ends in an empty list below.
    const pick = Object.hasOwn(lists, group) ? lists[group] : undefined
    const entry = (replay: Replay): ReplayEntry => ({
      replayProfile: profileOf(replay),
      ...this.countsOf(replay.uid),
      collect: collected.some(({ uid }) => uid === replay.uid),
    })
    if (group === ReplayGroup.Own)
      return own
        .filter(isDuel)
        .toSorted((a, b) => b.now - a.now)
        .map(entry)
    if (group === ReplayGroup.Collected) return collected.map(entry)
    if (!pick) return []
    // Shared lists draw on the exhibition and the tournament, not on the fights in the roles' own
    // lists. Sorting makes a copy and leaves `shown` in its order.
    const latest = [...this.shown, ...this.tournament()].toSorted((a, b) => b.now - a.now)
    // Filters before cutting, so the list holds the latest 20 that fit and not those that fit
    // among the latest 20. Profiles are needed for the choice, which fights every candidate that
    // has no record yet.
    return latest
      .filter(replay => pick(profileOf(replay)))
      .slice(0, LIST_MOST)
      .map(entry)
  }
}

/**
 * Holds the shelf only as long as its world exists.
 */
const shelves = new WeakMap<World, ReplayShelf>()

export function shelfOf(world: World): ReplayShelf {
  let shelf = shelves.get(world)
  if (!shelf) shelves.set(world, (shelf = new ReplayShelf(world)))
  return shelf
}
