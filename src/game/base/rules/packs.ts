import type { SerialStageRow } from '#game/base/data/bag/rows'

/** The prop that opens again and again, a stage at a time, as the leader rises. */
export const SERIAL_PACK = 103411

export const StageState = { Locked: 0, Claimable: 1, Claimed: 2 } as const
export type StageState = (typeof StageState)[keyof typeof StageState]

/** `claimed`: the last stage that the pack gave; a pack that the server tells nothing of gives nothing more. */
export function stageState(stage: SerialStageRow, level: number, claimed: number | undefined): StageState {
  if (level < stage.value) return StageState.Locked
  return claimed !== undefined && claimed < stage.id ? StageState.Claimable : StageState.Claimed
}
