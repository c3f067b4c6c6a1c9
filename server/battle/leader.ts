import type { AttrDic } from '#game/base/rules/attrs'
import type { FighterStat, Side } from '#game/play/battle/record'
import { leaderMove, ownMove } from '../../content/moves/leader'
import '../../content/tables/leader'
import type { Skill } from './fighter'
import type { Striker } from './harm'

/** A skill that a leader brings along, beside its own. */
export interface LeaderSkill {
  tid: number
  /** What it does to each target; for skills whose damage doesn't come from the leader's attack. */
  damage?: number
}

/** Stands behind the team, out of reach, and acts when its skills are ready. */
export class Leader implements Striker {
  readonly pid: number
  readonly stat: FighterStat
  readonly camp = 0
  readonly alive = true
  /** Beside the middle of its side. */
  readonly pos = 0
  private readonly skills: Skill[]

  constructor(
    readonly side: Side,
    private readonly attrs: AttrDic,
    skills: readonly LeaderSkill[] = [],
  ) {
    this.pid = side * 100
    this.stat = { pid: this.pid, damage: 0, heal: 0, hurt: 0 }
    this.skills = [...skills, { tid: ownMove.id }].flatMap(({ tid, damage }) => {
      const move = leaderMove(tid)
      return move ? { move, tid, damage } : []
    })
  }

  get(type: number): number {
    return this.attrs[type] ?? 0
  }

  /** What it does in a round; skills without a pause are used once. */
  ready(round: number): Skill[] {
    return this.skills.filter(({ move: { from = 1, cd } }) =>
      cd ? round >= from && (round - from) % cd === 0 : round === from,
    )
  }
}
