import type { AcceptedMission } from '#game/base/data/manor/records'
import type { ManorIntelligenceTaskRow } from '#game/base/data/manor/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { Tables } from './tables'

const HOUR = 3600000

/** The camps of which somebody must come. */
export const campsOf = ({ camp }: Pick<ManorIntelligenceTaskRow, 'camp'>): number[] =>
  String(camp).split('#').map(Number)

/** Milliseconds until the heroes are back; below 0 they wait already. */
export function restOf(tables: Tables, { taskId, startTime }: AcceptedMission, now: number): number {
  return startTime + 1000 * (tables.getInfo(TplType.ManorIntelligenceTask, taskId)?.time ?? 0) - now
}

/** Hours that have to be paid for when heroes hurry home. */
export const startedHours = (rest: number): number => Math.max(0, Math.ceil(rest / HOUR))

/** The missions that the next level asks for, by quality. */
export const levelConditions = (tables: Tables, level: number): { quality: number; count: number }[] =>
  (tables.getInfo(TplType.ManorIntelligenceLevel, level)?.task?.split('#') ?? []).map(entry => {
    const [quality = 0, count = 0] = entry.split(':').map(Number)
    return { quality, count }
  })
