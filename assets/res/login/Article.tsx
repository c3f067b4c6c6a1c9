/*
 * Hangs a rich text by its top edge in a masked, vertically scrolling area, set inside a larger
 * framed one.
 */
import { type LayoutNode, Mask, type RichText, ScrollView, type Sink, use } from '#engine'
import { Area, Rich, skin } from '#kit'

/** A long text on paper that scrolls. */
export const Article = ({
  text,
  width = 850,
  height,
}: {
  text: Sink<RichText>
  width?: number
  /**
   * Keep it above 56, which the frame takes from the scrolling area: 800 leaves 744.
   */
  height: number
}): LayoutNode => (
  <Area width={width} height={height} add={[skin('list')]}>
    <Area
      width={width - 20}
      height={height - 56}
      add={[use(ScrollView, { vertical: true, horizontal: false }), use(Mask)]}
    >
      <Rich name="content" ref={text} width={width - 80} anchorX={0.5} anchorY={1} y={height / 2 - 20} />
    </Area>
  </Area>
)
