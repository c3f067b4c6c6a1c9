/** Numbers that rise evenly from one given point to the next: [at, value], and the last value for ever. */
export type Steps = readonly (readonly [at: number, value: number])[]

function along(steps: Steps, at: number): number {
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

/**
 * How strong the enemies of some stages are; between them the road rises evenly. At the eighth stage heroes must have
 * been fed. From there on whoever uses all that makes a team stronger goes on every day, and nobody else does for long.
 */
const road: Steps = [
  [1, 1],
  [4, 3],
  [7, 11],
  [8, 14],
  [12, 18],
  [25, 26],
  [40, 42],
  [60, 54],
  [80, 68],
  [110, 98],
  [140, 124],
  [158, 150],
  [175, 170],
  [192, 184],
  [210, 197],
  [246, 220],
  [280, 246],
  [316, 280],
  [356, 312],
  [396, 330],
  [434, 342],
  [472, 353],
  [540, 368],
]

export const enemiesAt = (stage: number): number => along(road, stage)

/** The leader's level of whoever gets so far without haste. */
export const leaderLevelAt = (stage: number): number =>
  along(
    pace.map(([level, enemies]) => [enemies, level]),
    enemiesAt(stage),
  )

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
