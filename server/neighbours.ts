import { smalltalk } from '../content/smalltalk'
import { freshDice } from './battle/dice'
import { HOUR } from './calendar'
import type { Role } from './feature'
import type { World } from './world'

/** Nobody answers at once. */
const THINKING = { least: 1200, more: 2600 } as const

export const isTownsfolk = (role: Role): boolean => !role.account

/** Townsfolk come and go by the hour, each on its own days. */
function isUp(role: Role, now: number): boolean {
  const number = Number(role.id.split('-')[1])
  return (number * 7 + Math.floor(now / HOUR) * 5) % 8 < 5
}

export const isHere = (world: World, role: Role): boolean =>
  isTownsfolk(role) ? isUp(role, world.now()) : world.isOnline(role)

export function lastSeen(world: World, role: Role): number {
  if (!isTownsfolk(role)) return role.updateTime
  const hour = Math.floor(world.now() / HOUR) * HOUR
  return [0, 1, 2, 3, 4, 5, 6, 7].map(ago => hour - ago * HOUR).find(time => isUp(role, time)) ?? hour
}

/** What somebody of the town says to that. */
export function say(occasion: keyof typeof smalltalk, to = ''): string {
  return freshDice()
    .pick(smalltalk[occasion], 1)[0]!
    .replace('{s0}', () => to)
}

/** Lets somebody of the town do something after a thought. */
export function later(act: () => void): void {
  setTimeout(act, THINKING.least + Math.random() * THINKING.more).unref()
}
