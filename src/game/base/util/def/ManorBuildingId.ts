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
