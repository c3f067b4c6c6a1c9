import type { HeroData } from '#game/base/data/bag/HeroData'
import { AttrType } from '#game/base/util/def/Type'
import { HeroTool } from '#game/base/util/tool/HeroTool'

/** The attributes that windows about a hero's growth show. */
export const BASE_ATTRS = [AttrType.A1, AttrType.A2, AttrType.A3, AttrType.A4]

/** How far a hero can be levelled at a grade. */
export function levelCap({ tpl }: Pick<HeroData, 'tpl'>, grade: number): number {
  return grade >= tpl.maxGrade ? tpl.maxLevel : (HeroTool.getHeroGradeTpl(tpl.protoId, grade)?.maxLevel ?? 0)
}
