import { ManorTaskType } from '#game/base/data/manor/ManorEnum'
import type { AcceptedMission } from '#game/base/data/manor/records'
import type { ManorIntelligenceTaskRow } from '#game/base/data/manor/rows'
import { restOf } from '#game/base/rules/missions'
import { TplType } from '#game/base/tpl/TplType'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

/** A mission as the teahouse lists it. */
export interface Mission {
  type: (typeof ManorTaskType)[keyof typeof ManorTaskType]
  tpl: ManorIntelligenceTaskRow
  /** Of those that heroes are out on, or back from. */
  accepted?: AcceptedMission
}

/** Milliseconds until the heroes are back. */
export const restTime = ({ accepted }: Mission): number =>
  accepted ? restOf(Game.tpl, accepted, Game.data.server.nowTime) : 0

/** Finished ones, then those on offer, then running ones; the best of each first. */
export function listMissions(): Mission[] {
  const { accepted = [], offered = [] } = Game.data.manorData.ManorTeahouseData ?? {}
  const begun = accepted.flatMap((mission): Mission[] => {
    const tpl = Game.tpl.getInfo(TplType.ManorIntelligenceTask, mission.taskId)
    if (!tpl) return []
    const isBack = restOf(Game.tpl, mission, Game.data.server.nowTime) <= 0
    return [{ type: isBack ? ManorTaskType.Has : ManorTaskType.NoHas, tpl, accepted: mission }]
  })
  const onOffer = offered.map((tpl): Mission => ({ type: ManorTaskType.No, tpl }))
  const order = [ManorTaskType.Has, ManorTaskType.No, ManorTaskType.NoHas]
  return [...begun, ...onOffer].sort(
    (a, b) => order.indexOf(a.type) - order.indexOf(b.type) || b.tpl.quality - a.tpl.quality,
  )
}

/** An item that a global parameter names. */
export const globalItem = (id: number) => ItemTool.splitStr2Arr(String(Game.tpl.getGlobal(id)))[0]!
