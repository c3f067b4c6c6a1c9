export { ManorBuildingId } from '#game/base/util/def/ManorBuildingId'

/** The parts of a building's bonus. */
export const ManorAddType = {
  /** Heroes on duty. */
  Housekeeper: 1,
  /** The manor's level. */
  Basis: 2,
  /** Counted conditions. */
  Other: 3,
} as const

/** Where a hero stands in the list of those who may be appointed. */
export const ManorHeroType = { HaveBattle: 1, NoHave: 2, YesHaveNoBattle: 3 } as const

/** Whether a building counts a hero among its own housekeepers. */
export const ManorIsHousekeeper = { Yes: 1, No: 2 } as const

/** A mission: finished, running, on offer. A building: opened, not opened, without a record. */
export const ManorTaskType = { Has: 1, NoHas: 2, No: 3 } as const

/** The institute's tabs. */
export const ManorInstituteType = { Bdage: 0 } as const
