/*
 * Lays out a gift popup with two purchase-limit tabs above a scrolling list.
 */
import { prefab } from '#engine'
import {
  ActCTimeLimitGiftView,
  ActCTimeLimitGiftViewCell,
} from '#game/play/activity/timeLimitGift/ActCTimeLimitGiftView'
import { List, ListBox, Popup, Tabs } from '#kit'
import { GIFT, GiftRow } from '../../activity/gifts'
import { TimeLeft } from '../../activity/parts'

const gift = prefab(ActCTimeLimitGiftViewCell, view => <GiftRow view={view} />)

/**
 * Both tabs share one list, so the view class has to refill it when the tab changes. view.dots
 * supplies the tabs' red dots, in label order.
 */
export default prefab(ActCTimeLimitGiftView, view => (
  <Popup title="限时礼包" close={view.btnClose}>
    <TimeLeft ref={view.labTime} />
    <Tabs ref={view.tab} labels={['每日限购', '本期限购']} dots={view.dots} width={640} />
    <ListBox>
      <List ref={view.list} cell={gift} width={GIFT.width} height={900} gap={8} />
    </ListBox>
  </Popup>
))
