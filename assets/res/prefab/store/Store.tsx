/*
 * Lays out the store's outer screen: a navigation bar at the bottom and the chosen page above it.
 * A single table describes the tabs, and both the bar and the page holder read from it.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { STOStoreView } from '#game/play/store/STOStoreView'
import { barHeights, Screen, ScrollNavBar, TabPagesAsync } from '#kit'

/**
 * Row order is tab order. Page, label, guide key and dot are kept in one row so they move
 * together; page is a prefab path, so renaming a prefab means changing it here.
 */
const tabs: readonly { label: string; page: string; dot?: number; guide?: string }[] = [
  { label: '超值基金', page: 'store/Fund', dot: DotType.StoreFundEnter },
  { label: 'VIP', page: 'store/Vip', dot: DotType.StoreVipEnter, guide: 'jyf_vip' },
  { label: '召唤补给', page: 'store/Spree', dot: DotType.StoreSpreeEnter },
  { label: '货币商铺', page: 'store/Shop' },
  { label: '月卡', page: 'store/Month', dot: DotType.StoreMonthEnter },
  { label: '特权', page: 'store/Privilege', guide: 'jyf_tequan' },
  { label: '招财喵喵', page: 'store/Coincat', dot: DotType.StoreCoincatEnter },
  { label: '食灵特惠', page: 'store/HeroCheap', dot: DotType.StoreHeroCheapEnter },
  { label: '每日资源', page: 'dailyResource/DailyResource', dot: DotType.DailyResourceEnter },
]

/**
 * The four mapped arrays keep the table's length, with undefined where a tab has no guide or dot:
 * the fund tab yields [DotType.StoreFundEnter], the currency shop undefined. Filtering one of them
 * would shift its later entries onto the wrong tabs.
 */
export default prefab(STOStoreView, view => (
  <Screen topBar>
    <TabPagesAsync
      ref={view.panels}
      tab={view.tab}
      urls={tabs.map(({ page }) => page)}
      left={0}
      right={0}
      top={0}
      bottom={barHeights.bottom}
    />
    <ScrollNavBar
      back={view.btnBack}
      ref={view.tab}
      labels={tabs.map(({ label }) => label)}
      guides={tabs.map(({ guide }) => guide)}
      dotTypes={tabs.map(({ dot }) => (dot ? [dot] : undefined))}
    />
  </Screen>
))
