import type { MasterHaloRow } from '#game/base/data/master/haloRows'
import type { SkillRow } from '#game/base/data/rows/skills'
import { haloLevels } from '#game/base/rules/halos'
import { TplType } from '#game/base/tpl/TplType'
import { type Attr, AttrTool } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'

/** The rows of a halo, the first level first. */
export const levelsOf = (halo: number): readonly MasterHaloRow[] => haloLevels(Game.tpl, halo)

/** All that the team gains from a halo at a level, together with the bond of all halos. */
export function attrsAt(halo: number, level: number): Attr[] {
  const sum = { ...Game.data.player.haloData.getHaloYokeAttr() }
  for (const { lv, upAttr } of levelsOf(halo)) if (lv <= level) AttrTool.mergeStr2Dic(sum, upAttr)
  return AttrTool.attrSort(AttrTool.attrDic2Arr(AttrTool.calcAdditionAttr(sum)))
}

/** What the first level will bring, as nothing yet. */
export function attrsToCome(halo: number): Attr[] {
  const first = levelsOf(halo).find(({ lv }) => lv === 1)
  return AttrTool.attrSort(AttrTool.splitStr2Arr(first?.upAttr).map(({ type }) => ({ type, value: 0 })))
}

export interface HaloSkill {
  skillId: number
  /** The level that brings it. */
  unlockLv: number
  haloUnlock: boolean
  tpl: MasterHaloRow
}

/** The skills of a halo, each once; higher levels of one are no skills of their own. */
export function skillsOf(halo: number): HaloSkill[] {
  const level = Game.data.player.haloData.itemDics[halo]?.level ?? -1
  const found = new Map<number, HaloSkill>()
  for (const tpl of levelsOf(halo)) {
    const skill: SkillRow | null = tpl.skill ? Game.tpl.getInfo(TplType.Skill, tpl.skill) : null
    if (!skill || skill.id !== skill.protoId || found.has(skill.id)) continue
    found.set(skill.id, { skillId: skill.id, unlockLv: tpl.lv, haloUnlock: level >= tpl.lv, tpl })
  }
  return [...found.values()]
}
