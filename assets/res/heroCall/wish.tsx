import { prefab } from '#engine'
import { HCWishHeroCall } from '#game/play/heroCall/WishHeroCall/HCWishHeroCall'
import { Area, ItemSpot, Tag } from '#kit'

/** A hero that is wished for: `<Cell of={wishCell} ref={view.cell} />`, on a slot with a plus. */
export const wishCell = prefab(HCWishHeroCall, view => (
  <Area width={148} height={148}>
    <ItemSpot node={view.ctn} size={148} />
    <Tag node={view.unHave} color="#8a7360" centerX={0} bottom={-6}>
      未拥有
    </Tag>
    <Tag node={view.isRealize} color="#4ea72e" centerX={0} top={-6}>
      已实现
    </Tag>
  </Area>
))
