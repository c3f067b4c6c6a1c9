/*
 * Turns the shared record into the seats that the grid draws, open ones first and locked ones
 * after them. Positions count all open seats, the offering ones included, even while the first
 * stage leaves those out of the list.
 */
import type { ShareRecord, TreeSlot } from '#game/base/data/resonateTree/ResonateTreeData'

export const SlotState = { Taken: 0, Free: 1, Resting: 2, Locked: 3 } as const
export type SlotState = (typeof SlotState)[keyof typeof SlotState]

export interface SlotEntry {
  hero?: TreeSlot
  state: SlotState
  pos: number
}

export const MOST_SLOTS = 30
/** Kept for the offering heroes in the first stage. */
export const OFFERING = 6
const IN_ROW = 5
const ROW_HEIGHT = 192

function stateOf({ leftTime, heroUid }: TreeSlot, now: number): SlotState {
  // A running cooldown outranks the seat's hero; a `leftTime` of 0 or in the past has no effect.
  if (leftTime && now < leftTime) return SlotState.Resting
  return heroUid ? SlotState.Taken : SlotState.Free
}

/** What the grid of seats shows: those that are open, and locked ones to fill the page. */
export function slotEntries(
  { heroShareBag, secondeGrade }: NonNullable<ShareRecord['heroShare']>,
  gridHeight: number,
  now: number,
): SlotEntry[] {
  const slots = Object.values(heroShareBag)
  const entries = slots
    .map((hero): SlotEntry => ({ hero, state: stateOf(hero, now), pos: hero.pos }))
    .slice(secondeGrade ? 0 : OFFERING)
  const seen = Math.max(IN_ROW * Math.ceil(gridHeight / ROW_HEIGHT), entries.length)
  const target = seen < 6 ? 10 : seen < 15 ? 15 : seen < 20 ? 20 : seen < 25 ? 25 : 30
  // With 14 seats open in the first stage, 8 are listed. A height of 600 makes 4 rows, so 20 seats
  // are seen and the target is 25. Of the 17 missing only 16 can still be opened, and they get
  // positions 15 to 30.
  const missing = Math.min(target - entries.length, MOST_SLOTS - slots.length)
  for (let more = 1; more <= missing; more++) entries.push({ state: SlotState.Locked, pos: slots.length + more })
  return entries
}
