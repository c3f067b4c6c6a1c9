/*
 * Lays out a full-screen shop with a banner, the time left, a scrolling list of goods and a back
 * button. The goods prefab is the list's cell: it shows the rewards, a line for what is left and a
 * pay button. The view class fills the list, and the cell class fills the nodes bound in it.
 */
import { prefab } from '#engine'
import { ActCCallUpShopView, ActCCallUpShopViewCell } from '#game/play/activity/callUpShop/ActCCallUpShopView'
import { Column, FullList, Image, List, ListBox, ListRow, PayButton, propCell, RoundButton, Screen, Text } from '#kit'
import { TimeLeft } from '../../../activity/parts'

/**
 * Two cells side by side with the list's gap of 16 take 496 + 16 + 496 = 1008, so a wider cell can
 * break the two-column fit.
 */
const CELL = { width: 496, height: 320 }

const goods = prefab(ActCCallUpShopViewCell, view => (
  <ListRow {...CELL} frame="panel">
    <FullList ref={view.rewards} cell={propCell} gap={20} y={66} />
    <Text ref={view.labLeft} look="note" size={24} y={-22} />
    <PayButton ref={view.btnBuy} width={260} bottom={28} centerX={0} />
  </ListRow>
))

export default prefab(ActCCallUpShopView, view => (
  <Screen>
    <Image url="img/activity/exchange" left={0} right={0} top={96} height={360} />
    <Column left={36} top={160} cross="start" gap={12}>
      <Text look="title" size={64}>
        限时商城
      </Text>
      <TimeLeft ref={view.labTime} />
    </Column>
    <ListBox flow="free" left={12} right={12} top={420} bottom={140}>
      <List ref={view.list} cell={goods} left={12} right={12} top={10} bottom={12} gap={16} pad={[14, 0, 14, 12]} />
    </ListBox>
    <RoundButton face="back" node={view.btnBack} left={16} bottom={24} />
  </Screen>
))
