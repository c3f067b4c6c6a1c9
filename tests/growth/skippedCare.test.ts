import { expect, test } from 'vitest'
import { needless } from './skipped'

test('who leaves the care of heroes alone falls days behind', { timeout: 900000 }, () => {
  const { kinds, stages } = needless(['levels', 'gear', 'stars'])
  expect(kinds, stages).toEqual([])
})
