import { type AttrDic, AttrTool } from '#game/base/util/tool/AttrTool'

/** The sum of `upAttr` of all rows up to an id. */
export function upAttrsTo(rows: readonly { id: number; upAttr?: string | null }[], id: number): AttrDic {
  const attr: AttrDic = {}
  for (const row of rows) if (row.id <= id) AttrTool.mergeStr2Dic(attr, row.upAttr)
  return attr
}

/**
 * The leader's attributes and combat power. Percentages raise what the levels gave, not the other sources; they stay
 * in the record, for windows to show.
 */
export function masterAttrs(level: AttrDic, others: readonly AttrDic[]): { attr: AttrDic; cp: number } {
  const sum: AttrDic = {}
  for (const other of others) AttrTool.mergeDic2Dic(sum, other)
  const { add, base } = AttrTool.splitAddAndBaseAttr(sum)
  const raised = { ...level }
  AttrTool.mergeDic2Dic(raised, add)
  const attr = AttrTool.calcAdditionAttr(raised)
  AttrTool.mergeDic2Dic(attr, base)
  AttrTool.mergeDic2Dic(attr, add)
  return { attr, cp: Math.floor(AttrTool.attrDic2CPNoHp(attr)) }
}
