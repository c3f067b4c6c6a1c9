/*
 * Lays out one page of the shop: a strip with sub-tabs or a title, a line with the owned currency
 * and the refresh controls, and the list of goods. The goods stand on shelves drawn by a second
 * list that is passed to the first as its background. The refresh controls are a prefab with a
 * class of their own, which the page view holds as one cell.
 */
import { prefab } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { RefreshBlock } from '#game/play/shop/RefreshBlock'
import { ShopPanelView } from '#game/play/shop/ShopPanelView'
import {
  Area,
  Cell,
  FullList,
  Heading,
  List,
  ListBox,
  NamedTabs,
  ownedCellOnDark,
  PriceButton,
  Row,
  skin,
  Text,
} from '#kit'
import { shopCell } from '../../shop/goods'

/**
 * Height of one shelf, which has to equal the height of a line of goods plus its gap of 16, or the
 * shelves drift further from the goods with each line.
 */
const ROW = 404
/**
 * The number in the list's data is not used: each shelf looks the same, and the data only decides
 * how many there are. The board hangs 6 below its row, and the 1032 width is the page's 1080 less
 * two insets of 12 at each side.
 */
const shelf = prefab(ListCell<number>, () => (
  <Area width={1032} height={ROW}>
    <Area left={0} right={0} bottom={-6} height={52} add={[skin('img/shop/atlas/shelf')]} />
  </Area>
))

/**
 * The free timer is pinned to the top right and the paid count to the bottom right of a fixed box,
 * so hiding either one moves neither the other nor the button.
 */
const refresh = prefab(RefreshBlock, view => (
  <Row gap={20}>
    <Area width={232} height={72}>
      <Row node={view.freeRefNode} gap={4} right={0} top={0}>
        <Text look="note" size={24}>
          免费刷新:
        </Text>
        <Text ref={view.timeText} look="good" size={24} />
      </Row>
      <Row node={view.PaidRefNode} gap={4} right={0} bottom={0}>
        <Text look="note" size={24}>
          刷新次数:
        </Text>
        <Text ref={view.numText} size={24} />
      </Row>
    </Area>
    <PriceButton node={view.refreshBtn} kind="quiet" price={view.cost1} label={view.resText} width={232} />
  </Row>
))

/**
 * Sub-tabs and heading are both centred in the same strip, so the view should show only one of
 * them. Goods and shelves both begin with a top padding of 16; changing one without the other
 * would lift the goods off their boards.
 */
export default prefab(ShopPanelView, view => (
  <Area width={1080} height={1200} left={0} right={0} top={0} bottom={0}>
    <Area height={86} left={0} right={0} top={16}>
      <Area node={view.zhezhao} width={950} height={20} y={-38} />
      <Area node={view.di} width={970} height={86} add={[skin('list')]} />
      <NamedTabs ref={view.typeTab} tabWidth={226} gap={12} centerX={0} centerY={2} />
      <Heading node={view.title} ref={view.labTitle} centerX={0} centerY={0} />
    </Area>
    <Area height={88} left={32} right={32} top={108}>
      <Area width={252} height={60} left={0} centerY={0} add={[skin('currency')]}>
        <Cell of={ownedCellOnDark} ref={view.cashCost} centerX={0} centerY={0} />
      </Area>
      <Cell of={refresh} ref={view.refreshNode} right={0} centerY={0} />
    </Area>
    <ListBox flow="free" left={12} right={12} top={200} bottom={8}>
      <List
        ref={view.list}
        cell={shopCell}
        left={12}
        right={12}
        top={8}
        bottom={14}
        gap={[16, 0]}
        pad={[16, 0, 24, 8]}
        behind={<FullList ref={view.shelves} cell={shelf} flow="column" anchorX={0} anchorY={1} pad={[16, 0, 0, 0]} />}
      />
    </ListBox>
  </Area>
))
