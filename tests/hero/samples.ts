/*
 * Supplies each hero window with an argument it can be opened with, keyed by the window's path.
 * The values are functions, so they are worked out when asked for and read the bag and tables of
 * that moment. Some of them also write to the shared game data, because their window reads more
 * than its argument.
 */
import { openSkills } from '#game/base/rules/hero'
import { Handler } from '#game/base/util/Handler'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { bonusesOf } from '#game/play/hero/attr/bonuses'
import { fittingHeroes, fittingProps, pieces } from '#game/play/hero/upStar/candidates'
import { hero } from '../../tools/owned'

/**
 * The second of the hero's open skills; a hero with a single one would fail here.
 */
const skill = () => ({ tid: openSkills(Game.tpl, hero())[1]!.id })

/** Any of the water camp's heroes with three stars. */
const cost = () => ItemTool.parseItemStr('12:31:2')

/** A hero with a place for each kind of talent slot; the guild taught its job something. */
function talented() {
  // Prefers a hero of six stars or more and falls back to the usual one.
  const heroData = Game.data.bag.hero.list.find(({ tpl }) => tpl.star >= 6) ?? hero()
  const { job } = heroData.tpl
  const line = 2000 + job * 100
  Game.data.guild.myGuildData.talent.talentDic = { [line]: line + 2, [line + 10]: -1, [line + 20]: -1 }
  // Position 1 wears the talent and position 2 is open but empty, so both states can be seen. This
  // changes the hero in the bag itself.
  heroData.talent = { map: { 1: line + 2 }, mapPos: { 1: true, 2: true } }
  return { heroData, pos: 1 }
}

export default {
  'attr/AttrAdd': () => ({ attrs: [{ type: 1, value: 120, next: 150 }] }),
  'cp/CPAdd': () => ({ cur: 52000, add: 1300 }),
  'hero/HeroAttr': () => ({ heroData: hero(), addArr: bonusesOf(hero()) }),
  'hero/HeroDevelop': () => ({ openUid: hero().uid, uids: Game.data.bag.hero.list.map(({ uid }) => uid) }),
  'hero/HeroEquipOn': () => ({ heroData: hero(), type: 1 }),
  'hero/HeroNewSkill': skill,
  'hero/HeroOB': () => {
    // A hero seen from outside brings its measured values along: raw attributes under attr and the
    // total as power. The spread makes a copy, so the hero in the bag stays as it is.
    const { attr: raw, cp: power } = HeroTool.getAttrCP(hero())
    return { hero: { ...hero(), attr: { raw }, power }, bg: {} }
  },
  'hero/HeroRadarChart': () => ({ protoId: hero().tpl.protoId }),
  'hero/HeroShare': () => ({ uid: hero().uid }),
  'hero/HeroTransfer': () => ({ heroData: hero() }),
  'hero/HeroUpGrade': hero,
  'hero/HeroUpGradeSucc': () => ({ heroData: hero(), oldGrade: 0, newGrade: 1 }),
  'hero/HeroUpStarCost': () => ({
    canSelectList: [...fittingHeroes(cost()), ...fittingProps(cost()).flatMap(prop => pieces(prop, 3))],
    costItem: cost(),
    selectHandler: new Handler(null),
  }),
  'hero/HeroUpStarSucc': () => {
    const risen = Game.data.bag.hero.list.find(({ tpl }) => tpl.star >= 6) ?? hero()
    // A hero without a previous row is shown as rising from its own.
    return { list: [{ uid: risen.uid, tidOld: risen.tpl.prevId ?? risen.tid }], reward: { empty: true } }
  },
  'hero/HeroTalentOn': talented,
  'hero/HeroTalentTip': talented,
  'hero/HeroTalentUnlock': talented,
  'hero/familyCrest/familyCrest': () => 3,
  'hero/familyCrest/familyCrestChoose': () => ({ data: fittingHeroes(cost()), costItem: cost() }),
  'hero/familyCrest/FamilyCrestUpLv': () => {
    const step = { type: 3, oldLevel: 3, newLevel: 4, times: 0 }
    // The data has to stand at the new level before the window opens, and the same step then
    // serves as its argument.
    Game.data.familyCrestData.setData(step)
    return step
  },
  'hero/SkillTip': skill,
  'hero/TujianAttrShow': () => ({ tid: 1, protoId: '40070' }),
  'hero/TujianDetail': () => ({ protoId: 20100, type: 0 }),
  'hero/TujianYokeDetail': () => ({ data: Game.data.tujianData.getYokeData()![0] }),
}
