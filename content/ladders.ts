import { TplType } from '#game/base/tpl/TplType'
import { defineTable } from './table'

/** The tasks of one edition of an activity, in their order. Answers the edition's id, which no other activity may have. */
export function ladder(id: number, tids: readonly number[]): number {
  defineTable(TplType.ActivityBase, [{ id, group: id }])
  defineTable(
    TplType.ActivityMission,
    tids.map((mission, index) => ({ id: id * 100 + index + 1, group: id, mission })),
    { mission: TplType.Task },
  )
  return id
}
