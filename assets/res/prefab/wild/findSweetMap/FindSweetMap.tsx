/*
 * Holds two pages, checkpoints and chapters, and switches between them with the tabs in the
 * navigation bar. Both the pages and the tabs work with `view.tab`.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { FindSweetMapView } from '#game/play/wild/findSweetMap/FindSweetMapView'
import { barHeights, NavBar, Screen, TabPages, Tabs } from '#kit'
import checkpoints from '../../../wild/checkpoints'
import sweetChapters from '../../../wild/sweetChapters'

/**
 * Pages, labels, icons and dot types are matched by position, so swapping the pages means swapping
 * the other three as well. The pages stop above the navigation bar.
 */
export default prefab(FindSweetMapView, view => (
  <Screen topBar>
    <TabPages tab={view.tab} left={0} right={0} top={0} bottom={barHeights.bottom}>
      <Include prefab={checkpoints} />
      <Include prefab={sweetChapters} />
    </TabPages>
    <NavBar back={view.close}>
      <Tabs
        ref={view.tab}
        kind="nav"
        labels={['关卡', '章节']}
        icons={['img/enter/icon/treasure-map_brown', 'img/enter/icon/spell-book_blue']}
        dotTypes={[[DotType.WildFindSweetMapLayer], [DotType.WildFindSweetMapCheckpoint]]}
        tabWidth={240}
      />
    </NavBar>
  </Screen>
))
