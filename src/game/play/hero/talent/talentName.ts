import type { HeroData } from '#game/base/data/bag/HeroData'
import type { TalentRow } from '#game/base/data/guild/rows'
import type { TalentSlot } from '#game/base/rules/talent'
import { LangTool } from '#game/base/util/tool/LangTool'

/** What the windows about one place for a talent are opened with. */
export interface TalentArgs {
  heroData: HeroData
  pos: TalentSlot
}

export const talentName = ({ name, level }: TalentRow): string => `${LangTool.getStr(name)}Lv.${level}`
