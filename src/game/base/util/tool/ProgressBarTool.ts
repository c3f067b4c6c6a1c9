/** A mark on a bar: ids count from 1, `num` rises. */
export interface Milestone {
  id: number
  num: number
}

export class ProgressBarTool {
  /** How far a bar is filled, 0 to 1, on which every milestone has an equal share whatever its `num`. */
  static getProgress(value: number | null | undefined, milestones: readonly Milestone[] | null): number | undefined {
    const problem = problemOf(value, milestones)
    if (problem) {
      console.log(problem)
      return undefined
    }
    const marks = milestones!
    const segment = 1 / marks.length
    const at = marks.findLastIndex(mark => mark.num <= value!)
    if (value === 0) return 0
    if (value! >= marks.at(-1)!.num) return 1
    if (at < 0) return (value! / marks[0]!.num) * segment
    const from = marks[at]!
    return ((value! - from.num) / (marks[at + 1]!.num - from.num) + from.id) * segment
  }
}

function problemOf(value: number | null | undefined, milestones: readonly Milestone[] | null): string {
  if (value == null || Number.isNaN(value) || !milestones) return '当前值不存在或者进度条列表不存在！'
  const first = milestones[0]
  if (!first) return '进度条列表数据出错！'
  if (!first.id) return '进度条列表数据缺少id字段或者id字段从0开始！'
  return first.num == null ? '进度条数据缺少【num】字段！' : ''
}
