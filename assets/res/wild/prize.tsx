import { prefab } from '#engine'
import { WildPrizeCell } from '#game/play/wild/WildPrizeCell'
import { Area, ItemSpot, Tag } from '#kit'

/** What a floor or a bout brings. */
export const wildPrize = prefab(WildPrizeCell, view => (
  <Area width={112} height={112}>
    <ItemSpot node={view.ctn} size={112} />
    <Tag node={view.shoutong} scale={0.62} left={-22} top={-14}>
      首通
    </Tag>
  </Area>
))
