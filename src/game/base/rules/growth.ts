import { TplType } from '#game/base/tpl/TplType'
import { gradeRow } from './hero'
import type { Tables } from './tables'

/** Up to this level the world tree sets no limit; above it a hero may be only so far ahead of the tree. */
const [TREE_FROM, TREE_LEAD] = [1400, 1401]
/** What grades cost, beside money. */
export const GRADE_UP_PROP = 100001
/** Levels that one press brings at most. */
const MOST = 5

const param = (tables: Tables, id: number) => Number(tables.getInfo(TplType.Global, id)?.param)

/** How far a hero can be levelled at a grade. */
export function levelCap(tables: Tables, tid: number, grade: number): number {
  const row = tables.getInfo(TplType.Hero, tid)
  if (!row) return 0
  return grade >= row.maxGrade ? row.maxLevel : (gradeRow(tables, row.protoId, grade)?.maxLevel ?? 0)
}

function treeBars(tables: Tables, level: number, treeLevel: number): boolean {
  return level > param(tables, TREE_FROM) && level - treeLevel > param(tables, TREE_LEAD)
}

export interface LevelPrice {
  levels: number
  money: number
  heroExp: number
}

/** The levels that a purse pays for at once, and their price. */
export function payableLevels(
  tables: Tables,
  { level, cap }: { level: number; cap: number },
  purse: { money: number; heroExp: number },
  treeLevel = 0,
): LevelPrice {
  const sum = { levels: 0, money: 0, heroExp: 0 }
  for (let next = level + 1; sum.levels < MOST && next <= cap && !treeBars(tables, next, treeLevel); next++) {
    const row = tables.getInfo(TplType.HeroLevel, next)
    if (!row || sum.money + row.m0 > purse.money || sum.heroExp + row.heroExp > purse.heroExp) break
    sum.levels++
    sum.money += row.m0
    sum.heroExp += row.heroExp
  }
  return sum
}

export const mayLevel = (tables: Tables, level: number, cap: number, treeLevel = 0): boolean =>
  level < cap && !treeBars(tables, level + 1, treeLevel)
