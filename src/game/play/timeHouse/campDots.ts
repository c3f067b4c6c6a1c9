import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'

/** On the filter's camps, from the first to the sixth. */
export const campDots = [1, 2, 3, 4, 5, 6].map(camp => DotType[`TimeHouse_Camp${camp}` as 'TimeHouse_Camp1'])

/** Marks the camps in which somebody is ready to awake. */
export function markCamps(isReady: (camp: number) => boolean): void {
  for (const [index, dot] of campDots.entries()) DotTool.setDot(dot, '阵营', isReady(index + 1))
}

export const clearCampDots = (): void => markCamps(() => false)
