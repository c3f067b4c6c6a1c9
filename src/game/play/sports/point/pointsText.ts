import { LangTool } from '#game/base/util/tool/LangTool'

/** "积分：1020（+20）" */
export const pointsText = ({ points, add }: { points: number; add: number }): string =>
  LangTool.getStr('积分：{s0}（{s1}）', [points, add > 0 ? `+${add}` : add])
