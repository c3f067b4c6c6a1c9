/*
 * Extends the item source tip with a list of quick rows placed above the shared Sources block. A
 * row shows one large and two smaller items, a title, and a use or buy button. The popup view
 * feeds the list, and the cell view fills a row.
 */
import { prefab } from '#engine'
import { GetWayFastCell } from '#game/play/bag/getWay/GetWayFastCell'
import { GetWayFastView } from '#game/play/bag/getWay/GetWayFastView'
import { Area, Button, FullList, ItemSpot, ItemTip, PayButton, Row, skin, Text, TIP_WIDTH } from '#kit'
import { Sources } from '../../bag/getWay'

/**
 * The empty 8 by 8 area is a spacer: with the row gap of 8 on both sides of it, the title starts
 * 24 after the last item instead of 8. Both buttons are anchored at the right edge and overlap, so
 * the cell view has to choose between them.
 */
const quick = prefab(GetWayFastCell, view => (
  <Area width={TIP_WIDTH} height={192} add={[skin('rowOn')]}>
    <Row left={24} centerY={2} gap={8}>
      <ItemSpot node={view.ctn} size={144} />
      <ItemSpot node={view.ctns[0]!} size={120} />
      <ItemSpot node={view.ctns[1]!} size={120} />
      <Area width={8} height={8} />
      <Text ref={view.labTitle} width={212} fit />
    </Row>
    <Button node={view.btnUse} size="small" width={172} right={28} centerY={2}>
      使用
    </Button>
    <PayButton ref={view.btnBuy} right={20} centerY={2} />
  </Area>
))

export default prefab(GetWayFastView, view => (
  <ItemTip view={view} title="获取途径" close={view.btnClose} noSources>
    <FullList ref={view.fastList} cell={quick} flow="column" gap={8} />
    <Sources view={view} />
  </ItemTip>
))
