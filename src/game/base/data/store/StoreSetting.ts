/** What a VIP level is honoured with. */
export const emSpAwardType = { portrait: 0, designation: 1 } as const

/** How far a reward of a fund is. */
export const emFundItemCellState = {
  /** Only for buyers of the fund. */
  unpurchased: 0,
  canReceive: 1,
  received: 2,
  /** Its target is still ahead. */
  unReceive: 3,
} as const
export type FundState = (typeof emFundItemCellState)[keyof typeof emFundItemCellState]
