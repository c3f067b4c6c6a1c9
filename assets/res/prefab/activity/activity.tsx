/*
 * Builds a screen with two activity pages switched from the navigation bar. Both the tabs and the
 * page container use view.tab, which ties the chosen tab to the page shown.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { ACTView } from '#game/play/activity/ACTView'
import { barHeights, NavBar, Screen, TabPagesAsync, Tabs } from '#kit'

/**
 * urls, labels, icons and dotTypes are matched by position, so a new tab needs an entry in all
 * four.
 */
export default prefab(ACTView, view => (
  <Screen topBar>
    <TabPagesAsync
      tab={view.tab}
      urls={['activity/heroCall', 'activity/training']}
      left={0}
      right={0}
      top={0}
      bottom={barHeights.bottom}
    />
    <NavBar back={view.btnBack}>
      <Tabs
        ref={view.tab}
        kind="nav"
        tabWidth={280}
        labels={['召唤福利', '开服特训']}
        icons={['img/enter/icon/envelope_gold', 'img/enter/icon/notebook_brown']}
        dotTypes={[[DotType.CallWelfareEnter], [DotType.TrainWelfareEnter]]}
      />
    </NavBar>
  </Screen>
))
