import { expect, test, vi } from 'vitest'
import { mainTasks } from '../../content/tables/story/tasks'
import { Dice, luck } from '../../server/battle/dice'
import { spendDay } from './days'
import { type Growth, Life } from './life'
import { type Standing, standing } from './standing'

const DAYS = 30
const HALF = 14

/** The stage that a player reached on each day, and the best of what it reached elsewhere, as weeks begin anew. */
function live(skipped: readonly Growth[] = []) {
  // Every run has the same luck; LUCK=7 tries another one.
  const dice = new Dice(Number(process.env.LUCK ?? 30))
  vi.spyOn(Math, 'random').mockImplementation(() => dice.roll())
  vi.spyOn(luck, 'roll').mockImplementation(() => dice.roll())
  const life = new Life(skipped)
  const { role } = life
  const stages: number[] = []
  const best = standing(role)
  let half = best
  while (stages.length < DAYS) {
    spendDay(life, stages.length + 1)
    stages.push(role.stage)
    if (stages.length === HALF) half = standing(role)
    for (const [feature, value] of Object.entries(standing(role)) as [keyof Standing, number][])
      best[feature] = Math.max(best[feature], value)
  }
  return { stages, best, half, tasksDone: role.mainTask ? mainTasks.indexOf(role.mainTask) : mainTasks.length }
}

/** What a month brings at least in each feature. */
const month: Standing = {
  manor: 10,
  missions: 30,
  donations: 20,
  talents: 30,
  guildBoss: 10,
  arena: 1100,
  arenaBoxes: 1,
  division: 3,
  guesses: 5,
  sweetMap: 40,
  larder: 20,
  campTowers: 30,
  trialAlone: 5,
  trialTogether: 30,
  temple: 10,
  worldBoss: 300000,
  tree: 20,
  prayers: 20,
  expedition: 2,
  pass: 10,
  milestones: 20,
}

/** Where there would be nothing left to reach. */
const ends: Partial<Standing> = {
  sweetMap: 80,
  larder: 60,
  campTowers: 180,
  trialAlone: 20,
  trialTogether: 360,
  temple: 90,
  tree: 60,
  expedition: 4,
}

test('who follows tasks and tips has done every main task within thirty days, and got on everywhere', {
  timeout: 300000,
}, () => {
  const { stages, best, half, tasksDone } = live()
  expect(tasksDone, stages.join(' ')).toBe(mainTasks.length)
  const behind = Object.keys(month).filter(
    feature => best[feature as keyof Standing] < month[feature as keyof Standing],
  )
  expect(behind, JSON.stringify(best)).toEqual([])
  const bored = Object.keys(ends).filter(feature => half[feature as keyof Standing] >= ends[feature as keyof Standing]!)
  expect(bored, JSON.stringify(half)).toEqual([])
})

// For whoever sets how strong enemies are: SKIPPED=gear tells how far a player gets without any.
test.runIf(process.env.SKIPPED)('who leaves a kind of growth alone is stopped', { timeout: 900000 }, () => {
  const { stages, tasksDone } = live([process.env.SKIPPED as Growth])
  console.info(stages.join(' '))
  expect(tasksDone).toBeLessThan(mainTasks.length)
})
