import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { SerialStageRow } from './rows'

/** The prop that opens again and again, a stage at a time, as the leader rises. */
export const SERIAL_PACK = 103411

export const StageState = { Locked: 0, Claimable: 1, Claimed: 2 } as const
export type StageState = (typeof StageState)[keyof typeof StageState]

/** The stages of a pack, the first one first. */
export const stagesOf = rowsBy(TplType.PropLianKaiLiBao, 'giftId')

/** `claimed`: the last stage that the pack gave; a pack that the server tells nothing of gives nothing more. */
export function stageState(stage: SerialStageRow, level: number, claimed: number | undefined): StageState {
  if (level < stage.value) return StageState.Locked
  return claimed !== undefined && claimed < stage.id ? StageState.Claimable : StageState.Claimed
}

/** Whether a pack in the bag has a stage to claim. */
export function isPackReady(uid: string, tid: number = SERIAL_PACK): boolean {
  const claimed = Game.data.bag.lianKaiLiBao?.packs[uid]?.tid
  const { level } = Game.data.player
  return stagesOf(tid).some(stage => stageState(stage, level, claimed) === StageState.Claimable)
}
