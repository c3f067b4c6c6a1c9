import { prefab } from '#engine'
import { LarderFloorInfoRewardCell } from '#game/play/wild/larder/LarderFloorInfoRewardCell'
import { Area, ItemSpot, Tag } from '#kit'

/** Something that a floor of the larder temple brings. */
export const larderPrize = prefab(LarderFloorInfoRewardCell, view => (
  <Area width={112} height={112}>
    <ItemSpot node={view.ctn} size={112} />
    <Tag node={view.shoutong} scale={0.62} left={-22} top={-14}>
      首通
    </Tag>
  </Area>
))
