import { MsgSrvRank } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { shownLevel } from '#game/base/rules/hero'
import { TplType } from '#game/base/tpl/TplType'
import type { RankEntry } from '#game/play/rank/messages'
import { refusals } from '../../../content/tables/texts'
import { dayOf, type Turn } from '../../calendar'
import type { Feature, Player, Role } from '../../feature'
import { type Items, isCount } from '../../goods/items'
import { isTownsfolk } from '../../neighbours'
import { snapshotOf } from '../../people'
import { refuse } from '../../refuse'
import { features } from '../../registry'
import { rowOf } from '../../rows'
import type { World } from '../../world'
import { rankEntryOf, rankedGuilds } from '../guild/membership'
import { sendMail } from '../mail/mail'

declare module '../../feature' {
  interface Role {
    /** Likes that the player got, by rank list. */
    admired: Record<number, number>
    /** Whom the player liked today, by rank list. */
    likes: Record<number, string[]>
    /** Days that began with a reward for the player's place, by rank list, the latest last. */
    placesPaid: Record<number, number[]>
  }
}

/** What a player is ranked by; nothing for who isn't ranked. */
export interface Score {
  value: number
  extraValue?: number
  /** Decides between equal values, the higher first. */
  second?: number
  replayUid?: string
}
/** `at` is the moment that counts: now, or the last one of what is rewarded. */
export type Scorer = (role: Role, world: World, at: number) => Score | number | null

/** What places are worth, and the letter that brings it. */
export interface PlaceLetter {
  title: string
  text(place: number): string
  prizes: readonly { begin: number; end?: number | null; reward: Items }[]
}

export const inPlace = (place: number): string => `你排在第${place}名，奖励请收好。`

const LONGEST = 100
/** A clock may run ahead by so many rewards until the first of them can come twice. */
export const KEPT = 60
/** The list of guilds, whose window asks in its own way. */
const GUILDS = 1017

/** What a player has in a list; nothing for who isn't ranked there. */
export function scoreOf(world: World, rankId: number, role: Role, at = world.now()): Score | null {
  const scorer = Number.isInteger(rankId) && features.map(({ ranks }) => ranks?.[rankId]).find(Boolean)
  const score = scorer ? scorer(role, world, at) : null
  const details = typeof score === 'number' ? { value: score } : score
  return details && details.value > 0 ? details : null
}

interface Place extends Score {
  role: Role
}

/** Who stands in a list, from the first place on; equals in the order in which they came to town. */
function placesOf(world: World, rankId: number, at?: number): Place[] {
  return world.people
    .list()
    .flatMap(role => {
      const score = scoreOf(world, rankId, role, at)
      return score ? [{ role, ...score }] : []
    })
    .sort((a, b) => b.value - a.value || (b.second ?? 0) - (a.second ?? 0) || a.role.createTime - b.role.createTime)
}

const entryOf = (rankId: number, { role, second: _second, ...score }: Place): RankEntry => ({
  owner: { uid: role.id, ...snapshotOf(role) },
  ...score,
  admireNum: role.admired[rankId] ?? 0,
})

/** The players of a list as its window shows them, from the first place on. */
export const ranked = (world: World, rankId: number): RankEntry[] =>
  placesOf(world, rankId).map(place => entryOf(rankId, place))

/** The uids of all in a list as it stood at that moment. */
export const uidsRanked = (world: World, rankId: number, at?: number): string[] =>
  placesOf(world, rankId, at).map(({ role }) => role.id)

/**
 * Sends the players in a list what their places were worth until a day began. That can come twice, after a crash or
 * when a clock that was ahead is put right: nobody is rewarded for it again.
 */
export function rewardPlaces(
  { world, now }: Pick<Turn, 'world' | 'now'>,
  rankId: number,
  letters: readonly PlaceLetter[],
): void {
  const day = dayOf(now)
  for (const [index, { role }] of placesOf(world, rankId, now - 1).entries()) {
    const paid = role.placesPaid[rankId] ?? []
    if (isTownsfolk(role) || paid.includes(day)) continue
    const place = index + 1
    for (const { title, text, prizes } of letters) {
      const items = prizes.find(({ begin, end }) => place >= begin && place <= (end ?? Infinity))?.reward
      if (!items) continue
      role.placesPaid[rankId] = [...paid, day].slice(-KEPT)
      sendMail(world, role, { title, text: text(place), items })
    }
  }
}

/** What somebody has after `end` was had while the clock was ahead, and begins anew: so do the rewards for it. */
export function forgetPlaces({ placesPaid }: Role, rankId: number, end: number): void {
  const paid = placesPaid[rankId]
  if (paid) placesPaid[rankId] = paid.filter(day => day <= dayOf(end))
}

/** Each hero of a camp counts by its level, and for each of its stars. */
const campScore = ({ heroes }: Role, camp: number): number =>
  heroes.reduce((sum, hero) => {
    const row = rowOf(TplType.Hero, hero.tid)
    return row.camp === camp ? sum + shownLevel(hero) * row.star : sum
  }, 0)

const likesOf = (role: Role, rankId: number) => (role.likes[rankId] ??= [])

function sendList({ role, world, send }: Player, rankId: number, limit: number): void {
  const all = ranked(world, rankId)
  const place = all.findIndex(({ owner }) => owner.uid === role.id)
  send(MsgSrvRank.RankOneDataRec, {
    rankId,
    list: all.slice(0, isCount(limit) ? Math.min(limit, LONGEST) : LONGEST),
    ...(place >= 0 && { my: all[place]! }),
    myRank: place + 1,
    admireTimes: role.likes[rankId]?.length ?? 0,
  })
}

/** Everybody may like each place once a day. */
function like(player: Player, rankId: number, rank: number): boolean {
  const { role, world, send } = player
  const liked = ranked(world, rankId)[rank - 1]
  const other = liked && world.people.find(liked.owner.uid)
  if (!other) return refuse(player)
  const likes = likesOf(role, rankId)
  if (likes.includes(other.id)) return refuse(player, refusals.alreadyDone)
  likes.push(other.id)
  other.admired[rankId] = (other.admired[rankId] ?? 0) + 1
  world.changed(other)
  send(MsgSrvRank.RankGiveLikeRec, { rankId, rank, admireTimes: likes.length })
  return true
}

/** All rank lists. Each feature says what it ranks players by. */
export const ranks: Feature = {
  newRole: role => {
    role.admired = {}
    role.likes = {}
    role.placesPaid = {}
  },
  newDay: role => {
    role.likes = {}
  },
  ranks: {
    1001: ({ stage }) => stage,
    1010: ({ player }) => player.power,
    ...Object.fromEntries([1, 2, 3, 4, 5, 6].map(camp => [1010 + camp, (role: Role) => campScore(role, camp)])),
  },
  handlers: {
    [MsgSrvRank.RankDataReq]: ({ world, send }) => {
      const ids = features.flatMap(({ ranks }) => Object.keys(ranks ?? {}))
      const data: MsgBody<typeof MsgSrvRank.RankDataRec>['data'] = {}
      for (const id of ids) {
        const [first] = placesOf(world, Number(id))
        if (first) data[id] = entryOf(Number(id), first)
      }
      const [guild] = rankedGuilds(world)
      if (guild) data[GUILDS] = rankEntryOf(world, guild)
      send(MsgSrvRank.RankDataRec, { data })
    },
    [MsgSrvRank.RankOneDataReq]: (player, { rankId, limit }) => sendList(player, rankId, limit),
    [MsgSrvRank.RankGiveLikeReq]: (player, { rankId, rank }) => void like(player, rankId, rank),
  },
}
