import type { HeroData } from '#game/base/data/bag/HeroData'
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import type { SpiceRef } from './messages'

/** What the windows of one spice are opened with. */
export interface SpiceArgs {
  spicesData: SpicesData
  /** Who wears it, and at which place; nobody while it lies in the bag. */
  heroData?: HeroData | null
  pos?: number
}

/** How requests name the spice. */
export function refTo({ spicesData, heroData, pos }: SpiceArgs): SpiceRef {
  const spiceUid = spicesData.uid!
  return heroData ? { spiceUid, heroUid: heroData.uid!, pos } : { spiceUid }
}
