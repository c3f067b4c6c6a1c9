/*
 * Checks two rules of the tree as plain functions, with neither client nor server: how many skills
 * a blessing's level opens, and how the grid of seats is filled up with locked ones. The blessings
 * table is imported for its effect alone; no name from it is used.
 */
import { expect, test } from 'vitest'
import { jobSkills, openPlaces } from '#game/base/rules/tree'
import { slotEntries } from '#game/play/resonateTree/tree/slots'
import { worldTables } from '../../content/table'
import '../../content/tables/worldTree/blessings'

// The pairs lie around the thresholds: level 4 gives nothing and 5 the first skill, while 45 and
// 60 both give four.
test.each([
  [0, 0],
  [4, 0],
  [5, 1],
  [29, 2],
  [45, 4],
  [60, 4],
])('at level %i a blessing has taught %i skills', (level, count) => {
  expect([openPlaces(worldTables, 3, level), jobSkills(worldTables, 3, level).length]).toEqual([count, count])
})

/** What stands in the grid: from the first to the last seat, and how many of them are locked. */
function grid(second: boolean, open: number, height: number): [number, number, number] {
  // Seats are keyed by their position, from 1, and stand empty with no rest left.
  const seats = Array.from({ length: open }, (_, index) => [index + 1, { leftTime: 0, pos: index + 1 }])
  const share = {
    shareLvl: 1,
    secondGradeMaxLevel: 1,
    lst: [],
    secondeGrade: second,
    heroShareBag: Object.fromEntries(seats),
  }
  const entries = slotEntries(share, height, 0)
  return [entries[0]!.pos, entries.at(-1)!.pos, entries.filter(({ state }) => state === 3).length]
}

test('locked seats fill the page, but there are never more than thirty', () => {
  expect(grid(true, 12, 960)).toEqual([1, 30, 18])
  // Without the second grade the first six seats aren't listed: 7 to 12 are open and 13 to 30
  // locked, which again makes 18.
  expect(grid(false, 12, 960)).toEqual([7, 30, 18])
  // The lower page takes 15 seats, so 8 open ones leave 7 locked.
  expect(grid(true, 8, 384)).toEqual([1, 15, 7])
  expect(grid(true, 30, 384)).toEqual([1, 30, 0])
})
