/*
 * Joins the add, request and blacklist pages into one popup, switched by a shared tab control.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { AdmView } from '#game/play/friend/AdmView'
import { Area, Popup, TabPages, Tabs } from '#kit'
import AddFriends from './AddFriends'
import Applications from './Applications'
import BlackList from './BlackList'

/**
 * Labels, dotTypes and Includes match by position: index 1 is the request page and has the
 * friendApply dot, while index 0 is undefined to keep that place.
 */
export default prefab(AdmView, view => (
  <Popup title="好友管理" close={view.btnClose}>
    <Tabs
      ref={view.tab}
      labels={['添加好友', '好友申请', '黑名单']}
      width={816}
      dotTypes={[undefined, [DotType.friendApply]]}
    />
    <Area width={848} height={1136}>
      <TabPages tab={view.tab} left={0} right={0} top={0} bottom={0}>
        <Include prefab={AddFriends} />
        <Include prefab={Applications} />
        <Include prefab={BlackList} />
      </TabPages>
    </Area>
  </Popup>
))
