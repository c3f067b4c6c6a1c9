/** Whether a player can buy something in the market. 1 to 5 wait for the player to grow. */
export const GoodsState = {
  Day: 1,
  Vip: 2,
  GuildLevel: 3,
  LevelTooLow: 4,
  LevelTooHigh: 5,
  SoldOutForNow: 6,
  SoldOut: 7,
  OnSale: 8,
} as const
export type GoodsState = (typeof GoodsState)[keyof typeof GoodsState]

/** An empty cell and 0 ask for nothing. */
export interface GoodsNeeds {
  openDay?: number | null
  vip?: number | null
  guildLV?: number | null
  minLevel?: number | null
  maxLevel?: number | null
  limit?: number | null
  resetPeriod?: string | null
}

export interface Customer {
  /** Days since the server opened; the first is 1. */
  openDay: number
  vip: number
  /** -1 without a guild. */
  guildLevel: number
  level: number
}

/** The first reason against a purchase, after so many of them in the current period. */
export function goodsState(needs: GoodsNeeds, who: Customer, bought: number): GoodsState {
  const { openDay, vip, guildLV, minLevel, maxLevel, limit, resetPeriod } = needs
  if (openDay && openDay > who.openDay) return GoodsState.Day
  if (vip && vip > who.vip) return GoodsState.Vip
  if (guildLV && guildLV > who.guildLevel) return GoodsState.GuildLevel
  if (minLevel && minLevel > who.level) return GoodsState.LevelTooLow
  if (maxLevel && maxLevel < who.level) return GoodsState.LevelTooHigh
  if (limit && bought >= limit) return resetPeriod ? GoodsState.SoldOutForNow : GoodsState.SoldOut
  return GoodsState.OnSale
}
