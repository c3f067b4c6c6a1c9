import type { HeroData } from '#game/base/data/bag/HeroData'
import type { EquipData } from '#game/base/data/bag/items'
import { addText, powerOf } from '#game/base/rules/attrs'
import { equipAttr } from '#game/base/rules/gear'
import * as rules from '#game/base/rules/hero'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { type AttrDic, AttrTool } from '../AttrTool'

export type { AttrCP, SkillSet } from '#game/base/rules/hero'
export { learn as filterHighestSkill } from '#game/base/rules/hero'

const FAMILY_CREST = 2400
const XL_SKILL_TOP = 6

/** What a formation adds to its heroes. */
export interface FormationAttr {
  haloAttr?: AttrDic
  bindAttr?: AttrDic
}

/** A hero's attributes and combat power, with everything that the player has for it. */
export function getAttrCP(hero: HeroData, extra?: FormationAttr | null): rules.AttrCP {
  const { camp, job } = hero.tpl
  const { familyCrestData, furData, guild, resonateTreeData, decorate } = Game.data
  const crest = Game.play.func.checkOpen(FAMILY_CREST, false) ? familyCrestData.getFamilyCrestAllAtt(camp) : []
  const inGuild = guild.myGuildData.uid && guild.basic
  const attrs = [
    AttrTool.attrArr2Dic(crest),
    AttrTool.splitStr2Dic(inGuild ? Game.tpl.getInfo(TplType.GuildLevel, inGuild.level)?.attr : null),
    guild.myGuildData.talent.getTalentAttr(),
    resonateTreeData.getBlessingAttr(job),
    decorate.getHonorAttr(),
    decorate.getTitleAttr(),
    furData.getRoomAttr(hero),
    extra?.haloAttr,
    extra?.bindAttr,
  ]
  return rules.heroPower(Game.tpl, hero, { attrs, skills: resonateTreeData.getSkill(job) })
}

/** What the hero has by itself, without percentages. */
export function getRawAttrCP(hero: HeroData): rules.AttrCP {
  const attr = rules.ownAttr(Game.tpl, hero)
  const skills: rules.SkillSet = {}
  for (const row of rules.openSkills(Game.tpl, hero)) rules.learn(skills, row)
  for (const row of Object.values(skills)) addText(attr, row.attr)
  return { attr, cp: Math.floor(powerOf(Game.tpl, attr)) }
}

/** What the atlas shows: the spice skill counts at its top. */
export function getTujianAttr(hero: HeroData): AttrDic {
  const attr = rules.ownAttr(Game.tpl, hero)
  for (const row of rules.openSkills(Game.tpl, hero)) addText(attr, row?.attr)
  const { xlSkill } = hero.tpl
  if (xlSkill) addText(attr, rules.skillOfLevel(Game.tpl, xlSkill, XL_SKILL_TOP)?.attr)
  return attr
}

/** What a piece of equipment gives, to its wearer when there is one. */
export function getEquipAttr(equip: EquipData, hero?: HeroData | null): AttrDic {
  return equipAttr(Game.tpl, equip, hero)
}

export function getEquipCP(equip: EquipData, hero?: HeroData | null): number {
  return AttrTool.attrDic2CP(getEquipAttr(equip, hero))
}
