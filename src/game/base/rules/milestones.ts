import { TplType } from '#game/base/tpl/TplType'

/** The rewards of each rank list that has some, and the text that names a milestone of it. */
export const milestoneTables = {
  1001: [TplType.RankRwdZXJQ, 700148],
  1002: [TplType.RankRwdFLZT, 700149],
  1009: [TplType.RankRwdXLZT, 700150],
  1010: [TplType.RankRwdZLPM, 700151],
  1011: [TplType.RankRwdSXPF, 700152],
  1012: [TplType.RankRwdHXPF, 700153],
  1013: [TplType.RankRwdMXPF, 700154],
  1014: [TplType.RankRwdTXPF, 700155],
  1015: [TplType.RankRwdGXPF, 700156],
  1016: [TplType.RankRwdAXPF, 700157],
  1020: [TplType.RankRwdJFSBF, 700158],
} as const

export type MilestoneTable = (typeof milestoneTables)[keyof typeof milestoneTables][0]

/** Clients name lists, too: what every object has isn't one. */
export const milestonesOf = (rankId: number) =>
  Object.hasOwn(milestoneTables, rankId) ? milestoneTables[rankId as keyof typeof milestoneTables] : null
