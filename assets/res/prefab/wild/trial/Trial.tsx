import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { WildTrialView } from '#game/play/wild/trial/WildTrialView'
import { Area, barHeights, NavBar, RoundButton, skin, TabPages, Tabs } from '#kit'
import alone from '../../../wild/trialAlone'
import together from '../../../wild/trialTogether'

export default prefab(WildTrialView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area left={0} right={0} top={-200} bottom={-200} add={[skin('screen')]} />
    <TabPages tab={view.tab} left={0} right={0} top={barHeights.top} bottom={barHeights.bottom}>
      <Include prefab={alone} />
      <Include prefab={together} />
    </TabPages>
    <NavBar />
    <Tabs
      ref={view.tab}
      kind="nav"
      labels={['单人模式', '团队模式']}
      icons={['img/enter/icon/stairs-goal_red', 'img/enter/icon/team-idea_red']}
      dotTypes={[[DotType.WildTrialOne], [DotType.WildTrialAll]]}
      tabWidth={240}
      centerX={0}
      bottom={0}
    />
    <RoundButton face="back" node={view.close} left={16} bottom={24} />
  </Area>
))
