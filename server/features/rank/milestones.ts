/*
 * Opens a one-time reward to all players as soon as anybody, a player or one of the townsfolk, has
 * the score that a milestone in a rank list asks for. When a player is settled, `note` first
 * writes into the shared `firsts` what nobody had reached before, and `tellDots` then works out
 * which lists hold something unclaimed; in the other order a fresh first would be missing from
 * that message. Claims are kept by role in `milestones`, while who came first is kept once for the
 * whole world. Both handlers ask `firstAt`, so what a window shows and what can be claimed follow
 * the same rule.
 */
import type { MilestoneRow } from '#game/base/data/rank/rows'
import { MsgSrvRank } from '#game/base/msg/MsgDef'
import { milestonesOf, milestoneTables } from '#game/base/rules/milestones'
import type { Achiever } from '#game/play/rank/messages'
import '../../../content/tables/ranks'
import { refusals } from '../../../content/tables/texts'
import { noLater } from '../../clock'
import type { Feature, Player, Role } from '../../feature'
import { ownIn } from '../../given'
import { reward } from '../../goods/bag'
import { refuse } from '../../refuse'
import { rowsOf } from '../../rows'
import type { World } from '../../world'
import { scoreOf } from './ranks'

interface First {
  uid: string
  time: number
}

declare module '../../feature' {
  interface Role {
    /** Rewards that the player claimed, by rank list. */
    milestones: Record<number, number[]>
  }
}
declare module '../../shared' {
  interface Shared {
    /** Which player reached a milestone before anybody else, by "list:reward". */
    firsts: Record<string, First>
  }
}

const lists = Object.keys(milestoneTables).map(Number)
const rowsIn = (rankId: number): MilestoneRow[] => {
  // A list without milestones gives no rows, so a claim with an unknown `rankId` finds no reward
  // and is refused.
  const [table] = milestonesOf(rankId) ?? []
  return table ? rowsOf(table) : []
}

/** What townsfolk have in each list, the least first. They were here before all players, and never get further. */
const neighbours = new WeakMap<World, Map<number, { role: Role; value: number }[]>>()

/**
 * Scores are worked out once for each world and list and then kept as long as the world object
 * lives, so a later change in them isn't noticed here. Whoever isn't ranked counts as 0.
 */
function neighboursIn(world: World, rankId: number) {
  let known = neighbours.get(world)
  if (!known) neighbours.set(world, (known = new Map()))
  let found = known.get(rankId)
  if (!found) {
    found = world.people
      .townsfolk()
      .map(role => ({ role, value: scoreOf(world, rankId, role)?.value ?? 0 }))
      .sort((a, b) => a.value - b.value)
    known.set(rankId, found)
  }
  return found
}

/** Who reached a milestone first, if anybody has. */
function firstAt(world: World, rankId: number, { id, level }: MilestoneRow): First | null {
  // The values rise, so this finds the one who only just got there: with 10, 40 and 90, a level of
  // 30 goes to the one with 40. Townsfolk come before any player noted in `firsts`.
  const neighbour = neighboursIn(world, rankId).find(({ value }) => value >= level)?.role
  if (neighbour) return { uid: neighbour.id, time: neighbour.createTime }
  return world.shared.firsts[`${rankId}:${id}`] ?? null
}

function achiever(world: World, { uid, time }: First): Achiever {
  const role = world.people.find(uid)
  // If nobody has this uid any more, the record still goes out, with an empty name and no level or
  // pictures.
  const { level, headIcon, headFrame } = role?.player ?? {}
  return { uid, name: role?.name ?? '', level, headIcon, headFrame, time }
}

/** Notes what the player reached before anybody else. */
function note({ role, world, now }: Player): void {
  for (const rankId of lists) {
    const value = scoreOf(world, rankId, role)?.value ?? 0
    for (const row of rowsIn(rankId))
      if (value >= row.level && !firstAt(world, rankId, row))
        world.shared.firsts[`${rankId}:${row.id}`] = { uid: role.id, time: now() }
  }
}

/**
 * Puts the missing list into the role itself, so that an id pushed to the result is kept there.
 */
const claimedIn = ({ milestones }: Role, rankId: number): number[] => (milestones[rankId] ??= [])

const told = new WeakMap<Player, string>()

/** Tells in which lists something waits, when that has changed. */
function tellDots(player: Player): void {
  const { role, world, send } = player
  const data = lists.filter(rankId =>
    rowsIn(rankId).some(row => !claimedIn(role, rankId).includes(row.id) && firstAt(world, rankId, row)),
  )
  // Before the first message nothing is stored, which differs from the empty string, so even an
  // empty list is sent once.
  if (told.get(player) === data.join()) return
  told.set(player, data.join())
  send(MsgSrvRank.RankRedDotDataRec, { data })
}

/** Once somebody has got that far in a rank list, everybody may celebrate. */
export const milestones: Feature = {
  newRole: role => {
    role.milestones = {}
  },
  newShared: shared => {
    shared.firsts = {}
  },
  sharedClockBack: ({ firsts }, now) => noLater(now, 'time', Object.values(firsts)),
  enter: player => {
    // Makes the next `tellDots` send its data even if nothing has changed since the last visit.
    told.delete(player)
  },
  settled: player => {
    note(player)
    tellDots(player)
  },
  handlers: {
    [MsgSrvRank.RankRewardDataReq]: ({ role, world, send }, { rankId }) => {
      const reached = rowsIn(rankId).flatMap(row => {
        const first = firstAt(world, rankId, row)
        return first ? [[row.id, { record: achiever(world, first) }] as const] : []
      })
      send(MsgSrvRank.RankRewardDataRec, {
        rankId,
        rewardMap: Object.fromEntries((ownIn(role.milestones, rankId) ?? []).map(id => [id, true])),
        recordMap: Object.fromEntries(reached),
      })
    },
    [MsgSrvRank.RankRewardReceiveReq]: (player, { rankId, rewardId }) => {
      const row = rowsIn(rankId).find(({ id }) => id === rewardId)
      if (!row) return void refuse(player)
      if (!firstAt(player.world, rankId, row)) return void refuse(player, refusals.notYet)
      const claimed = claimedIn(player.role, rankId)
      if (claimed.includes(row.id)) return void refuse(player, refusals.alreadyDone)
      // The claim is noted before the goods are handed out, and a second request for it ends at
      // the check above.
      claimed.push(row.id)
      reward(player, row.reward)
      player.send(MsgSrvRank.RankRewardReceiveRec, { rankId, rewardId })
    },
  },
}
