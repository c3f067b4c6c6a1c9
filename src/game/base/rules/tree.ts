import { TplType } from '#game/base/tpl/TplType'
import { type Attr, type AttrDic, add, readAttrs } from './attrs'
import { gradeRow } from './hero'
import { once, rowsBy, type Tables } from './tables'

const OFFERING = 6
const PLACES = [1, 2, 3, 4]

/** The heroes whose levels decide that of the tree: the highest ones, at equal levels those without a seat. */
export function offeringHeroes<Hero extends { level: number }>(
  heroes: readonly Hero[],
  isSeated: (hero: Hero) => boolean = () => false,
): Hero[] {
  return heroes.toSorted((a, b) => b.level - a.level || Number(isSeated(a)) - Number(isSeated(b))).slice(0, OFFERING)
}

/** The tree's level in its first stage; it doesn't grow before all six are there. */
export const treeLevel = (offering: readonly { level: number }[]): number =>
  offering.length < OFFERING ? 1 : Math.min(...offering.map(({ level }) => level))

/** How far the tree can grow in its second stage: as far as its six heroes of the highest stars could. */
export function treeCap(tables: Tables, heroes: readonly { tid: number }[]): number {
  const caps = heroes.map(({ tid }) => tables.getInfo(TplType.Hero, tid)?.maxLevel ?? 0).sort((a, b) => b - a)
  return caps[OFFERING - 1] ?? 0
}

/** The grade of a hero that is lent a level: what it would have reached on the way there. */
export function lentGrade(tables: Tables, tid: number, level: number): number {
  const { protoId, maxGrade } = tables.getInfo(TplType.Hero, tid)!
  let grade = 0
  while (grade < maxGrade && level >= (gradeRow(tables, protoId, grade)?.maxLevel ?? Number.POSITIVE_INFINITY)) grade++
  return grade
}

// ---- blessings -----------------------------------------------------------------------------------

type Column = 'Addition' | `job${number}`

const sums = once(() => new Map<string, readonly Attr[]>())

/** What a column gives up to a level. Each row adds to the types that it names; row 0 stands for itself. */
function upTo(tables: Tables, column: Column, level: number): readonly Attr[] {
  const key = `${column} ${level}`
  const known = sums(tables).get(key)
  if (known) return known
  const table = column === 'Addition' ? TplType.TreeBlessing : TplType.TreeCampBl
  const row = tables.getInfo(table, level) as Partial<Record<Column, string | null>> | null
  const before = level > 1 ? upTo(tables, column, level - 1) : []
  const attrs = (row?.[column] ? readAttrs(row[column]) : []).map(({ type, value }) => ({
    type,
    value: before.reduce((sum, attr) => (attr.type === type ? sum + attr.value : sum), value),
  }))
  sums(tables).set(key, attrs)
  return attrs
}

export const mainBlessing = (tables: Tables, level: number) => upTo(tables, 'Addition', level)
export const jobBlessing = (tables: Tables, job: number, level: number) => upTo(tables, `job${job}`, level)

export interface Blessings {
  main: number
  job: number
  jobLevel: number
}

/** What heroes of a job get from both blessings. */
export function blessingAttr(tables: Tables, { main, job, jobLevel }: Blessings): AttrDic {
  const attr: AttrDic = {}
  for (const { type, value } of [...mainBlessing(tables, main), ...jobBlessing(tables, job, jobLevel)])
    add(attr, type, value)
  return attr
}

const locksOf = rowsBy(TplType.TreeSkillLock, 'vocation')

/** How many of a job's four skills work. */
export function openPlaces(tables: Tables, job: number, level: number): number {
  if (!level) return 0
  const locks = locksOf(tables, job)
  const closed = locks.findIndex(({ lv }) => lv > level)
  return closed < 0 ? PLACES.length : (locks[closed - 1]?.skillPos ?? 0)
}

/** The skill that stands in a place at a level, working or not. */
export function jobSkill(tables: Tables, job: number, place: number, level: number): number | undefined {
  return tables.getInfo(TplType.TreeSkill, `${job}${place}${String(level).padStart(3, '0')}`)?.skillID
}

export function jobSkills(tables: Tables, job: number, level: number): number[] {
  const open = openPlaces(tables, job, level)
  return PLACES.filter(place => place <= open).flatMap(place => jobSkill(tables, job, place, level) ?? [])
}
