import type { SpicesAttr } from '#game/base/data/bag/records'
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import { isSet } from '#game/base/tpl/cells'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'

const levelsOf = rowsBy(TplType.SpicesUpgradeAtt, 'proID')
const levelOf = rowsBy(TplType.SpicesUpgradeAtt, 'proID', 'lv')

export interface BaseAttr extends Attr {
  /** The level that wakes it, while it sleeps. */
  from?: number
}

/** What a spice gives by its kind and level. Without a level, as a new one. */
export function baseAttrs(tid: number, level?: number): BaseAttr[] {
  const rows = levelsOf(tid)
  const [row] = level === undefined ? rows : levelOf(tid, level)
  if (!row) return []
  const waking = rows.find(({ additiona }) => isSet(additiona))
  const extra = waking && row.lv < waking.lv ? { cell: waking.additiona, from: waking.lv } : { cell: row.additiona }
  return [
    ...AttrTool.splitStr2Arr(row.att),
    ...AttrTool.splitStr2Arr(extra.cell).map(attr => ({ ...attr, from: extra.from })),
  ]
}

/** The same without what wakes at a level. */
export const plainAttrs = ({ tid, level = 0 }: SpicesData): Attr[] => AttrTool.splitStr2Arr(levelOf(tid, level)[0]?.att)

export function randomAttr({ type, level }: SpicesAttr): Attr {
  const row = Game.tpl.getInfo(TplType.SpicesRandomAttInt, type)!
  return { type: row.type, value: row.add * level }
}

/** "name:value", as all windows of spices write it. */
export const attrLine = (attr: Attr): string => AttrTool.toNameValueStr(attr, ':', 2)

/** The best first. */
export const bestFirst = (a: SpicesData, b: SpicesData): number =>
  b.tpl.quality - a.tpl.quality || (b.level ?? 0) - (a.level ?? 0) || b.tid - a.tid
