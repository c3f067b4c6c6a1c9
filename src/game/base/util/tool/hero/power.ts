import type { HeroData } from '#game/base/data/bag/HeroData'
import type { EquipData } from '#game/base/data/bag/items'
import type { SkillRow } from '#game/base/data/rows/heroes'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { type AttrDic, AttrTool } from '../AttrTool'
import { getSpicesAllAtt, getSpicesSuitTpl } from './spices'
import { getEquipGradeTpl, getEquipLevelTpl, getHeroGradeTpl, getSkillTplByLevel, skillIdsOf } from './templates'

const suitsOf = rowsBy(TplType.EquipSuit, 'suitType', 'num')

const FAMILY_CREST = 2400
const XL_SKILL_TOP = 6

export interface AttrCP {
  attr: AttrDic
  cp: number
}

/** What a formation adds to its heroes. */
export interface FormationAttr {
  haloAttr?: AttrDic
  bindAttr?: AttrDic
}

/** Skills by family. */
export type SkillSet = Record<number, SkillRow>

/** Of one family only the highest skill counts. */
export function filterHighestSkill(skills: SkillSet, row: SkillRow | null | undefined): void {
  if (row && !(skills[row.protoId]?.level >= row.level)) skills[row.protoId] = row
}

/** What star, level and grade give. */
function ownAttr(hero: HeroData): AttrDic {
  const { baseAttr, growAttr, protoId } = hero.tpl
  const attr = AttrTool.splitStr2Dic(baseAttr)
  if (hero.showLevel) AttrTool.mergeStr2Dic(attr, growAttr, hero.showLevel - 1)
  if (hero.showGrade) AttrTool.mergeStr2Dic(attr, getHeroGradeTpl(protoId, hero.showGrade)?.attr)
  return attr
}

function openSkills(hero: HeroData): (SkillRow | null)[] {
  const open = hero.showGrade ? (getHeroGradeTpl(hero.tpl.protoId, hero.showGrade)?.skillNum ?? 0) : 0
  return skillIdsOf(hero)
    .slice(0, open)
    .map(id => Game.tpl.getInfo(TplType.Skill, id))
}

/** Percentages, from wherever they come, raise only what the hero has by itself. */
function sumPower(own: AttrDic, others: AttrDic, skills: readonly SkillRow[]): AttrCP {
  const { add, base } = AttrTool.splitAddAndBaseAttr(others)
  const raised = { ...own }
  AttrTool.mergeDic2Dic(raised, add)
  const attr = AttrTool.calcAdditionAttr(raised)
  AttrTool.mergeDic2Dic(attr, base)
  const skillCP = skills.reduce((sum, { cp }) => sum + (cp ?? 0), 0)
  return { attr, cp: Math.floor(AttrTool.attrDic2CP(attr) + skillCP) }
}

/** A hero's attributes and combat power, with everything that the player has for it. */
export function getAttrCP(hero: HeroData, extra?: FormationAttr | null): AttrCP {
  const { camp, job, xlSkill } = hero.tpl
  const { familyCrestData, guild, resonateTreeData, decorate } = Game.data
  const skills: SkillSet = {}
  const others: AttrDic = {}
  const learn = (id: number) => filterHighestSkill(skills, Game.tpl.getInfo(TplType.Skill, id))

  for (const row of openSkills(hero)) filterHighestSkill(skills, row)
  const spicesSuit = xlSkill ? getSpicesSuitTpl(hero) : undefined
  if (spicesSuit) filterHighestSkill(skills, getSkillTplByLevel(xlSkill!, spicesSuit.skillLv))

  addEquips(hero, others)
  AttrTool.mergeArr2Dic(others, getSpicesAllAtt(hero))
  if (Game.play.func.checkOpen(FAMILY_CREST, false)) {
    AttrTool.mergeArr2Dic(others, familyCrestData.getFamilyCrestAllAtt(camp))
  }
  for (const { attrIds, levelAttrIds, skillIds } of Object.values(hero.badgeDic)) {
    for (const id of [...(attrIds ?? []), ...(levelAttrIds ?? [])]) {
      AttrTool.mergeStr2Dic(others, Game.tpl.getInfo(TplType.BadgeAtt, id)?.attr)
    }
    skillIds?.forEach(learn)
  }
  if (guild.myGuildData.uid && guild.basic) {
    AttrTool.mergeStr2Dic(others, Game.tpl.getInfo(TplType.GuildLevel, guild.basic.level)?.attr)
  }
  AttrTool.mergeDic2Dic(others, guild.myGuildData.talent.getTalentAttr())
  Object.values(hero.talent?.map ?? {}).forEach(learn)
  AttrTool.mergeDic2Dic(others, resonateTreeData.getBlessingAttr(job))
  resonateTreeData.getSkill(job).forEach(learn)
  AttrTool.mergeDic2Dic(others, decorate.getHonorAttr())
  AttrTool.mergeDic2Dic(others, decorate.getTitleAttr())
  AttrTool.mergeDic2Dic(others, extra?.haloAttr)
  AttrTool.mergeDic2Dic(others, extra?.bindAttr)

  const learned = Object.values(skills)
  for (const { attr } of learned) AttrTool.mergeStr2Dic(others, attr)
  return sumPower(ownAttr(hero), others, learned)
}

