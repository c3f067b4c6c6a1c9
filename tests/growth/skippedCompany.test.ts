import { expect, test } from 'vitest'
import { needless } from './skipped'

test('who leaves the company of heroes alone falls days behind', { timeout: 900000 }, () => {
  const { kinds, stages } = needless(['team', 'camps', 'leader'])
  expect(kinds, stages).toEqual([])
})
