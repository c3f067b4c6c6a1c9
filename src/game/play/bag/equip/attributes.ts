import type { EquipData } from '#game/base/data/bag/items'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'

/** An attribute's name and value. */
const NAME_AND_VALUE = 999902

export const attrText = ({ type, value }: Attr): string =>
  LangTool.getStr(NAME_AND_VALUE, [AttrTool.getTypeStr(type), AttrTool.getValueStr(type, value)])

/** What a piece gives by itself and by its level, in the order of the types. */
export function baseAttrs({ tid, level, tpl }: EquipData): Attr[] {
  const sum = AttrTool.splitStr2Dic(tpl.attr)
  if (level) AttrTool.mergeStr2Dic(sum, HeroTool.getEquipLevelTpl(tid, level)?.attr)
  return AttrTool.attrDic2Arr(sum)
}
