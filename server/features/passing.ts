import type { Feature } from '../feature'
import { remove } from '../goods/bag'

/** Things that don't keep leave the bag when their time is over. */
export const passing: Feature = {
  settled: player => {
    const now = player.now()
    const spoilt = player.role.items.filter(({ expireTime }) => expireTime && expireTime <= now)
    if (spoilt.length)
      remove(
        player,
        spoilt.map(({ uid }) => uid),
      )
  },
}
