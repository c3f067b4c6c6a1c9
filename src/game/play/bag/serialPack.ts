import type { SerialStageRow } from '#game/base/data/bag/rows'
import { SERIAL_PACK, StageState, stageState } from '#game/base/rules/packs'
import { rowsBy } from '#game/base/rules/tables'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

const stages = rowsBy(TplType.PropLianKaiLiBao, 'giftId')

/** The stages of a pack, the first one first. */
export const stagesOf = (tid: number): readonly SerialStageRow[] => stages(Game.tpl, tid)

/** Whether a pack in the bag has a stage to claim. */
export function isPackReady(uid: string, tid: number = SERIAL_PACK): boolean {
  const claimed = Game.data.bag.lianKaiLiBao?.packs[uid]?.tid
  const { level } = Game.data.player
  return stagesOf(tid).some(stage => stageState(stage, level, claimed) === StageState.Claimable)
}
