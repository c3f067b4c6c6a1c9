import { MsgSrvCommon } from '#game/base/msg/MsgDef'
import type {} from '#game/play/common/CommonMan'
import type { Player } from './feature'
import { features } from './registry'
import type { World } from './world'

export const MINUTE = 60000
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR
/** The game servers live in UTC+8. */
const ZONE = 8 * HOUR
/** The first day that is counted was a Thursday; weeks begin on Monday. */
export const TO_MONDAY = 3

/** Days since 1970, as the servers' calendar has them. */
export const dayOf = (time: number) => Math.floor((time + ZONE) / DAY)
export const weekOf = (time: number) => Math.floor((dayOf(time) + TO_MONDAY) / 7)
export function monthOf(time: number): number {
  const date = new Date(time + ZONE)
  return date.getUTCFullYear() * 12 + date.getUTCMonth()
}
/** 1 is Monday, 7 is Sunday. */
export const weekdayOf = (time: number) => ((dayOf(time) + TO_MONDAY) % 7) + 1
/** When a month began that `monthOf` counts. */
export const startOfMonth = (month: number) => Date.UTC(Math.floor(month / 12), month % 12) - ZONE
/** When a day began. */
export const startOfDay = (day: number) => day * DAY - ZONE
export const startOfWeek = (week: number) => startOfDay(week * 7 - TO_MONDAY)

export interface Turn {
  now: number
  world: World
  /** How many days began since the player's last one. */
  days: number
  /** Whether a week or a month began since the player's last day, too. */
  week: boolean
  month: boolean
}

declare module './feature' {
  interface Role {
    /** The day that the player's counts belong to. */
    day: number
  }
}

/**
 * Runs what a new day changes, once a day. When the last one lies in the future of a clock put right, what was had on it
 * counts for today.
 */
function turn({ role, world }: Player): Turn | null {
  // For all before for anybody: places are rewarded while all counts still stand.
  world.turnDays()
  const now = world.now()
  const today = dayOf(now)
  const last = startOfDay(role.day)
  const days = today - role.day
  role.day = today
  if (days <= 0) return null
  const turned = { now, world, days, week: weekOf(now) !== weekOf(last), month: monthOf(now) !== monthOf(last) }
  for (const { newDay } of features) newDay?.(role, turned)
  return turned
}

/** Before a player's data are sent. */
export const arrive = (player: Player): void => void turn(player)

/** While playing: whatever a new day changed is sent anew, then the client is told of the day. */
export function passMidnight(player: Player): void {
  const turned = turn(player)
  if (!turned) return
  for (const { newDay, activities, sentAtMidnight, enter } of features)
    if (newDay || activities || sentAtMidnight) enter?.(player)
  const types = [1, ...(turned.week ? [2] : []), ...(turned.month ? [3] : [])]
  for (const type of types) player.send(MsgSrvCommon.CrossRec, { time: turned.now, type })
}
