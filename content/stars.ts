import type { CastMember } from './cast'
import { round } from './goods'

/** How strong a spirit is. The table rows and the texts come from here, and a server may ask it too. */

/** Shares of the average: attack, health, defence, speed. */
const byJob: Record<number, [number, number, number, number]> = {
  1: [1.05, 1.05, 1.1, 1.02],
  2: [1.2, 0.85, 0.75, 0.98],
  3: [1.15, 0.8, 0.75, 1.14],
  4: [0.75, 1.5, 1.6, 0.88],
  5: [0.95, 0.95, 0.95, 1.08],
  6: [0.85, 1.0, 1.0, 1.0],
}
const average = [130, 1250, 42, 104]

/** How many stars lie above the first: common spirits end at 10, rare ones at 13, the rarest at 15. */
export const topStar = (member: CastMember) =>
  member.kind === 'monster' ? member.bornStar + 8 : ({ 3: 10, 4: 13, 5: 15 }[member.bornStar] ?? 10)

export const starsOf = (member: CastMember) =>
  Array.from({ length: topStar(member) - member.bornStar + 1 }, (_, index) => member.bornStar + index)

/** The row of one star; a character's first row is its protoId + 1. */
export const heroTid = (member: CastMember, star: number) => member.protoId + 1 + star - member.bornStar

/** Attack, health, defence, speed at level 1. */
export function baseOf(member: CastMember, star: number): Record<number, number> {
  // Pests have few stars, and fight like anybody who has three.
  const born = member.kind === 'monster' ? 3 : member.bornStar
  const strength = 1 + 0.16 * (star - member.bornStar + born - 3) + 0.04 * (born - 3)
  const [attack, health, defence, speed] = average.map((value, index) => value * byJob[member.job]![index]!) as [
    number,
    number,
    number,
    number,
  ]
  return { 1: attack * strength, 2: health * strength, 3: defence * strength, 4: speed + star }
}

/** What each further level adds. */
export function growthOf(member: CastMember, star: number): Record<number, number> {
  const base = baseOf(member, star)
  return { 1: base[1]! * 0.09, 2: base[2]! * 0.09, 3: base[3]! * 0.07 }
}

/** Level caps of the grades 0, 1, 2 … */
export const gradeCaps = [20, 40, 60, 80, 100, 120]
export const gradeCap = (star: number) => Math.min(Math.max(star - 1, 1), gradeCaps.length - 1)
export const levelCap = (star: number) => (star <= 6 ? gradeCaps[gradeCap(star)]! : 120 + 20 * (star - 6))

/** From which level on enemies have one star more. */
export const starLevels = [1, 30, 45, 60, 80, 100, 120, 150]

/** The last level that anybody can reach. */
export const TOP_LEVEL = 300

/** What the next star costs beside heroes. */
export const goldForStar = (star: number) => round(2000 * 1.9 ** (star - 3))
export const essencesForStar = (star: number) => (star < 6 ? 0 : 10 * (star - 5))

/** An enemy, with the star and the grade that a spirit has at that level. */
export function enemyAt(member: CastMember, level: number): { tid: number; level: number; grade: number } {
  const star = Math.min(member.bornStar + starLevels.filter(from => from <= level).length - 1, topStar(member))
  return { tid: heroTid(member, star), level, grade: gradeAt(level, star) }
}

/** The grade of a spirit that is raised as soon as its level allows. */
export const gradeAt = (level: number, star: number) =>
  Math.min(gradeCaps.filter(cap => cap <= level).length, gradeCap(star))

/** Frame and colour of the stars: blue, purple, gold, then red and rainbow. */
export const qualityOf = (star: number) => (star <= 5 ? Math.max(star - 1, 0) : star <= 10 ? 5 : 6)

/** The level of the k-th skill (0: the plain blow): all rise at star 6, then one after the other. */
export function skillLevel(star: number, index: number): number {
  if (star < 6 || index === 0) return 1
  return star >= 6 + index ? 3 : 2
}
