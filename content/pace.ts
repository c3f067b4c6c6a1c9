/** Numbers that rise evenly from one given point to the next: [at, value], and the last value for ever. */
export type Steps = readonly (readonly [at: number, value: number])[]

export function along(steps: Steps, at: number): number {
  const next = steps.findIndex(([to]) => to >= at)
  if (next <= 0) return steps.at(next)![1]
  const [[from, low], [to, high]] = [steps[next - 1]!, steps[next]!]
  return Math.round(low + ((high - low) * (at - from)) / (to - from))
}

/** What a team for which everything is done beats without haste, by its leader's level: the level of six enemies. */
const pace: Steps = [
  [8, 6],
  [14, 11],
  [20, 21],
  [30, 48],
  [35, 82],
  [40, 118],
  [45, 152],
  [50, 186],
  [57, 222],
  [65, 262],
  [78, 322],
  [100, 375],
]

export const enemiesFor = (leaderLevel: number): number => along(pace, leaderLevel)

/** The townsfolk, by their level, who are a match for somebody of a leader's level for whose team all is done. */
const rivals: Steps = [
  [20, 18],
  [31, 32],
  [35, 43],
  [42, 55],
  [50, 69],
  [60, 79],
  [70, 86],
  [84, 98],
  [100, 114],
  [150, 170],
]

export const rivalsFor = (leaderLevel: number): number => along(rivals, leaderLevel)
