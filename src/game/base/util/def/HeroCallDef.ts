/** Which pool is called, and how often: rows of the call table. */
export const HeroCallType = {
  Super1: 1,
  Super10: 2,
  Friendship1: 3,
  Friendship10: 4,
  EliteWater1: 201,
  EliteWater5: 202,
  EliteFire1: 211,
  EliteFire5: 212,
  EliteWood1: 221,
  EliteWood5: 222,
  EliteSoil1: 231,
  EliteSoil5: 232,
} as const

export const HeroCallMode = {
  Super: 1,
  Friendship: 2,
  Up: 3,
  /** Of every camp. */
  EliteWater: 4,
} as const
