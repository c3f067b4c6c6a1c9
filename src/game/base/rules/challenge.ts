import type { MissionChallengeRow } from '#game/base/data/position/rows'

/** What a stage may ask for beside a victory. */
export const ChallengeKind = { Layout: 102, Job: 103, Camp: 104, Fallen: 200, Health: 201 } as const

const [EXACTLY, AT_MOST, AT_LEAST] = [0, 1, 2]

/** Whether a count is what the condition wants. */
export function fulfils({ target, detection }: MissionChallengeRow, value: number): boolean {
  const wanted = target ?? 0
  if ((detection ?? EXACTLY) === EXACTLY) return value === wanted
  if (detection === AT_MOST) return value <= wanted
  return detection === AT_LEAST && value >= wanted
}
