import { clock } from '../clock'

/** A page that was hidden stood still: what moved goes on from there, instead of making up for minutes at once. */
const LONGEST_FRAME = 1

/** When the last frame began; 0 before the first one. */
let start = 0

const since = (now: number): number => (start ? Math.min(LONGEST_FRAME, Math.max(0, now - start) / 1000) : 0)

/** Seconds that the next frame counts already: they passed before whatever begins now. */
export const sinceFrame = (): number => since(clock.now())

/** Answers the seconds since the last frame. */
export function beginFrame(): number {
  const now = clock.now()
  const dt = since(now)
  start = now
  return dt
}
