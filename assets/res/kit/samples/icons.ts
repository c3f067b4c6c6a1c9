/** Pictures of the small world that the samples show. */
export const icons = {
  gold: 'img/icon/itemtwo-coins_gold',
  gem: 'img/icon/itemrupee_cyan',
  pot: 'img/icon/itemhot-meal_purple',
  salt: 'img/icon/itemsalt-shaker_gold',
  cook: 'img/icon/itemcook_cream',
  cooker: 'img/icon/itemrice-cooker_cream',
} as const