function addEquips(hero: HeroData, others: AttrDic): void {
  const suits = new Map<number, number>()
  for (const equip of Object.values(hero.equipDic)) {
    AttrTool.mergeDic2Dic(others, getEquipAttr(equip, hero))
    const { suit } = equip.tpl
    if (suit) suits.set(suit, (suits.get(suit) ?? 0) + 1)
  }
  for (const [suitType, num] of suits) {
    if (num >= 2) AttrTool.mergeStr2Dic(others, suitsOf(suitType, num)[0]?.attr)
  }
}

/** What the hero has by itself, without percentages. */
export function getRawAttrCP(hero: HeroData): AttrCP {
  const attr = ownAttr(hero)
  const skills: SkillSet = {}
  for (const row of openSkills(hero)) filterHighestSkill(skills, row)
  for (const row of Object.values(skills)) AttrTool.mergeStr2Dic(attr, row.attr)
  return { attr, cp: Math.floor(AttrTool.attrDic2CP(attr)) }
}

/** What the atlas shows: the spice skill counts at its top. */
export function getTujianAttr(hero: HeroData): AttrDic {
  const attr = ownAttr(hero)
  for (const row of openSkills(hero)) AttrTool.mergeStr2Dic(attr, row?.attr)
  const { xlSkill } = hero.tpl
  if (xlSkill) AttrTool.mergeStr2Dic(attr, getSkillTplByLevel(xlSkill, XL_SKILL_TOP)?.attr)
  return attr
}

/** What a piece of equipment gives, to its wearer when there is one. */
export function getEquipAttr(equip: EquipData, hero?: HeroData | null): AttrDic {
  const { tid, level, grade, camp, gradeHeroTid, tpl } = equip
  const attr = AttrTool.splitStr2Dic(tpl.attr)
  if (level) AttrTool.mergeStr2Dic(attr, getEquipLevelTpl(tid, level)?.attr)
  if (camp && hero?.tpl.camp === camp) for (const type in attr) attr[type] += attr[type] * (tpl.campBaseRate ?? 0)
  const gradeRow = grade ? getEquipGradeTpl(tid, grade) : null
  AttrTool.mergeStr2Dic(attr, gradeRow?.attr)
  if (gradeHeroTid && hero?.tid === gradeHeroTid) AttrTool.mergeStr2Dic(attr, gradeRow?.heroAttr)
  // Lower values are no heroes.
  if (gradeHeroTid && gradeHeroTid >= 3) {
    const protoId = Game.tpl.getInfo(TplType.Hero, gradeHeroTid)?.protoId
    if (protoId) AttrTool.mergeStr2Dic(attr, Game.tpl.getInfo(TplType.EquipGradeHeroAttr, protoId)?.attr)
  }
  return attr
}

export function getEquipCP(equip: EquipData, hero?: HeroData | null): number {
  return AttrTool.attrDic2CP(getEquipAttr(equip, hero))
}
