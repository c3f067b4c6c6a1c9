import type { Growth } from './life'
import { live } from './story'

const DAYS = 12
/** So many days behind is whoever leaves something alone. */
const BEHIND = 3

/** Luck alone can cost a day or two: of three lives the middle one counts. */
const lucks = [0, 1, 2]

/** Those of some kinds of growth that can be left alone without falling days behind; and how far each life came. */
export function needless(kinds: readonly Growth[]): { kinds: Growth[]; stages: string } {
  const reached = (days: number, luck: number, skipped?: Growth) =>
    live(days, skipped ? [skipped] : [], luck).stages.at(-1)!
  const whole = lucks.map(luck => reached(DAYS - BEHIND, luck))
  const stage = whole.toSorted((a, b) => a - b)[1]!
  const lives: Record<string, number[]> = { whole }
  const keepsUp = (kind: Growth) => {
    const without = (lives[kind] = lucks.slice(0, 2).map(luck => reached(DAYS, luck, kind)))
    // Two that agree have the middle one among them.
    if (without[0]! >= stage !== without[1]! >= stage) without.push(reached(DAYS, lucks[2]!, kind))
    return without.filter(life => life >= stage).length > 1
  }
  return { kinds: kinds.filter(keepsUp), stages: JSON.stringify(lives) }
}
