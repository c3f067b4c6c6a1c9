import type { ActivityRecord } from '#game/play/activity/messages'

type Maybe<R> = R | null | undefined

/** The activity's record in a list that may have gaps. */
export function getActivity<R extends ActivityRecord>(list: readonly Maybe<R>[], funcId: number): R | null {
  return list.find(record => record?.base.funcId === funcId) ?? null
}

export function getActivityConfigId(list: readonly Maybe<ActivityRecord>[], funcId: number): number | null {
  return getActivity(list, funcId)?.base.configTid ?? null
}

/** The list with the record in the place of the activity's earlier one, or at the end. */
export function checkAddActivity<R extends ActivityRecord>(list: readonly R[], record: R): R[] {
  const { funcId } = record.base
  if (!getActivity(list, funcId)) return [...list, record]
  return list.map(entry => (entry.base.funcId === funcId ? record : entry))
}

export function checkDeleteActivity<R extends ActivityRecord>(list: readonly R[], funcIds: readonly number[]): R[] {
  return list.filter(({ base }) => !funcIds.includes(base.funcId))
}

export function checkDeleteActivitySingle<R extends ActivityRecord>(
  record: Maybe<R>,
  funcIds: readonly number[],
): R | null {
  return record && !funcIds.includes(record.base.funcId) ? record : null
}

/** The state of an activity that has one record. */
export abstract class SingleActivity<R extends ActivityRecord> {
  data: R | null = null
  protected abstract readonly funcId: number

  onClose({ funcIds }: { funcIds: readonly number[] }): void {
    this.data = checkDeleteActivitySingle(this.data, funcIds)
  }

  getActivity(): R | null {
    return getActivity([this.data], this.funcId)
  }
}
