import { type Fields, type LayoutNode, Mask, type Sink, use } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { CampReelView } from '#game/play/bag/equip/CampReelView'
import { Area, Frame, Image, palette, skin } from '#kit'

const CELL = 133

interface ReelProps {
  view: Pick<Fields<CampReelView>, 'camps'>
  count: number
  /** Where code chooses the pictures. */
  images?: { readonly [index: number]: Sink<NativeImg> }
}

/** Camps that pass by; the one in the middle counts. Cells jump from one end to the other out of sight. */
export const CampReel = ({ view, count, images }: ReelProps): LayoutNode => (
  <Area width={(count - 1) * CELL} height={176} add={[skin('list')]}>
    <Area width={(count - 1) * CELL - 24} height={176} add={[use(Mask)]}>
      {Array.from({ length: count }, (_, index) => (
        <Image
          node={view.camps[index]}
          ref={images?.[index]}
          url={images ? undefined : `img/base/atlas/hero/camp_a${index + 1}`}
          width={104}
          height={104}
        />
      ))}
    </Area>
    <Area width={132} height={148} color={palette.main} opacity={70} add={[skin('whiteRound')]} />
    <Frame frame="arrow" width={48} height={50} angle={-90} top={-20} centerX={0} />
  </Area>
)
