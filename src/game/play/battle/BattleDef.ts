export const BattleTeam = {
  /** The player's own side. */
  Left: 1,
  Right: 2,
} as const

export const BattleDef = {
  /** Battle-clock milliseconds of an actor's way to its point of attack, and back. */
  MOVE_TIME: 100,
} as const

export const VideoType = {
  /** Goes on at the moment that the server's clock has reached. */
  Live: 0,
  Replay: 1,
  Test: 2,
} as const
