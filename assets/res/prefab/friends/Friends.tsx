/*
 * Hosts the friend list and the assist page in one full screen.
 */
import { Include, prefab } from '#engine'
import { FriendView } from '#game/play/friend/FriendView'
import { NavBar, Screen, TabPages, Tabs } from '#kit'
import FriendList from './FriendList'
import Help from './Help'

/**
 * TabPages and the nav Tabs share view.tab, so the order of labels must follow the order of the
 * Includes.
 */
export default prefab(FriendView, view => (
  <Screen title="好友" back={view.btnClose} topBar>
    <TabPages tab={view.tab} left={0} right={0} top={0} bottom={0}>
      <Include prefab={FriendList} />
      <Include prefab={Help} />
    </TabPages>
    <NavBar>
      <Tabs ref={view.tab} kind="nav" gap={0} width={640} labels={['好友', '助战']} />
    </NavBar>
  </Screen>
))
