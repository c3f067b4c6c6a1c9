/*
 * Names the server's replay lists and decides which filters and sub-tabs go with them. Each filter
 * is a text with a test on the replay's profile; filtersOf hands VideoView the set for a group,
 * and VideoView runs the test over the cached list.
 */
import type { ReplayProfile } from './messages'

/** The numbers of the server's lists. */
export const ReplayGroup = {
  Own: 1,
  Collected: 2,
  Integral: 3,
  Classic: 4,
  Sparring: 5,
  Stage: 6,
  NewHeroes: 10,
  Underdogs: 11,
  Landslides: 12,
  Summits: 13,
} as const

export interface ReplayFilter {
  text: string
  keeps(profile: ReplayProfile): boolean
}

const all: ReplayFilter = { text: '全部', keeps: () => true }

/** By the level of the winner. */
const levels = (text: string, from: number, to = Number.POSITIVE_INFINITY): ReplayFilter => ({
  text,
  // With winner 2 and side 2 at level 120, only '101-150级' keeps the replay, besides the filter
  // for all. Both bounds are included. A winner without a side gives no level and fits no range.
  keeps: ({ winner, side1, side2 }) => {
    const level = { 1: side1, 2: side2 }[winner]?.snapshot.level
    return level !== undefined && level >= from && level <= to
  },
})

/** By the round of the tournament. */
const rounds = (text: string, from: number, to = from): ReplayFilter => ({
  text,
  // A story without a level counts as 0, below every range here, so only the filter for all keeps
  // it. Level 9 falls under '16强赛'.
  keeps: ({ story: { level = 0 } }) => level >= from && level <= to,
})

const byLevel = [
  all,
  levels('大于150级', 151),
  levels('101-150级', 101, 150),
  levels('51-100级', 51, 100),
  levels('1-50级', 1, 50),
]
const byRound = [
  all,
  rounds('决赛', 12),
  rounds('半决赛', 11),
  rounds('8强赛', 10),
  rounds('16强赛', 9),
  rounds('32强赛', 8),
  rounds('64强赛', 7),
  rounds('选拔赛', 1, 6),
]

const filters: Readonly<Record<number, readonly ReplayFilter[]>> = {
  [ReplayGroup.NewHeroes]: byLevel,
  [ReplayGroup.Underdogs]: byLevel,
  [ReplayGroup.Landslides]: byLevel,
  [ReplayGroup.Sparring]: byLevel,
  [ReplayGroup.Integral]: byLevel,
  [ReplayGroup.Classic]: byRound,
}

/**
 * A group without filters of its own, such as Summits, still gets the one that keeps everything.
 * That one stands first in each set, because VideoView starts at index 0.
 */
export const filtersOf = (group: number): readonly ReplayFilter[] => filters[group] ?? [all]

/** The lists behind the sub-tabs of the first two tabs. */
export const tabGroups: readonly (readonly number[])[] = [
  [ReplayGroup.NewHeroes, ReplayGroup.Underdogs, ReplayGroup.Landslides, ReplayGroup.Summits],
  [ReplayGroup.Sparring, ReplayGroup.Integral, ReplayGroup.Classic, ReplayGroup.Stage],
]
