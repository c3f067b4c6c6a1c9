/*
 * Lays out the institute's frame: an empty area for the page and a bar with one tab below it.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { ManorInstituteView } from '#game/play/manor/institute/ManorInstituteView'
import { Area, NavBar, RoundButton, Screen, Tabs } from '#kit'

/**
 * The page area ends 150 above the bottom to leave room for the bar. Labels and dotTypes are
 * matched by position, so a new tab needs both.
 */
export default prefab(ManorInstituteView, view => (
  <Screen topBar title="研究院">
    <Area node={view.bornNode} left={0} right={0} top={0} bottom={150} />
    <NavBar gap={8} align="start" pad={[0, 24, 0, 148]}>
      <Tabs ref={view.tab} kind="nav" labels={['徽章合成']} dotTypes={[[DotType.ManorInstituteBadgeEnter]]} />
    </NavBar>
    <RoundButton face="back" node={view.btnClose} left={28} bottom={28} />
  </Screen>
))
