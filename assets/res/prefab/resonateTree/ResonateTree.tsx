/*
 * Assembles the world tree screen from three page prefabs over one backdrop, with a bar of tabs to
 * choose between them. Each page's root starts inactive, so nothing but the frame shows until the
 * view opens a page.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { ResonateTreeView } from '#game/play/resonateTree/ResonateTreeView'
import { Area, Backdrop, NavBar, Tabs } from '#kit'
import Blessing from './Blessing'
import Pray from './Pray'
import Tree from './Tree'

/**
 * Labels and dotTypes are matched by position, so a new tab needs an entry in both; the first tab
 * passes undefined because it has no dot.
 */
export default prefab(ResonateTreeView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop url="img/resonateTree/tree" top={-60} centerX={0} />
    <Include prefab={Tree} ref={view.tree} />
    <Include prefab={Pray} ref={view.pary} />
    <Include prefab={Blessing} ref={view.Blessing} />
    <NavBar back={view.close}>
      <Tabs
        ref={view.tab}
        kind="nav"
        labels={['世界树', '祈愿', '祝福']}
        dotTypes={[undefined, [DotType.Tree_Tab], [DotType.Tree_Tab_Blessing]]}
      />
    </NavBar>
  </Area>
))
