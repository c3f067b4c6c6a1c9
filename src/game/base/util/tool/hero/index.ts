export { costHeroEnough, isInCamp } from './costs'
export * from './improve'
export * from './lineups'
export * from './locks'
export * from './power'
export * from './spices'
export {
  firstForm,
  getEquipGradeTpl,
  getEquipLevelTpl,
  getHeroAllBaseSkills,
  getHeroBaseSkillTpl,
  getHeroGradeTpl,
  getHeroXLSkillTpl,
  getSkillTplByLevel,
  type HeroSkill,
  isMaxGrade,
  isMaxLevel,
  isMaxStar,
} from './templates'
