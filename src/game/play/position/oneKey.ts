import type { HeroData } from '#game/base/data/bag/HeroData'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import type { ChallengeArgs, NeedCamps } from './args'
import { ChallengeTool, type HeroDetection } from './ChallengeTool'

/** One row of the formation window's hero list. */
export interface PositionHeroEntry {
  hero: HeroData
  /** This very hero stands in a team. */
  inPosition: boolean
  /** The team that holds a hero of the same character, or -1. */
  team: number
  /** Recommended. */
  rec: boolean
  cp: number
  /** Recommended, but not owned. */
  fake: boolean
}

export interface Wishes {
  challenge?: ChallengeArgs | null
  heroRec?: readonly number[] | null
  needCamps?: NeedCamps | null
}

/** How far from the average a hero may be, in percent. */
const BAND_PARAM = 1302
/** Who is asked first to bring a second one of the same job. */
const JOB_ORDER = [3, 2, 1, 4, 5, 6]
const [EXACTLY, AT_LEAST] = [0, 2]

const protoIdOf = ({ hero }: PositionHeroEntry) => hero.tpl.protoId

/** Whether another team holds the character, or it was picked already. */
export function checkHeroDup(entry: PositionHeroEntry, team: number, picks: readonly PositionHeroEntry[]): boolean {
  return (entry.team > 0 && entry.team !== team) || picks.some(pick => protoIdOf(pick) === protoIdOf(entry))
}

/**
 * Proposes a team: first whoever the wishes ask for, then heroes of different jobs about as strong as the best ones are
 * on average, exchanged for stronger ones of their job. `entries` are sorted by power. `tid`: a layout that is wished
 * for, or 0.
 */
export function getOneKeyHeroes(
  entries: readonly PositionHeroEntry[],
  size: number,
  average: number,
  team: number,
  wishes: Wishes,
): { heroes: PositionHeroEntry[]; tid: number } {
  const picks: PositionHeroEntry[] = []
  const usable = (entry: PositionHeroEntry) => !entry.fake && !checkHeroDup(entry, team, picks)
  /** Picks usable entries in the order of the list. */
  const pick = (most: number, wanted: (entry: PositionHeroEntry) => boolean) => {
    for (const entry of entries) {
      if (most <= 0) return
      if (!wanted(entry) || !usable(entry)) continue
      picks.push(entry)
      most--
    }
  }

  let tid = 0
  let condition: HeroDetection | undefined
  for (const row of conditionsOf(wishes.challenge)) {
    if (ChallengeTool.checkMatrix(row)) tid = row.param ?? 0
    const counted = ChallengeTool.getHeroDetection(row)
    if (!counted) continue
    condition = counted
    if (counted.detection === EXACTLY || counted.detection === AT_LEAST)
      pick(counted.value, ({ hero }) => ChallengeTool.checkHeroPass(counted, hero))
  }
  for (const need of wishes.needCamps ?? [])
    for (const [camp, count] of Object.entries(need)) pick(count, ({ hero }) => hero.tpl.camp === Number(camp))
  pick(size - picks.length, ({ rec }) => !!wishes.heroRec && rec)

  const wished = picks.length
  const fits = ({ hero }: PositionHeroEntry) => {
    if (!condition) return true
    const counted = picks.filter(other => ChallengeTool.checkHeroPass(condition!, other.hero)).length
    return ChallengeTool.checkTeamPass(hero, counted, condition)
  }
  const spares = pickAverage()
  const order = [...spares.keys()].sort((a, b) => JOB_ORDER.indexOf(a) - JOB_ORDER.indexOf(b))
  for (const job of order) {
    const spare = spares.get(job)![0]
    if (picks.length >= size || !spare) break
    picks.push(spare)
  }
  for (let i = wished; i < picks.length; i++) {
    const { cp, hero } = picks[i]!
    const better = entries.find(entry => entry.cp > cp && entry.hero.tpl.job === hero.tpl.job && usable(entry))
    if (better) picks[i] = better
  }
  pick(size - picks.length, fits)
  return { heroes: picks, tid }

  /** One hero of each job within the band; answers who else would do, by job. */
  function pickAverage(): Map<number, PositionHeroEntry[]> {
    const others = new Map<number, PositionHeroEntry[]>()
    const share = Number(Game.tpl.getGlobal(BAND_PARAM)) / 100
    for (const entry of entries) {
      if (picks.length >= size) break
      const inBand = entry.cp >= average * (1 - share) && entry.cp <= average * (1 + share)
      if (!inBand || !usable(entry) || !fits(entry)) continue
      const { job } = entry.hero.tpl
      const sameJob = others.get(job)
      if (sameJob) sameJob.push(entry)
      else {
        picks.push(entry)
        others.set(job, [])
      }
    }
    return others
  }
}

function conditionsOf(challenge: ChallengeArgs | null | undefined) {
  const ids = challenge?.ids ? String(challenge.ids).split(':') : []
  return ids.flatMap(id => Game.tpl.getInfo(TplType.MissionChallenge, Number.parseInt(id, 10)) ?? [])
}
