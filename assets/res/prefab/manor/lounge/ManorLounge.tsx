/*
 * Lays out the lounge on the shared BuildingWindow, adding a friends tab and a strip where guests
 * walk. LoungeGuests receives the guest prefab.
 */
import { prefab, Skeleton, use } from '#engine'
import { LoungeGuests } from '#game/play/manor/lounge/LoungeGuests'
import { MannorLoungeMove } from '#game/play/manor/lounge/MannorLoungeMove'
import { ManorLoungeView } from '#game/play/manor/lounge/ManorLoungeView'
import { Area, press, TabFace } from '#kit'
import { BuildingWindow } from '../../../manor/building'

/**
 * The scale sits on the inner area, so the node that MannorLoungeMove is on keeps its full scale.
 */
const guest = prefab(MannorLoungeMove, view => (
  <Area>
    <Area scale={0.8} add={[use(Skeleton, {}, view.icon)]} />
  </Area>
))

/**
 * The first tab only marks the current page and has no ref; the second is the one the view can
 * listen to.
 */
export default prefab(ManorLoungeView, view => (
  <BuildingWindow
    view={view}
    dot={view.dot}
    tabs={[
      <TabFace kind="nav" selected>
        建筑
      </TabFace>,
      <TabFace kind="nav" node={view.btnFriend} add={[press()]}>
        好友
      </TabFace>,
    ]}
  >
    <Area name="move" width={1080} height={260} y={-480} add={[use(LoungeGuests, { proMove: guest })]} />
  </BuildingWindow>
))
