/** Prints all measurements with their limits; ends with 1 when one is over: `npm run bench [-- <part of a name>]`. */
import { benchAtlas } from './bench/atlas'
import { benchBattle } from './bench/battle'
import { benchChat } from './bench/chat'
import { benchDrawing } from './bench/drawing'
import { benchFirstTap } from './bench/firstTap'
import { benchLayout } from './bench/layout'
import { benchList } from './bench/list'
import { benchBag, benchHeroPower } from './bench/state'
import { benchTables } from './bench/tables'

interface Bench {
  what: string
  /**
   * The highest value that still passes, in the given unit.
   */
  limit: number
  unit: 'ms' | 's' | 'kB' | 'times' | 'nodes'
  /**
   * May answer at once or later; the loop below awaits both.
   */
  run(): number | Promise<number>
}

/** "times": as long as the drawing library needs when used directly for the same 1,000 sprites and 200 texts. */
const benches: Bench[] = [
  { what: 'draw a first frame', limit: 1.3, unit: 'times', run: () => benchDrawing('first') },
  { what: 'draw while 100 nodes move', limit: 1.3, unit: 'times', run: () => benchDrawing('moving') },
  { what: 'draw an unchanged frame', limit: 1.1, unit: 'times', run: () => benchDrawing('idle') },
  { what: 'a frame of a fight', limit: 5, unit: 'ms', run: () => benchBattle('frame') },
  { what: 'skip a fight of 100 rounds', limit: 200, unit: 'ms', run: () => benchBattle('skip') },
  { what: 'make a window of 300 nodes', limit: 2, unit: 'ms', run: benchLayout },
  { what: 'read 332 tables with 50,000 rows', limit: 300, unit: 'ms', run: benchTables },
  { what: 'combat power of 500 heroes', limit: 50, unit: 'ms', run: benchHeroPower },
  { what: 'counts and lists of 5,000 items', limit: 50, unit: 'ms', run: benchBag },
  { what: 'a frame of a scrolling list', limit: 4, unit: 'ms', run: () => benchList().frame },
  { what: 'longest frame of 10,000 chat messages', limit: 16, unit: 'ms', run: benchChat },
  { what: 'longest frame of the atlas', limit: 16, unit: 'ms', run: benchAtlas },
  { what: 'first tap at 4 Mbit/s', limit: 2.5, unit: 's', run: () => benchFirstTap('seconds') },
  { what: 'download before the first tap', limit: 950, unit: 'kB', run: () => benchFirstTap('kilobytes') },
  { what: 'nodes that scrolling makes', limit: 0, unit: 'nodes', run: () => benchList().newNodes },
]

/**
 * Part of a name, with case: "fight" picks the frame of a fight and the skipped fight. Without an
 * argument the empty text matches every bench.
 */
const wanted = process.argv[2] ?? ''
// One bench ends before the next begins, so they don't compete for the processor while time is
// taken.
for (const { what, limit, unit, run } of benches.filter(b => b.what.includes(wanted))) {
  const value = await run()
  // A value equal to the limit passes, which the limit of 0 nodes depends on. NaN fails, because
  // the comparison is false.
  const good = value <= limit
  // Sets the code without leaving, so the remaining benches still run and print. A later good one
  // doesn't reset it.
  if (!good) process.exitCode = 1
  // The value is rounded only for print: 1.304 against 1.3 shows as 1.30 and is still marked OVER.
  console.log(`${good ? 'ok  ' : 'OVER'}  ${what.padEnd(40)} ${value.toFixed(2).padStart(8)} ${unit}, at most ${limit}`)
}
