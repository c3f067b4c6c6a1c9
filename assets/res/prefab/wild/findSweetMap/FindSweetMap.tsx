import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { FindSweetMapView } from '#game/play/wild/findSweetMap/FindSweetMapView'
import { Area, barHeights, NavBar, RoundButton, skin, TabPages, Tabs } from '#kit'
import checkpoints from '../../../wild/checkpoints'
import sweetChapters from '../../../wild/sweetChapters'

export default prefab(FindSweetMapView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area left={0} right={0} top={-200} bottom={-200} add={[skin('screen')]} />
    <TabPages tab={view.tab} left={0} right={0} top={barHeights.top} bottom={barHeights.bottom}>
      <Include prefab={checkpoints} />
      <Include prefab={sweetChapters} />
    </TabPages>
    <NavBar />
    <Tabs
      ref={view.tab}
      kind="nav"
      labels={['关卡', '章节']}
      icons={['img/enter/icon/treasure-map_brown', 'img/enter/icon/spell-book_blue']}
      dotTypes={[[DotType.WildFindSweetMapLayer], [DotType.WildFindSweetMapCheckpoint]]}
      tabWidth={240}
      centerX={0}
      bottom={0}
    />
    <RoundButton face="back" node={view.close} left={16} bottom={24} />
  </Area>
))
