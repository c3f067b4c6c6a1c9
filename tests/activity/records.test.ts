/*
 * Checks the helpers that look up, add and remove activity records in plain arrays, with no client
 * or server involved. A record is matched by its funcId alone, so one with the same funcId and
 * another configTid counts as the newer state of the same activity.
 */
import { expect, test } from 'vitest'
import {
  checkAddActivity,
  checkDeleteActivity,
  checkDeleteActivitySingle,
  getActivity,
  getActivityConfigId,
} from '#game/base/data/activity/records'

const record = (funcId: number, configTid = 1) => ({
  base: { funcId, configTid, activityId: 1, startTime: 0, endTime: 0 },
})

test('records are found, replaced in their place and dropped by the activity that they belong to', () => {
  const [a, b, c] = [record(1), record(2), record(3)]
  expect([getActivity([null, undefined, b], 2), getActivity([a], 2), getActivityConfigId([], 1)]).toEqual([
    b,
    null,
    null,
  ])
  const newer = record(1, 7)
  expect(checkAddActivity([a, b], newer)).toEqual([newer, b])
  expect(checkAddActivity([a, b], c)).toEqual([a, b, c])
  // Ids without a record, here 99, are passed over, and the order of the ids plays no part.
  expect(checkDeleteActivity([a, b, c], [3, 1, 99])).toEqual([b])
  expect([a, null].map(entry => checkDeleteActivitySingle(entry, [2]))).toEqual([a, null])
  expect(checkDeleteActivitySingle(a, [1])).toBeNull()
})
