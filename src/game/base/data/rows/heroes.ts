import type { TplType } from '#game/base/tpl/TplType'
import type { SkillShow } from './battle'
import type { AttrsCell, ItemRow, ItemsCell, TextCell } from './items'

/** One star of one character. */
export interface HeroRow extends ItemRow {
  name1?: TextCell | null
  /** The character. */
  protoId: number
  star: number
  camp: number
  job: number
  damage?: number | null
  pinji?: number | null
  type?: TextCell | null
  baseAttr: AttrsCell
  /** Added for each level above the first. */
  growAttr: AttrsCell
  /** Skill ids joined by "#"; the first is the normal attack. */
  skill: string | number | null
  /** The skill family that worn spices wake. */
  xlSkill?: number | null
  maxGrade: number
  maxLevel: number
  prevId?: number | null
  nextId?: number | null
  awaken?: number | null
  costItem?: ItemsCell
  costItem1?: ItemsCell
  costHero?: ItemsCell
  costHero1?: ItemsCell
  tx?: TextCell | null
  portrait?: TextCell | null
  lihui?: TextCell | null
  model?: TextCell | null
  modelConfig?: TextCell | null
  voice?: TextCell | null
  bbd?: TextCell | null
  bbx?: TextCell | null
  room?: number | null
}

/** The rows of one character, in table order, are its grades 0, 1, 2 … */
export interface HeroGradeRow {
  id: number
  protoId: number
  grade?: number | null
  attr: AttrsCell
  /** How many skills of the hero's list are open. */
  skillNum: number
  maxLevel: number
  costM0: number
  /** Count of the grade-up material. */
  costItem: number
}

export interface SkillRow extends SkillShow {
  id: number
  protoId: number
  level: number
  attr?: AttrsCell
  cp?: number | null
  name?: TextCell | null
  icon?: TextCell | null
  desc?: TextCell | null
  /** What the next level changes. */
  descUp?: TextCell | null
  activeDesc?: TextCell | null
  /** A short label below the icon. */
  jnjb?: TextCell | null
  /** 1 active, 2 passive. */
  type?: number | null
  /** 2, 100 leader, 101 halo: where it comes from. */
  srcType?: number | null
  cd?: number | null
  unlockRound?: number | null
  showBuff?: TextCell | null
}

/** What a character is good at: burst, many at once, healing, control, support, defence. */
export interface HeroRadarChartRow {
  /** The character. */
  id: number
  a1: number
  a2: number
  a3: number
  a4: number
  a5: number
  a6: number
  /** 10 times this reaches the outermost ring. */
  rate: number
}

type TalentCost<Slot extends number> = {
  [K in `costItem${Slot}` | `costSelf${Slot}` | `costHero${Slot}` | `backDot${Slot}`]?: ItemsCell
}

export type TalentGridUnlockRow = { id: number } & TalentCost<1 | 2 | 3 | 4>

/** One level of a talent; its number is also that of the skill that it brings. */
export interface TalentRow {
  id: number
  protoId: number
  level: number
  maxLevel?: number | null
  job: number
  name: TextCell
  icon: TextCell
  /** For every hero, once a guild has learned it. */
  extraAttr?: AttrsCell
  upWealth?: ItemsCell
  upSkillBook?: ItemsCell
}

export interface FamilyCrestRow {
  id: number
  /** The camp. */
  type: number
  lv: number
  upAtt?: AttrsCell
  noteTo?: number | null
  ntMax?: number | null
  cost: ItemsCell
  /** Set on steps that are passed at once and take heroes too. */
  logo?: TextCell | null
}

/** The leader of a line-up, shown as it stands. */
export interface MasterSnapRow {
  id?: number
}

declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.Hero]: HeroRow
    [TplType.HeroGrade]: HeroGradeRow
    [TplType.HeroRadarChart]: HeroRadarChartRow
    [TplType.HeroLevel]: { id: number; m0: number; heroExp: number }
    [TplType.Skill]: SkillRow
    /** Columns "level1", "level2" … hold the skill id of that level. */
    [TplType.SkillProtoLevel]: { id: number; [level: `level${number}`]: number | null | undefined }
    [TplType.TalentGridOpen]: { id: number; needStar: number }
    [TplType.TalentGridUnlock]: TalentGridUnlockRow
    [TplType.Talent]: TalentRow
    [TplType.FamilyCrestUpLv]: FamilyCrestRow
    /** From leader level `num` on crests may rise up to `lv`. */
    [TplType.FamilyCrestLimit]: { id: number; num: number; lv: number }
    /** By camp. */
    [TplType.FamilyCrestBasis]: { id: number; name: TextCell }
    [TplType.StaticInstance]: { id: number; positions: string; masterId?: number | null; positionId: number }
    [TplType.HeroInstance]: { id: number; heroId: number; level: number }
    [TplType.MasterSnap]: MasterSnapRow
    [TplType.DynamicHeroLevelStar]: { id: number; startLevel: number; endLevel: number; offset: number }
  }
}
