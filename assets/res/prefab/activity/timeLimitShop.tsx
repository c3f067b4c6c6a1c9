/*
 * Lays out an exchange shop with a banner, the time left, the count of the material to spend and a
 * grid of goods. The view class fills the count and the list, and the cell class fills one item
 * with its name, price and limit text.
 */
import { prefab } from '#engine'
import { ActCTimeLimitShopCell } from '#game/play/activity/timeLimit/ActCTimeLimitShopCell'
import { ActCTimeLimitShopView } from '#game/play/activity/timeLimit/ActCTimeLimitShopView'
import { Area, Cell, Column, Frame, Image, ItemSpot, List, ListBox, ListRow, PriceButton, Tag, Text } from '#kit'
import { materialCount, TimeLeft } from '../../activity/parts'

/**
 * Three cells and two gaps of 16 take 3 * 326 + 2 * 16 = 1010, which fits the 1080 - 48 = 1032
 * inside the margins.
 */
const CELL = { width: 326, height: 384 }

/**
 * cover comes last so that its veil and the sold-out text lie over the item, the price button and
 * the special tag. The tag sits at -4 and -8, slightly outside the cell's corner.
 */
const exchange = prefab(ActCTimeLimitShopCell, view => (
  <ListRow {...CELL} frame="panel">
    <Text ref={view.labName} look="heading" size={28} width={280} fit align="center" top={22} centerX={0} />
    <ItemSpot node={view.item} top={72} centerX={0} />
    <Text ref={view.lab} look="note" size={24} bottom={122} centerX={0} />
    <PriceButton ref={view.btnBuy} price={view.cost} width={220} bottom={28} centerX={0} />
    <Area node={view.special} left={-4} top={-8}>
      <Tag left={0} top={0}>
        超值
      </Tag>
    </Area>
    <Area node={view.cover} left={0} right={0} top={0} bottom={0}>
      <Frame frame="veil" left={14} right={14} top={14} bottom={20} />
      <Text look="onDark" size={40}>
        售罄
      </Text>
    </Area>
  </ListRow>
))

export default prefab(ActCTimeLimitShopView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/activity/exchange" left={0} right={0} top={-40} height={360} />
    <Column left={36} top={24} cross="start" gap={12}>
      <Text look="title" size={64}>
        限时兑换
      </Text>
      <Text look="count" size={32}>
        限时回馈超级豪礼免费拿
      </Text>
      <TimeLeft ref={view.labTime} />
    </Column>
    <Cell of={materialCount} ref={view.count} right={400} top={170} />
    <ListBox flow="free" left={12} right={12} top={290} bottom={12}>
      <List ref={view.list} cell={exchange} left={12} right={12} top={10} bottom={12} gap={16} pad={[16, 0, 16, 12]} />
    </ListBox>
  </Area>
))
