/*
 * Builds the exchange shop popup: the player's score at the top, a filter by hero camp, and a
 * scrolling grid of goods. DailyResourceShopView receives the score, the filter and the list, and
 * each entry is drawn by the goods prefab.
 */
import { prefab } from '#engine'
import { DailyResourceShopCell } from '#game/play/dailyResource/DailyResourceShopCell'
import { DailyResourceShopView } from '#game/play/dailyResource/DailyResourceShopView'
import { Area, Cell, ItemSpot, List, ListBox, ListRow, ownedCellOnDark, Popup, PriceButton, skin, Text } from '#kit'
import { HeroCampFilterBar } from '../../hero/filter'

/**
 * The buy button takes both a price cell and a label reading "free", so one button serves paid and
 * free goods.
 */
const goods = prefab(DailyResourceShopCell, view => (
  <ListRow width={272} height={376} frame="panel">
    <Text ref={view.goodsName} size={27} width={232} fit align="center" top={20} centerX={0} />
    <ItemSpot node={view.ctn} size={136} top={64} centerX={0} />
    <Text ref={view.goodsDesc} look="small" size={20} width={240} fit align="center" top={204} centerX={0} />
    <Text ref={view.limitBuy} look="note" size={23} bottom={124} centerX={0} />
    <PriceButton node={view.btnBuy} price={view.costCell} label={view.freeLab} width={216} bottom={28} centerX={0}>
      免费
    </PriceButton>
  </ListRow>
))

/**
 * Three goods fit in a row: 3 × 272 + 2 × 12 = 840, and 16 on either side makes the 872 of the
 * list.
 */
export default prefab(DailyResourceShopView, view => (
  <Popup title="祝福商城" close={view.btnClose} width={1000}>
    <Area width={236} height={60} add={[skin('currency')]}>
      <Cell of={ownedCellOnDark} ref={view.scoreNum} />
    </Area>
    <HeroCampFilterBar ref={view.filter} />
    <ListBox flow="free" width={888} height={900}>
      <List ref={view.goodsList} cell={goods} width={872} height={876} gap={12} pad={[12, 0, 12, 16]} />
    </ListBox>
  </Popup>
))
