/*
 * Joins four separately written guide pages into one tabbed popup. The view owns the tab control,
 * which TabPages also receives so that the chosen tab decides the page.
 */
import { Include, prefab } from '#engine'
import { strategyTabs, ZhuXianHeroStrategyView } from '#game/play/zhuXian/strategy/ZhuXianHeroStrategyView'
import { Popup, TabPages, Tabs } from '#kit'
import { guide } from '../../zhuxian/fold'
import ZhuXianCommonQuestions from './ZhuXianCommonQuestions'
import ZhuXianHeroStronger from './ZhuXianHeroStronger'
import ZhuXianRecLineup from './ZhuXianRecLineup'
import ZhuXianResources from './ZhuXianResources'

/**
 * The pages carry no labels, so their order has to follow strategyTabs.
 */
export default prefab(ZhuXianHeroStrategyView, view => (
  <Popup title={view.labTitle} close={view.btnClose} width={1000}>
    <Tabs ref={view.tab} labels={strategyTabs} width={guide.width} />
    <TabPages tab={view.tab} width={guide.width} height={guide.height}>
      <Include prefab={ZhuXianHeroStronger} />
      <Include prefab={ZhuXianResources} />
      <Include prefab={ZhuXianRecLineup} />
      <Include prefab={ZhuXianCommonQuestions} />
    </TabPages>
  </Popup>
))
