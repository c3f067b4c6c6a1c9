import { TplType } from '#game/base/tpl/TplType'
import type { BattleRecord, BattleStory } from '#game/play/battle/record'
import type { TrialResult, TrialRun } from '#game/play/wild/trial/messages'
import '../../../../content/tables/wild/trial'
import { refusals } from '../../../../content/tables/texts'
import { luck } from '../../../battle/dice'
import type { SideSetup } from '../../../battle/fight'
import { strengthened } from '../../../battle/sides'
import { nobody, stageTeam } from '../../../battle/teams'
import { showAgain, showFight } from '../../../battle/watched'
import type { Player, Role } from '../../../feature'
import { refuse } from '../../../refuse'
import { findRow, rowsOf } from '../../../rows'

/** What a run is fought for: the waves of a bout, and who hears of it. */
export interface Trial {
  funcId: number
  waves: readonly { id: number; enemy: string }[]
  /** Something is offered before the first wave, and again after so many. */
  every: number
  subType?: number
  side(role: Role): SideSetup
  tellRun(player: Player, battle: TrialRun): void
  tellResult(player: Player, result: TrialResult): void
  /** After each wave that was won, with the number of those so far. */
  passed(player: Player, waves: number): void
  /** Answers what the whole bout brings. */
  won(player: Player): TrialResult['reward']
  /** After the run. */
  tellAll(player: Player): void
}

interface Run extends TrialRun {
  trial: Trial
  /** The connection that knows of it. */
  player: Player
}

const OFFERED = 3
const idle = (): TrialRun => ({ optionIds: [], curChoseId: 0, allChoseIds: [], levelPass: 0 })

/** They outlast a lost connection, but not the server. */
const runs = new WeakMap<Role, Run>()

const stateOf = ({ optionIds, curChoseId, allChoseIds, levelPass }: TrialRun): TrialRun => ({
  optionIds: [...optionIds],
  curChoseId,
  allChoseIds: [...allChoseIds],
  levelPass,
})

export function runOf(role: Role, funcId: number): TrialRun {
  const run = runs.get(role)
  return run?.trial.funcId === funcId ? stateOf(run) : idle()
}

/** Begins with the first wave; a run that was left lying is given up for it. */
export function beginRun(player: Player, trial: Trial): void {
  const { role } = player
  if (!trial.side(role).fighters.length) return void refuse(player, refusals.emptyFormation)
  const before = runs.get(role)
  const run = { ...idle(), trial, player }
  runs.set(role, run)
  if (before && before.trial.funcId !== trial.funcId) before.trial.tellAll(player)
  goOn(player, run)
}

function goOn(player: Player, run: Run): void {
  run.curChoseId = 0
  const offered = run.levelPass % run.trial.every === 0
  const left = rowsOf(TplType.TrialBuffSet).flatMap(({ id }) => (run.allChoseIds.includes(id) ? [] : id))
  run.optionIds = offered ? luck.pick(left, OFFERED) : []
  if (run.optionIds.length) run.trial.tellRun(player, stateOf(run))
  else fightWave(player, run)
}

/** Takes one of the buffs on offer. */
export function choose(player: Player, funcId: number, index: number): void {
  const run = runs.get(player.role)
  const chosen = run?.optionIds.find((_, at) => at === index)
  if (!run || run.trial.funcId !== funcId || run.curChoseId || !chosen) return void refuse(player)
  run.curChoseId = chosen
  run.allChoseIds.push(chosen)
  fightWave(player, run)
}

function fightWave(player: Player, run: Run): void {
  const { trial, levelPass } = run
  const { id, enemy } = trial.waves[levelPass]!
  const side = trial.side(player.role)
  // The last hero may have left meanwhile.
  if (!side.fighters.length) return void endRun(player, run, false)
  trial.tellRun(player, stateOf(run))
  const story: BattleStory = { funcId: trial.funcId, level: id, ...(trial.subType && { subType: trial.subType }) }
  const buffs = run.allChoseIds.map(id => findRow(TplType.TrialBuffSet, id)?.att)
  const sides: [SideSetup, SideSetup] = [strengthened(side, buffs), nobody('试炼守关人', stageTeam(enemy))]
  showFight(player, { story, sides }, (present, record) => {
    if (runs.get(present.role) === run) settle(present, run, record)
  })
}

function settle(player: Player, run: Run, { winner }: BattleRecord): void {
  if (winner !== 1) return void endRun(player, run, false)
  const { trial } = run
  trial.passed(player, ++run.levelPass)
  if (run.levelPass === trial.waves.length) return void endRun(player, run, true)
  trial.tellResult(player, { over: false, win: true, reward: {} })
  goOn(player, run)
}

function endRun(player: Player, { trial }: Run, win: boolean): void {
  runs.delete(player.role)
  trial.tellResult(player, { over: true, win, reward: win ? trial.won(player) : {} })
  trial.tellAll(player)
}

export function giveUp(player: Player, funcId: number): void {
  const run = runs.get(player.role)
  if (run?.trial.funcId === funcId) endRun(player, run, false)
  else refuse(player)
}

/** Whoever lost the connection gets the wave again that was on, unless the run waits for a choice. */
export function resumeRun(player: Player): void {
  const run = runs.get(player.role)
  if (!run || run.player === player) return
  run.player = player
  if (run.curChoseId || !run.optionIds.length) showAgain(player, run.trial.funcId)
}
