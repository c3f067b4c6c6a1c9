/*
 * Lays out the trial screen, which switches between a solo page and a team page by tabs placed in
 * the bottom bar. Tabs fills view.tab, and TabPages follows it.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { WildTrialView } from '#game/play/wild/trial/WildTrialView'
import { barHeights, NavBar, Screen, TabPages, Tabs } from '#kit'
import alone from '../../../wild/trialAlone'
import together from '../../../wild/trialTogether'

/**
 * Pages, labels, icons and dotTypes go by position, so a change of order must be made in all four.
 */
export default prefab(WildTrialView, view => (
  <Screen topBar>
    <TabPages tab={view.tab} left={0} right={0} top={0} bottom={barHeights.bottom}>
      <Include prefab={alone} />
      <Include prefab={together} />
    </TabPages>
    <NavBar back={view.close}>
      <Tabs
        ref={view.tab}
        kind="nav"
        labels={['单人模式', '团队模式']}
        icons={['img/enter/icon/stairs-goal_red', 'img/enter/icon/team-idea_red']}
        dotTypes={[[DotType.WildTrialOne], [DotType.WildTrialAll]]}
        tabWidth={240}
      />
    </NavBar>
  </Screen>
))
