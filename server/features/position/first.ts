import type { Team, TeamGrid } from '#game/base/data/position/PositionData'
import { TplType } from '#game/base/tpl/TplType'
import type { Role } from '../../feature'
import { rowOf } from '../../rows'

const SIZE = 6
/** More than the strength of anybody. */
const KEPT = 1e6
/** Cells of the first layout, and the jobs that stand in its first row. */
const cells = { front: [2, 1, 3], back: [8, 10, 9] }
const fronts = new Set([1, 4])

/**
 * The strongest heroes, one of each character and each in the row where it belongs. Those who are `kept` give up their
 * seats to nobody.
 */
export function firstTeam(heroes: Role['heroes'], kept: ReadonlySet<string> = new Set()): Team {
  const free = { front: [...cells.front], back: [...cells.back] }
  const characters = new Set<number>()
  const grids: TeamGrid[] = []
  const strength = ({ level, tid }: Role['heroes'][number]) => level * 100 + rowOf(TplType.Hero, tid).star
  const rank = (hero: Role['heroes'][number]) => strength(hero) + (kept.has(hero.uid) ? KEPT : 0)
  for (const { uid, tid } of heroes.toSorted((a, b) => rank(b) - rank(a))) {
    const { protoId, job } = rowOf(TplType.Hero, tid)
    if (grids.length === SIZE || characters.has(protoId)) continue
    characters.add(protoId)
    const [first, second] = fronts.has(job) ? [free.front, free.back] : [free.back, free.front]
    grids.push({ uid, pos: (first.shift() ?? second.shift())!, origin: 0 })
  }
  return { posNum: 1, tid: 1, grids }
}
