/*
 * Builds the screen that gathers the rotating activities behind one scrolling navigation bar. A
 * single table describes the tabs, and the page urls, labels, icons and red dots are all mapped
 * from it, so they stay in step. view.tab links the bar to the page container.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { ActCView } from '#game/play/activity/circle/ActCView'
import { barHeights, Screen, ScrollNavBar, TabPagesAsync } from '#kit'

/**
 * Row order is tab order. The row at index 2 has no icon, because its name and picture are bound
 * to the view's labDrop and imgDrop instead.
 */
const tabs: readonly { label: string; icon?: string; page: string; dot: number }[] = [
  { label: '每日签到', icon: 'img/enter/icon/calendar_cream', page: 'monthSign', dot: DotType.MonthSignEnter },
  { label: '限时累充', icon: 'img/enter/icon/piggy-bank_pink', page: 'accRecharge', dot: DotType.AccRechargeEnter },
  { label: '', page: 'timeLimitMain', dot: DotType.TimeLimitMainEnter },
  {
    label: '限时兑换',
    icon: 'img/enter/icon/card-exchange_green',
    page: 'timeLimitShop',
    dot: DotType.TimeLimitShopEnter,
  },
  { label: '限时召唤', icon: 'img/enter/icon/envelope_purple', page: 'herocallPoster', dot: DotType.HeroUpPosterEnter },
  {
    label: '限时召唤',
    icon: 'img/enter/icon/envelope_blue',
    page: 'herocallPosterEx',
    dot: DotType.HeroUpPosterExEnter,
  },
  { label: '超值储存', icon: 'img/enter/icon/cash_green', page: 'storage', dot: DotType.ValueStorage },
  { label: '点石成金', icon: 'img/enter/icon/gold-bar_gold', page: 'pointGold', dot: DotType.PointGoldEnter },
]

/**
 * The key 2 in names is the index of timeLimitMain in the table. Inserting or removing a row
 * before it means changing that key, or the labDrop labels land on another tab.
 */
export default prefab(ActCView, view => (
  <Screen topBar>
    <TabPagesAsync
      ref={view.panels}
      tab={view.tab}
      urls={tabs.map(({ page }) => page && `activity/${page}`)}
      left={0}
      right={0}
      top={0}
      bottom={barHeights.bottom}
    />
    <ScrollNavBar
      back={view.btnBack}
      ref={view.tab}
      labels={tabs.map(({ label }) => label)}
      names={{ 2: [view.labDrop[0]!, view.labDrop[1]!] }}
      icons={tabs.map(({ icon }) => icon ?? [view.imgDrop[0]!, view.imgDrop[1]!])}
      dotTypes={tabs.map(({ dot }) => [dot])}
    />
  </Screen>
))
