import { prefab } from '#engine'
import { OfferItemCell } from '#game/play/store/OfferItemCell'
import { Area, ItemSpot, palette, Tag } from '#kit'

/** One of the things in an offer, with a word on its corner where it needs one. */
export const offerItem = prefab(OfferItemCell, view => (
  <Area width={124} height={124}>
    <ItemSpot node={view.ctx} size={116} />
    <Area node={view.tag} left={-4} top={-6}>
      <Tag ref={view.lab} left={0} top={0} scale={0.8} color={palette.good} pad={[4, 16, 6, 16]} />
    </Area>
  </Area>
))
