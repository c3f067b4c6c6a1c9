/** In the order of the building table and of the map. */
export const ManorBuildingId = {
  Lounge: 101,
  Tower: 102,
  Restaurant: 103,
  Teahouse: 104,
  Farm: 105,
  Ranch: 106,
  Institute: 107,
  BakingHouse: 108,
  Caravan: 109,
  Hall: 110,
  Ranking: 111,
  Apartment: 112,
  WareHouse: 113,
} as const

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
