/*
 * Collects the actions of a fight round by round. `beginRound` has to come before the first
 * action, because each is appended to the latest round. Skills carry a playing time, notes don't.
 */
import { TplType } from '#game/base/tpl/TplType'
import { type ActionRecord, ActionType, Pid, type ResultRecord, type RoundRecord } from '#game/play/battle/record'
import { findRow } from '../rows'

const MOVE_MS = 100
const BACK_MS = 300
const BANNER_MS = 1500

/** Writes down what happens, in the form that clients play back. */
export class Script {
  readonly rounds: RoundRecord[] = []

  beginRound(): void {
    this.rounds.push({ actions: [] })
  }

  /** An active skill, with the time that watching it takes. */
  skill(actorPid: number, tid: number, results: ResultRecord[], children: ActionRecord[] = []): void {
    const row = findRow(TplType.Skill, tid)
    // With a banner, a move and an `actionTime` of 800 this is 1500 + 100 + 800 = 2400, and the
    // way back adds 400; without a row it is 0.
    const playTime = (row?.jnbb ? BANNER_MS : 0) + (row?.moveType ? MOVE_MS : 0) + (row?.actionTime ?? 0)
    const action: ActionRecord = { actorPid, type: ActionType.SKILL_ACTIVE, tid, playTime, results }
    if (children.length) action.children = children
    this.add(action)
    if (row?.moveType) this.add({ actorPid, type: ActionType.BACK, playTime: MOVE_MS + BACK_MS })
  }

  /** What takes no time to watch. */
  note(
    type: ActionType,
    results: ResultRecord[],
    actorPid: number = type === ActionType.TIME ? Pid.TIME : Pid.BUFF,
  ): void {
    if (results.length) this.add({ actorPid, type, results })
  }

  private add(action: ActionRecord): void {
    this.rounds.at(-1)!.actions.push(action)
  }

  /**
   * Children aren't counted, only the actions that stand directly in a round.
   */
  get playTime(): number {
    return this.rounds.flatMap(({ actions }) => actions).reduce((sum, { playTime = 0 }) => sum + playTime, 0)
  }
}
