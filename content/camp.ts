/** Who keeps the kitchen running between two stages of the main story, beside the player. */
export const campers: {
  protoId: number /** The stage that brings it along, for players who don't own it. */
  task: number
}[] = [
  { protoId: 40070, task: 0 },
  { protoId: 20300, task: 15 },
  { protoId: 10100, task: 25 },
  { protoId: 40300, task: 10 },
  { protoId: 20500, task: 30 },
]

/** Who comes for the pot, and is sent home. */
export const thieves = [90100, 90400]
