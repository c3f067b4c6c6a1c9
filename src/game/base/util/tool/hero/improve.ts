/*
 * Answers, for the red dots, whether the player can afford some improvement of a hero right now.
 * Nothing here changes data: each check reads the hero, the bag and the templates and returns a
 * boolean. canBetter joins the checks and stops at the first that succeeds. Checks with an
 * optional slot, position or camp call themselves for each candidate when it is left out, so one
 * function serves both the whole hero and a single cell. Costs in heroes go through
 * costHeroEnough, the others mostly through ItemTool.
 */
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import { crestHeld, crestStep } from '#game/base/rules/crest'
import { GRADE_UP_PROP } from '#game/base/rules/growth'
import { entriesOf } from '#game/base/rules/prices'
import { getSelfCostHeroStr, type TalentSlot, talentSlots } from '#game/base/rules/talent'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import { WealthType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { ItemTool, VirtualType } from '../ItemTool'
import { costHeroEnough } from './costs'
import { getEquipCP } from './power'
import { getSpicesCanWear } from './spices'
import { getHeroGradeTpl } from './templates'

const starsOf = rowsBy(TplType.Hero, 'protoId')

const FAMILY_CREST = 2400
const SPICES = 4000
const EQUIP_SLOTS = [1, 2, 3, 4]
const BADGE_SLOTS = [1, 2]
const SPICES_POSITIONS = [1, 2, 3, 4, 5, 6, 7, 8]

/**
 * Ids of global settings, which param looks up; they aren't the levels and stars themselves.
 */
const Param = { equipFromLevel: 430, spicesFromStar: 110007, treeFromLevel: 1400, treeLead: 1401 } as const

function param(id: number): number {
  return Number(Game.tpl.getGlobal(id))
}

/** Whether the player can make the hero stronger in any way: the red dot of the hero. */
export function canBetter(hero: HeroData): boolean {
  return (
    canLevelOrGradeUp(hero) ||
    canEquipBetter(hero) ||
    canUpStar(hero) ||
    canBadgeBetter(hero) ||
    canSpicesBetter(hero) ||
    canTalentBetter(hero) ||
    canFamilyCrestBetter(hero.tpl.camp)
  )
}

/**
 * A hero is either at the cap of its grade, where only a grade-up counts, or below it, where only
 * a level-up does. A hero with a shared level gets neither.
 */
export function canLevelOrGradeUp(hero: HeroData): boolean {
  if (hero.shareLevel) return false
  const { level, grade, tpl } = hero
  const { wealth, prop } = Game.data.bag
  const topGrade = grade >= tpl.maxGrade
  // Below the top grade the cap comes from the grade's row. Without a row it is 0, which leads to
  // the grade-up branch.
  const cap = topGrade ? tpl.maxLevel : (getHeroGradeTpl(tpl.protoId, grade)?.maxLevel ?? 0)
  if (level >= cap) {
    const next = topGrade ? undefined : getHeroGradeTpl(tpl.protoId, grade + 1)
    return !!next && next.costM0 <= wealth.w0 && next.costItem <= prop.getNum(GRADE_UP_PROP)
  }
  if (level >= param(Param.treeFromLevel)) {
    // The tree limits how far a hero may run ahead. With a lead of 50 and a tree at 1000, level
    // 1049 may still rise and 1050 may not.
    if (level - Game.data.resonateTreeData.getTreeLv() >= param(Param.treeLead)) return false
  }
  const next = Game.tpl.getInfo(TplType.HeroLevel, level + 1)
  return !!next && next.m0 <= wealth.w0 && next.heroExp <= wealth.getNum(WealthType.W4)
}

export function canEquipBetter(hero: HeroData, slot?: number): boolean {
  if (hero.showLevel < param(Param.equipFromLevel)) return false
  // Slots count from 1, so 0 and a missing slot both mean any slot.
  if (!slot) return EQUIP_SLOTS.some(each => canEquipBetter(hero, each))
  const worn = hero.equipDic[slot]
  const wornCP = worn ? getEquipCP(worn, hero) : 0
  // An empty slot needs just one piece that the hero's level allows; a filled one needs a piece of
  // strictly higher power, so an equal one raises no dot.
  return Game.data.bag.equip
    .getEquipByTypeAndJob(slot, hero.tpl.job)
    .some(equip => equip.tpl.onLevel <= hero.showLevel && (!worn || getEquipCP(equip, hero) > wornCP))
}

export function canUpStar(hero: HeroData): boolean {
  const { nextId, costItem, costItem1, costHero, costHero1 } = hero.tpl
  if (!nextId || !ItemTool.checkEnough(costItem) || !ItemTool.checkEnough(costItem1)) return false
  // Both hero costs go into one list, so that no hero is counted for both. The hero itself is
  // passed as the exception because it can't pay for its own star.
  return costHeroEnough([...entriesOf(costHero), ...entriesOf(costHero1)], hero)
}

export function canBadgeBetter(hero: HeroData, slot?: number): boolean {
  if (!slot) return BADGE_SLOTS.some(each => canBadgeBetter(hero, each))
  const open = Game.tpl.getInfo(TplType.BadgeOpen, slot)
  if (!open || hero.showLevel < open.level || hero.tpl.star < open.star) return false
  // Only an empty slot counts: a worn badge isn't compared with those in the bag.
  return !hero.badgeDic[slot] && Game.data.bag.badge.list.length > 0
}

/**
 * Stays one function at module level, so that each call of grouped gets the same key function.
 */
function positionOf({ tpl }: SpicesData): number {
  return tpl.pos
}

export function canSpicesBetter(hero: HeroData, position?: number): boolean {
  if (hero.tpl.star < param(Param.spicesFromStar) || !hero.tpl.xlSkill) return false
  if (!Game.play.func.checkOpen(SPICES, false)) return false
  if (!position) {
    // A free update lights the dot for the hero as a whole, but not for a single position, which
    // is asked below.
    if (Game.data.SpicesMaking.getFreeUpdateNum() > 0) return true
    return SPICES_POSITIONS.some(each => canSpicesBetter(hero, each))
  }
  // A position needs to be empty, and the hero must also be under the number of spices that its
  // star allows.
  if (hero.spicesDic[position] || !getSpicesCanWear(hero)) return false
  return Game.data.bag.spices.grouped(positionOf, position).length > 0
}

/** Whether the hero's character can have talents at all, and this one has the star for the first. */
export function checkCanTalentOn({ tpl }: HeroData): boolean {
  if (tpl.star < needStar(1)) return false
  return (starsOf(tpl.protoId)[0]?.star ?? 0) >= 5
}

/**
 * A slot without a row needs infinitely many stars, so every comparison with it refuses.
 */
function needStar(slot: number): number {
  return Game.tpl.getInfo(TplType.TalentGridOpen, slot)?.needStar ?? Number.POSITIVE_INFINITY
}

export function canTalentBetter(hero: HeroData): boolean {
  return canTalentEquipOn(hero) || canTalentUnlockGrid(hero)
}

/** Whether a slot is empty while a learned talent is free. */
export function canTalentEquipOn({ talent, tpl }: HeroData): boolean {
  const opened = Object.keys(talent?.mapPos ?? {})
  const filled = opened.filter(slot => talent!.map[slot]).length
  // With 3 opened slots and 2 filled, a third unlocked talent of the job gives true; with only 2
  // unlocked, none is left to put in.
  return opened.length > filled && Game.data.guild.myGuildData.talent.getUnlockTalents(tpl.job).length > filled
}

export function canTalentUnlockGrid(hero: HeroData): boolean {
  return talentSlots.some(
    slot => !hero.talent?.mapPos[slot] && hero.tpl.star >= needStar(slot) && talentUnlockEnough(hero, slot),
  )
}

/** Whether the player can pay for a talent slot; the hero itself is no payment. */
export function talentUnlockEnough(hero: HeroData, slot: TalentSlot): boolean {
  const { protoId, camp } = hero.tpl
  const row = Game.tpl.getInfo(TplType.TalentGridUnlock, camp)
  if (!row || !ItemTool.checkEnough(row[`costItem${slot}`])) return false
  const entries = entriesOf(row[`costHero${slot}`])
  const copies = row[`costSelf${slot}`]
  if (copies) {
    const entry = getSelfCostHeroStr(Game.tpl, protoId, copies)
    if (!entry) return false
    // The copies of the hero's own character come first, so they are claimed before the looser
    // entries can use them up.
    entries.unshift(entry)
  }
  return costHeroEnough(entries, hero)
}

export function canFamilyCrestBetter(camp?: number): boolean {
  if (!Game.play.func.checkOpen(FAMILY_CREST, false)) return false
  const { familyCrestData } = Game.data
  // Camps count from 1 and the list from 0, hence the shift by one.
  if (!camp) return (familyCrestData.data.list ?? []).some((_, index) => canFamilyCrestBetter(index + 1))
  const crest = familyCrestData.getItemByType(camp)
  const step = crest && crestStep(Game.tpl, crest)
  if (!step) return false
  // parseInt stops at the first character that is no digit, so this reads just the number that
  // leads the entry.
  const isHeroCost = (entry: string) => Number.parseInt(entry, 10) === VirtualType.HeroByCampStar
  const entries = entriesOf(step.cost)
  if (!entries.filter(entry => !isHeroCost(entry)).every(ItemTool.checkEnoughSingle)) return false
  // A step without a logo is decided by the item costs alone; the hero entries matter only for a
  // step with one.
  if (!step.logo) return true
  // No hero is being improved here, so none is excepted, but locked heroes don't count, unlike in
  // the star-up check.
  return !crestHeld(Game.tpl, crest, Game.data.player.level) && costHeroEnough(entries.filter(isHeroCost), null, true)
}
