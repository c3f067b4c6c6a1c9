/*
 * Lays out one row for a gift: its contents in a nested sideways list on the left, the count and
 * the buy button on the right. The button and the sold-out words share one area, and the layout
 * hides neither, so which one shows is left to the code behind the nodes.
 */
import type { Fields, LayoutNode } from '#engine'
import type { GiftCell } from '#game/play/activity/gifts/GiftCell'
import { Area, List, ListRow, PriceButton, propCell, RedDot, Text } from '#kit'

/**
 * The list ends at 20 + 530 = 550 and the right-hand area begins at 816 - 24 - 220 = 572, so a row
 * more than 22 narrower makes them overlap.
 */
export const GIFT = { width: 816, height: 184 }

/** A limited gift with its price. */
export const GiftRow = ({ view }: { view: Fields<GiftCell> }): LayoutNode => (
  <ListRow {...GIFT} frame="row">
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
  </ListRow>
)
