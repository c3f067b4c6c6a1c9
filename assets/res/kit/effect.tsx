import { type LayoutNode, type Sink, Skeleton, use } from '#engine'
import { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { Area, type Place } from './place'

export interface EffectProps extends Place {
  /** Below "spine/": "ui/common/rays". */
  url?: string
  ref?: Sink<SpineEffect>
}

/** A moving picture that plays again and again while it is shown. */
export const Effect = ({ url, ref, add = [], ...place }: EffectProps): LayoutNode => (
  <Area {...place} add={[use(Skeleton), use(SpineEffect, { url }, ref), ...add]} />
)
