/*
 * Forms the hero window from three pages, the bag, the picture book and the line-up, under one row
 * of tabs.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { HeroView } from '#game/play/hero/HeroView'
import { Screen, TabPages, Tabs } from '#kit'
import HeroBag from './HeroBag'
import Position from './Position'
import Tujian from './Tujian'

/**
 * Labels, dots and pages go by position. Two dot entries serve three tabs, so the line-up tab has
 * none.
 */
export default prefab(HeroView, view => (
  <Screen topBar bottomBar>
    <Tabs
      ref={view.tab}
      labels={['英雄背包', '图鉴', '布阵']}
      dotTypes={[[DotType.HeroBagTab], [DotType.HeroTujianTab]]}
      top={16}
      centerX={0}
    />
    <TabPages tab={view.tab} left={0} right={0} top={112} bottom={0}>
      <Include prefab={HeroBag} />
      <Include prefab={Tujian} />
      <Include prefab={Position} />
    </TabPages>
  </Screen>
))
