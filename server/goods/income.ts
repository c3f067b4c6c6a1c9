import { MINUTE } from '../calendar'
import type { Player, Role } from '../feature'

declare module '../feature' {
  interface Role {
    /** What the last collections left of a piece, by where it comes from. */
    ripening?: Record<string, number>
  }
}

/** More than what sums of fractions lose, less than anybody could wait for. */
const TINY = 1e-6

/** Minutes that count for income, with the part of the last one. */
export const minutesSince = (player: Player, since: number, most: number): number =>
  Math.min(Math.max(0, player.now() - since) / MINUTE, most)

/** How many whole pieces there are, once so much has been added. */
export const ripe = (role: Role, what: string, amount: number): number =>
  Math.floor((role.ripening?.[what] ?? 0) + amount + TINY)

/** Takes the whole pieces. The rest waits for the next time, so that nobody loses by coming often. */
export function harvest(role: Role, what: string, amount: number): number {
  const whole = ripe(role, what, amount)
  role.ripening ??= {}
  role.ripening[what] = Math.max(0, (role.ripening[what] ?? 0) + amount - whole)
  return whole
}
