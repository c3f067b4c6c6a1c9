import { expect, test } from 'vitest'
import type { Growth } from './life'
import { live } from './story'

const DAYS = 12
/** So many days behind is whoever leaves something alone. */
const BEHIND = 3

const kinds: Growth[] = ['levels', 'gear', 'stars', 'team', 'camps', 'leader']

test('who leaves any kind of growth alone falls days behind', { timeout: 900000 }, () => {
  const { stages } = live(DAYS)
  const reached = Object.fromEntries(kinds.map(kind => [kind, live(DAYS, [kind]).stages.at(-1)!]))
  const level = kinds.filter(kind => reached[kind]! >= stages[DAYS - BEHIND - 1]!)
  expect(level, `${stages.join(' ')}; ${JSON.stringify(reached)}`).toEqual([])
})
