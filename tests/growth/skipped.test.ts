import { expect, test } from 'vitest'
import type { Growth } from './life'
import { live } from './story'

const DAYS = 12
/** So many days behind is whoever leaves something alone. */
const BEHIND = 3

const kinds: Growth[] = ['levels', 'gear', 'stars', 'team', 'camps', 'leader']

test('who leaves any kind of growth alone falls days behind', { timeout: 900000 }, () => {
  // Luck alone can cost a day or two: the middle one of three lives counts.
  const lives = [0, 1, 2].map(luck => live(DAYS, [], luck).stages)
  const [, stages] = lives.toSorted((a, b) => a[DAYS - BEHIND - 1]! - b[DAYS - BEHIND - 1]!)
  const reached = Object.fromEntries(kinds.map(kind => [kind, live(DAYS, [kind]).stages.at(-1)!]))
  const level = kinds.filter(kind => reached[kind]! >= stages![DAYS - BEHIND - 1]!)
  expect(level, `${lives.join('; ')}; ${JSON.stringify(reached)}`).toEqual([])
})
