import type { HeroData } from '#game/base/data/bag/HeroData'
import type { ManorIntelligenceTaskRow } from '#game/base/data/manor/rows'
import { campsOf } from '#game/base/rules/missions'

/** The heroes who shall go on a mission. */
export class Party {
  heroes: HeroData[] = []

  constructor(readonly mission: ManorIntelligenceTaskRow) {}

  get hasStar(): boolean {
    return this.heroes.some(({ tpl }) => tpl.star >= this.mission.star)
  }

  hasCamp(camp: number): boolean {
    return this.heroes.some(({ tpl }) => tpl.camp === camp)
  }

  /** Takes somebody along, or answers why that can't be. */
  add(hero: HeroData): string | null {
    if (this.heroes.some(({ tpl }) => tpl.protoId === hero.tpl.protoId)) return '不能使用同一个食灵'
    if (this.heroes.length >= this.mission.max) return '已达到最大数量'
    this.heroes.push(hero)
    return null
  }

  remove(hero: HeroData): void {
    this.heroes = this.heroes.filter(({ uid }) => uid !== hero.uid)
  }

  /** Those who may go, the plainest first: of the mission's camps, and others who have the star. */
  sort(heroes: readonly HeroData[]): { suitable: HeroData[]; others: HeroData[] } {
    const camps = campsOf(this.mission)
    const ordered = heroes.toSorted((a, b) => a.tpl.star - b.tpl.star || (b.level ?? 0) - (a.level ?? 0))
    return {
      suitable: ordered.filter(({ tpl }) => camps.includes(tpl.camp)),
      others: ordered.filter(({ tpl }) => !camps.includes(tpl.camp) && tpl.star >= this.mission.star),
    }
  }

  /** Somebody of each camp, and one with the star; answers whether that is enough. */
  fill(free: readonly HeroData[]): boolean {
    this.heroes = []
    const { star, max } = this.mission
    const { suitable, others } = this.sort(free)
    for (const camp of new Set(suitable.map(({ tpl }) => tpl.camp))) {
      const group = suitable.filter(({ tpl }) => tpl.camp === camp)
      const best = this.hasStar ? undefined : group.find(({ tpl }) => tpl.star >= star)
      if (this.heroes.length < max) this.heroes.push(best ?? group[0]!)
    }
    if (!this.hasStar && others[0] && this.heroes.length < max) this.heroes.push(others[0])
    return this.hasStar && campsOf(this.mission).every(camp => this.hasCamp(camp))
  }
}
