import { vi } from 'vitest'
import { TplType } from '#game/base/tpl/TplType'
import { mainTasks } from '../../content/tables/story/tasks'
import { Dice, luck } from '../../server/battle/dice'
import { findRow } from '../../server/rows'
import { spendDay } from './days'
import { type Growth, Life } from './life'
import { type Standing, standing } from './standing'

const HALF = 14

export interface Story {
  /** The stage reached, and the main tasks done, by the end of each day. */
  stages: number[]
  tasks: number[]
  /** The player's power by the end of each day, as a share of what is recommended for the stage that stopped it. */
  fitness: number[]
  /** The most that was reached in each feature, as weeks begin anew; and how things stood after two weeks. */
  best: Standing
  half: Standing
}

/** From here on chance is the same in every run. LUCK=7 tries another one, and so does `other`. */
export function sameLuck(other = 0): void {
  const dice = new Dice(Number(process.env.LUCK ?? 30) + other)
  vi.spyOn(Math, 'random').mockImplementation(() => dice.roll())
  vi.spyOn(luck, 'roll').mockImplementation(() => dice.roll())
}

/** What becomes of a player in so many days. */
export function live(days: number, skipped: readonly Growth[] = [], otherLuck = 0): Story {
  sameLuck(otherLuck)
  const life = new Life(skipped)
  const { role } = life
  const [stages, tasks, fitness]: number[][] = [[], [], []]
  const best = standing(role)
  let half = best
  for (let day = 1; day <= days; day++) {
    spendDay(life, day)
    stages!.push(role.stage)
    const next = findRow(TplType.ZhuXian, role.stage + 1)
    if (next) fitness!.push(Number((role.player.power / next.recPower).toFixed(2)))
    tasks!.push(role.mainTask ? mainTasks.indexOf(role.mainTask) : mainTasks.length)
    if (day === HALF) half = standing(role)
    for (const [feature, value] of Object.entries(standing(role)) as [keyof Standing, number][])
      best[feature] = Math.max(best[feature], value)
  }
  return { stages: stages!, tasks: tasks!, fitness: fitness!, best, half }
}

/** The most days in a row that brought neither a new stage nor a main task, until all tasks were done. */
export function longestPause({ stages, tasks }: Story, last: number): number {
  let [pause, longest] = [0, 0]
  for (const [day, stage] of stages.entries()) {
    if (!day || tasks[day - 1] === last) continue
    pause = stage > stages[day - 1]! || tasks[day]! > tasks[day - 1]! ? 0 : pause + 1
    longest = Math.max(longest, pause)
  }
  return longest
}
