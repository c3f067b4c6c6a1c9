import { expect, test } from 'vitest'
import { mainTasks } from '../../content/tables/story/tasks'
import type { Standing } from './standing'
import { live, longestPause } from './story'

const DAYS = 30
/** Nobody who follows tasks and tips waits longer for something new. */
const PATIENCE = 3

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
  timeout: 600000,
}, () => {
  const story = live(DAYS)
  const { stages, tasks, fitness, best, half } = story
  expect(tasks.at(-1), stages.join(' ')).toBe(mainTasks.length)
  expect(longestPause(story, mainTasks.length), stages.join(' ')).toBeLessThanOrEqual(PATIENCE)
  // Whoever is stopped has about the power that is recommended there.
  expect(
    fitness.filter(share => share < 0.7 || share > 1.4),
    fitness.join(' '),
  ).toEqual([])
  const behind = Object.keys(month).filter(
    feature => best[feature as keyof Standing] < month[feature as keyof Standing],
  )
  expect(behind, JSON.stringify(best)).toEqual([])
  const bored = Object.keys(ends).filter(feature => half[feature as keyof Standing] >= ends[feature as keyof Standing]!)
  expect(bored, JSON.stringify(half)).toEqual([])
})
