/** Pictures of the small world that the samples show. */
export const icons = {
  gold: 'img/icon/itemtwo-coins_gold',
  goldSmall: 'img/icon/itemtwo-coins_goldS',
  gem: 'img/icon/itemrupee_cyan',
  gemSmall: 'img/icon/itemrupee_cyanS',
  pot: 'img/icon/itemhot-meal_purple',
  salt: 'img/icon/itemsalt-shaker_blue',
  jar: 'img/icon/itemhoney-jar_gold',
  cooker: 'img/icon/itemrice-cooker_cream',
  gift: 'img/icon/itempresent_red',
  crown: 'img/icon/itemcrown_gold',
  medal: 'img/icon/itemmedal_gold',
  basket: 'img/icon/itembasket_green',
  head: 'img/icon/head10100',
  head2: 'img/icon/head20200',
} as const
