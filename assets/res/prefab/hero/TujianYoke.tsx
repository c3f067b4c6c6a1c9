/*
 * Lays out a screen with two tabs, the list of bonds and a plants page that holds just a
 * placeholder text. The pages follow view.tab and pair with the labels by order.
 */
import { Include, prefab } from '#engine'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { TujianYokeView } from '#game/play/hero/tujian/yoke/TujianYokeView'
import { Area, Empty, Screen, TabPages, Tabs } from '#kit'
import TujianYokeList from './TujianYokeList'

/**
 * The page has nothing to bind, so it uses the base TabPanelView and its builder takes no view.
 */
const plants = prefab(TabPanelView, () => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Empty>种子刚撒下去，别急着掀土</Empty>
  </Area>
))

export default prefab(TujianYokeView, view => (
  <Screen title="食灵羁绊" back={view.btnBack} topBar>
    <Tabs ref={view.tab} labels={['羁绊图鉴', '植物图鉴']} top={8} centerX={0} />
    <TabPages tab={view.tab} left={0} right={0} top={104} bottom={0}>
      <Include prefab={TujianYokeList} />
      <Include prefab={plants} />
    </TabPages>
  </Screen>
))
