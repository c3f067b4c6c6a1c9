import { expect, test, vi } from 'vitest'
import { mainTasks } from '../../content/tables/story/tasks'
import { Dice } from '../../server/battle/dice'
import { spendDay } from './days'
import { type Growth, Life } from './life'

const DAYS = 30

/** The stage that a player reached on each day, until every main task was done. */
function live(skipped: readonly Growth[] = []) {
  const dice = new Dice(30)
  vi.spyOn(Math, 'random').mockImplementation(() => dice.roll())
  const life = new Life(skipped)
  const stages: number[] = []
  while (stages.length < DAYS && life.role.mainTask) {
    spendDay(life)
    stages.push(life.role.stage)
  }
  return { stages, tasksDone: life.role.mainTask ? mainTasks.indexOf(life.role.mainTask) : mainTasks.length }
}

test('who follows tasks and tips has done every main task within thirty days', { timeout: 300000 }, () => {
  const { stages, tasksDone } = live()
  expect(tasksDone, stages.join(' ')).toBe(mainTasks.length)
})

// For whoever sets how strong enemies are: SKIPPED=gear tells how far a player gets without any.
test.runIf(process.env.SKIPPED)('who leaves a kind of growth alone is stopped', { timeout: 900000 }, () => {
  const { stages, tasksDone } = live([process.env.SKIPPED as Growth])
  console.info(stages.join(' '))
  expect(tasksDone).toBeLessThan(mainTasks.length)
})
