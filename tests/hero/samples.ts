import { openSkills } from '#game/base/rules/hero'
import { Game } from '#game/Game'
import { hero } from '../../tools/owned'

const skill = () => ({ tid: openSkills(Game.tpl, hero())[1]!.id })

export default {
  'attr/AttrAdd': () => ({ attrs: [{ type: 1, value: 120, next: 150 }] }),
  'cp/CPAdd': () => ({ cur: 52000, add: 1300 }),
  'hero/HeroAttr': () => ({ heroData: hero(), addArr: [] }),
  'hero/HeroDevelop': () => ({ openUid: hero().uid, uids: Game.data.bag.hero.list.map(({ uid }) => uid) }),
  'hero/HeroEquipOn': () => ({ heroData: hero(), type: 1 }),
  'hero/HeroNewSkill': skill,
  'hero/HeroOB': () => ({ hero: hero(), bg: {} }),
  'hero/HeroRadarChart': () => ({ protoId: hero().tpl.protoId }),
  'hero/HeroShare': () => ({ uid: hero().uid }),
  'hero/HeroTransfer': () => ({ heroData: hero() }),
  'hero/HeroUpGrade': hero,
  'hero/HeroUpGradeSucc': () => ({ heroData: hero(), oldGrade: 0, newGrade: 1 }),
  'hero/SkillTip': skill,
}
