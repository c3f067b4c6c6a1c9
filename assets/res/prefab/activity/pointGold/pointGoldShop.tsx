/*
 * Lays out a popup with the time left and a scrolling list of gifts built from the shared gift
 * row.
 */
import { prefab } from '#engine'
import { ActCPointGoldShopCell, ActCPointGoldShopView } from '#game/play/activity/pointGold/ActCPointGoldShopView'
import { List, ListBox, Popup, Row, Text } from '#kit'
import { GIFT, GiftRow } from '../../../activity/gifts'
import { TimeLeft } from '../../../activity/parts'

const gift = prefab(ActCPointGoldShopCell, view => <GiftRow view={view} />)

/**
 * The list takes its width from GIFT, so it follows the shared row if that is resized; the height
 * of 900 is fixed here.
 */
export default prefab(ActCPointGoldShopView, view => (
  <Popup title="点金兑换" close={view.btnClose}>
    <Row gap={48}>
      <Text look="heading">飞黄腾达</Text>
      <Text look="heading">指日可待</Text>
    </Row>
    <TimeLeft ref={view.labTime} />
    <ListBox>
      <List ref={view.list} cell={gift} width={GIFT.width} height={900} gap={8} />
    </ListBox>
  </Popup>
))
