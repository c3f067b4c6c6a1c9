import type { BadgeData } from '#game/base/data/bag/BadgeData'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { BadgeRef } from './messages'

/** What the windows of one badge are opened with. */
export interface BadgeArgs {
  badgeData: BadgeData
  /** Who wears it, and in which place; nobody while it lies in the bag. */
  heroData?: HeroData | null
  type?: number
}

/** How requests name the badge. */
export function refTo({ badgeData, heroData, type }: BadgeArgs): BadgeRef {
  const runeUid = badgeData.uid!
  return heroData ? { runeUid, heroUid: heroData.uid!, pos: type } : { runeUid }
}
