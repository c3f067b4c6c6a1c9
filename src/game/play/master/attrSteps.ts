import type { AttrStep } from '#game/base/util/cell/AttrCell'
import { type AttrDic, AttrTool } from '#game/base/util/tool/AttrTool'

/** How attributes grow from one sum to a later one. */
export const attrSteps = (before: AttrDic, after: AttrDic): AttrStep[] =>
  AttrTool.attrDic2Arr(after).map(({ type, value }) => ({ type, value: before[type] ?? 0, next: value }))
