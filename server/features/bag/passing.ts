import { noLater } from '../../clock'
import type { Feature } from '../../feature'
import { endOf, remove } from '../../goods/bag'

/** Things that don't keep leave the bag when their time is over. */
export const passing: Feature = {
  clockBack: ({ items }, now) => {
    for (const item of items) noLater(endOf(now, item.type, item.tid) ?? Infinity, 'expireTime', [item])
  },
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
