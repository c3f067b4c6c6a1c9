import { ManorHeroType, ManorIsHousekeeper } from '#game/base/data/manor/ManorEnum'
import type { ManorHousekeeperAdditionRow } from '#game/base/data/manor/rows'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { charactersOf, keeperBonus, memberBonus, ratings } from '#game/base/rules/manor'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

/** A character that a building takes, and the player's hero of it. */
export interface Candidate {
  protoId: number
  heroTid: number
  heroTpl: HeroRow | null
  type: (typeof ManorHeroType)[keyof typeof ManorHeroType]
  /** Where it serves. */
  funId: number | null
  isHousekeeper: (typeof ManorIsHousekeeper)[keyof typeof ManorIsHousekeeper]
  /** Rates it. */
  tpl: ManorHousekeeperAdditionRow
}

const { HaveBattle, NoHave, YesHaveNoBattle } = ManorHeroType

/** Who is to serve where in a building, until the player confirms it. */
export class SeatPlan {
  /** Template ids, the housekeeper first; 0 is an empty seat. */
  tmpData: number[] = []
  readonly candidates: Candidate[]

  constructor(readonly id: number) {
    const record = Game.data.manorData.getDataById(id)
    if (record && record.enabledGrids)
      this.tmpData = Array.from(
        { length: record.enabledGrids },
        (_, seat) => (seat ? record.members[seat - 1] : record.housekeeper) || 0,
      )
    this.candidates = this.findCandidates()
  }

  private findCandidates(): Candidate[] {
    const { manorData } = Game.data
    const { own, all } = ratings(Game.tpl, this.id)
    if (!own || !all) return []
    const owned = manorData.getHeroData(this.id)
    const candidates = charactersOf(all).map((protoId): Candidate => {
      const hero = manorData.isHaveTid(owned, protoId)
      const funId = hero ? manorData.getIsBattle(hero) : null
      const exclusive = manorData.isHousekeeper(protoId, this.id)
      return {
        protoId,
        heroTid: hero ? hero.tid : 0,
        heroTpl: hero ? hero.tpl : null,
        type: !hero ? NoHave : funId ? HaveBattle : YesHaveNoBattle,
        funId,
        isHousekeeper: exclusive ? ManorIsHousekeeper.Yes : ManorIsHousekeeper.No,
        tpl: exclusive ? own : all,
      }
    })
    const group = ({ type, funId }: Candidate) => (type === NoHave ? 2 : funId && funId !== this.id ? 1 : 0)
    const add = ({ heroTpl }: Candidate) => (heroTpl ? keeperBonus(all, heroTpl.star) : 0)
    return candidates.sort((a, b) => a.isHousekeeper - b.isHousekeeper || group(a) - group(b) || add(b) - add(a))
  }

  /** Answers whether there was a seat. */
  seat(candidate: Candidate): boolean {
    const free = this.tmpData.indexOf(0)
    if (free < 0) return false
    this.tmpData[free] = candidate.heroTid
    Object.assign(candidate, { type: HaveBattle, funId: this.id })
    return true
  }

  release(heroTid: number): void {
    this.tmpData = this.tmpData.map(tid => (tid === heroTid ? 0 : tid))
    const candidate = this.candidates.find(candidate => candidate.heroTid === heroTid)
    if (candidate) Object.assign(candidate, { type: YesHaveNoBattle, funId: null })
  }

  /** Seats whoever is free: the best housekeeper, then members by their stars. Answers whether there was anybody. */
  fill(): boolean {
    for (const tid of this.tmpData) if (tid) this.release(tid)
    const [keeper, ...others] = this.candidates.filter(({ type }) => type === YesHaveNoBattle)
    if (!keeper) return false
    const members = others.sort((a, b) => b.heroTpl!.star - a.heroTpl!.star)
    return [keeper, ...members].filter(candidate => this.seat(candidate)).length > 0
  }

  /** What the seated heroes promise, in 1/10000, each rated as if the building were its home. */
  get bonus(): number {
    const { own } = ratings(Game.tpl, this.id)
    if (!own) return 0
    return this.tmpData.reduce((sum, tid, seat) => {
      const hero = tid ? Game.tpl.getInfo(TplType.Hero, tid) : null
      if (!hero) return sum
      const keeps = seat === 0 && charactersOf(own).includes(hero.protoId)
      return sum + (keeps ? keeperBonus : memberBonus)(own, hero.star)
    }, 0)
  }
}
