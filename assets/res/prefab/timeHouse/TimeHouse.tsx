/*
 * Assembles the time house from a shared backdrop, four tab pages and a navigation bar. The bar's
 * tabs and the pages both work with `view.tab`, so picking a tab decides which page is up. The
 * hero filter stands outside the pages and is shared by them.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { campDots } from '#game/play/timeHouse/campDots'
import { TimeHouseView } from '#game/play/timeHouse/TimeHouseView'
import { Area, Backdrop, Image, NavBar, TabPages, Tabs } from '#kit'
import { HeroFilterBar } from '../../hero/filter'
import { listTop } from '../../timeHouse/parts'
import Awaken from './Awaken'
import Back from './Back'
import Exile from './Exile'
import Reborn from './Reborn'

/**
 * Pages, `view.panels` and tab labels are matched by position, so a new or moved tab has to change
 * in all three. Index 1, for example, is 放逐, the `Exile` page and `panels[1]`. Red dot types go by
 * position too, and the last two tabs have none.
 */
export default prefab(TimeHouseView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop url="img/timeHouse/bg" top={-136} centerX={0} />
    <Image node={view.image} url="img/timeHouse/clock" top={150} centerX={0} />
    <TabPages tab={view.tab} left={0} right={0} top={0} bottom={0}>
      <Include prefab={Awaken} ref={view.panels[0]} />
      <Include prefab={Exile} ref={view.panels[1]} />
      <Include prefab={Reborn} ref={view.panels[2]} />
      <Include prefab={Back} ref={view.panels[3]} />
    </TabPages>
    <HeroFilterBar ref={view.heroFilter} campDots={campDots} top={listTop - 124} centerX={0} />
    <NavBar back={view.close}>
      <Tabs
        ref={view.tab}
        kind="nav"
        labels={['觉醒', '放逐', '重生', '回退']}
        dotTypes={[[DotType.TimeHouse_Tab_Awaken], [DotType.TimeHouse_Tab_Exile]]}
      />
    </NavBar>
  </Area>
))
