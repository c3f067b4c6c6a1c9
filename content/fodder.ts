import type { CastMember } from './cast'
import { anyHero, campHero, heroItem, standIn } from './goods'
import { heroTid } from './stars'

/** Who helps a hero up to the next star: copies of itself, others of its camp, anybody. Each as [star, count]. */
interface Fodder {
  copies: number
  camp?: [star: number, count: number]
  any?: [star: number, count: number]
}

const recipes: Record<number, Fodder> = {
  3: { copies: 0, camp: [3, 2] },
  // Awakening takes heroes as grown as the one who awakes.
  4: { copies: 2, camp: [4, 3] },
  5: { copies: 1, camp: [5, 1] },
  6: { copies: 0, camp: [5, 2] },
  7: { copies: 1, camp: [5, 2] },
  8: { copies: 1, camp: [6, 1] },
  9: { copies: 2, camp: [6, 1], any: [9, 1] },
}

/** The star at which heroes awake. */
export const AWAKENS = 4
const fodderAt = (star: number): Fodder => recipes[star] ?? { copies: 1, any: [9, 1] }

export function copiesFor(member: CastMember, star: number): string | 0 {
  const { copies } = fodderAt(star)
  return copies ? heroItem(heroTid(member, star === AWAKENS ? star : member.bornStar), copies) : 0
}

export function othersFor({ camp }: CastMember, star: number): string {
  const { camp: kin, any } = fodderAt(star)
  return [kin && campHero(camp, ...kin), any && anyHero(...any)].filter(Boolean).join('#')
}

/** The same others as props that pass for them. */
export function standInsFor(camp: number, star: number): string[] {
  const { camp: kin, any } = fodderAt(star)
  return [kin && standIn(camp, ...kin), any && standIn(0, ...any)].filter(entry => !!entry) as string[]
}

const SOULS_OF_3 = 10

/** What is left of a hero in souls: never more than of those who went into it, whoever they were. */
export function soulsOf(star: number): number {
  if (star <= 3) return SOULS_OF_3
  const { copies, camp = [0, 0], any = [0, 0] } = fodderAt(star - 1)
  const copy = star - 1 === AWAKENS ? AWAKENS : 3
  const others = [camp, any].reduce((sum, [of, count]) => sum + (count && count * soulsOf(of)), 0)
  return soulsOf(star - 1) + (copies && copies * soulsOf(copy)) + others
}
