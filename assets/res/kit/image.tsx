import { type LayoutNode, Mask, type Sink, Sprite, use } from '#engine'
import { CoverScreen } from '#game/base/ui/comp/CoverScreen'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { Area, type Place } from './place'

export interface ImageProps extends Place {
  /** Views point it to another picture by writing `url`. */
  ref?: Sink<NativeImg>
  /** Path of the picture below its bundle, without an ending. */
  url?: string
  /** Cuts the picture to an ellipse, for heads. */
  round?: boolean
  /** The window opens without waiting for it. */
  late?: boolean
  /** Most of a screen stands before it: the window comes into sight with it. */
  backdrop?: boolean
}

/** A picture loaded by its path when it is shown. Without a size it is as large as the picture. */
export function Image({ ref, url, round, late, backdrop, add = [], children, ...place }: ImageProps): LayoutNode {
  const sized = place.width !== undefined || (place.left !== undefined && place.right !== undefined)
  const image = [use(Sprite, { sizeMode: sized ? 'custom' : 'natural' }), use(NativeImg, { url, late, backdrop }, ref)]
  if (!round) return Area({ ...place, add: [...image, ...add], children })
  return (
    <Area {...place} add={[use(Mask, { type: 'ellipse' }), ...add]}>
      <Area left={0} right={0} top={0} bottom={0} add={image} />
      {children}
    </Area>
  )
}

/** What stands behind a whole window, on screens of any height. */
export const Backdrop = ({ add = [], ...image }: ImageProps): LayoutNode => (
  <Image backdrop width={1080} height={2400} {...image} add={[use(CoverScreen), ...add]} />
)
