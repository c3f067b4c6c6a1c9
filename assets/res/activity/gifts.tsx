import type { Fields, LayoutNode } from '#engine'
import type { GiftCell } from '#game/play/activity/gifts/GiftCell'
import { Area, List, PriceButton, propCell, RedDot, skin, Text } from '#kit'

export const GIFT = { width: 816, height: 184 }

/** A limited gift with its price. */
export const GiftRow = ({ view }: { view: Fields<GiftCell> }): LayoutNode => (
  <Area {...GIFT}>
    <Area name="appear" {...GIFT}>
      <Area left={0} right={0} top={0} bottom={0} add={[skin('row')]} />
      <List
        ref={view.list}
        cell={propCell}
        horizontal
        nested
        width={530}
        height={132}
        gap={14}
        pad={10}
        left={20}
        y={2}
      />
      <Area width={220} height={150} right={24} y={2}>
        <Text ref={view.labCount} look="note" top={8} centerX={0} />
        <Area node={view.btnBuy} width={212} height={84} bottom={16} centerX={0}>
          <PriceButton price={view.price} label={view.labPrice} width={212} />
          <RedDot node={view.dot} right={-2} top={-4} />
        </Area>
        <Text node={view.sellout} look="faint">
          已售罄
        </Text>
      </Area>
    </Area>
  </Area>
)
