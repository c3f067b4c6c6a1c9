import type { HeroData } from '#game/base/data/bag/HeroData'
import type { Team } from '#game/base/data/position/PositionData'
import type { MissionChallengeRow } from '#game/base/data/position/rows'
import { fulfils, ChallengeKind as Kind } from '#game/base/rules/challenge'
import { heroesOf } from './teams'

const [EXACTLY, AT_MOST] = [0, 1]

/** Which heroes a condition counts, and how many it wants. A camp or job of 0 isn't looked at. */
export interface HeroDetection {
  camp: number
  job: number
  value: number
  detection: number
}

type Fighter = Pick<HeroData, 'tpl'>

/** What a team can do before a fight about the conditions that a stage sets. The server judges them afterwards. */
export class ChallengeTool {
  /** What the condition compares, as it stands before the fight. */
  static getValue(team: Team, row: MissionChallengeRow): number {
    const { type, param } = row
    if (type === Kind.Layout) return team.tid === param ? 1 : 0
    if (type === Kind.Job) return ChallengeTool.getNumbByJob(team, param!)
    if (type === Kind.Camp) return ChallengeTool.getNumbByCamp(team, param!)
    if (type === Kind.Fallen) return ChallengeTool.getNumbByHeroDeath()
    return type === Kind.Health ? ChallengeTool.getHpPercent() : 0
  }

  static checkPass(team: Team | null | undefined, row: MissionChallengeRow | null | undefined): boolean {
    return !!team && !!row && fulfils(row, ChallengeTool.getValue(team, row))
  }

  /** Whether a line-up alone can meet it. */
  static canPreCheck({ type }: MissionChallengeRow): boolean {
    return type === Kind.Layout || type === Kind.Job || type === Kind.Camp
  }

  static checkPrePass(team: Team, row: MissionChallengeRow): boolean {
    if (ChallengeTool.checkMatrix(row)) return team.tid === row.param
    return ChallengeTool.canPreCheck(row) && ChallengeTool.checkPass(team, row)
  }

  static checkMatrix({ type }: MissionChallengeRow): boolean {
    return type === Kind.Layout
  }

  static getHeroDetection({ type, param, target, detection }: MissionChallengeRow): HeroDetection | undefined {
    if (type !== Kind.Job && type !== Kind.Camp) return undefined
    const counted = type === Kind.Job ? { camp: 0, job: param! } : { camp: param!, job: 0 }
    return { ...counted, value: target ?? 0, detection: detection ?? EXACTLY }
  }

  /** Whether the condition counts the hero. */
  static checkHeroPass({ camp, job }: HeroDetection, { tpl }: Fighter): boolean {
    return (camp !== 0 && camp === tpl.camp) || (job !== 0 && job === tpl.job)
  }

  /** Whether the hero may still join a team in which `count` heroes are counted already. */
  static checkTeamPass(hero: Fighter, count: number, condition: HeroDetection): boolean {
    if (!ChallengeTool.checkHeroPass(condition, hero)) return true
    // Those who are wanted exactly were placed first.
    if (condition.detection === EXACTLY) return false
    return condition.detection !== AT_MOST || count + 1 <= condition.value
  }

  static getNumbByJob(team: Team, job: number): number {
    return heroesOf(team.grids).filter(({ tpl }) => tpl.job === job).length
  }

  static getNumbByCamp(team: Team, camp: number): number {
    return heroesOf(team.grids).filter(({ tpl }) => tpl.camp === camp).length
  }

  /** Before a fight nobody has fallen … */
  static getNumbByHeroDeath(): number {
    return 0
  }

  /** … and everybody is well. */
  static getHpPercent(): number {
    return 100
  }
}
