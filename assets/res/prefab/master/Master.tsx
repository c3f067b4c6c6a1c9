/*
 * Lays out the leader's screen: a backdrop and the standing model, with a tab bar and its four
 * pages in front. TabPages takes the same view.tab that the bar fills, which is how a chosen tab
 * reaches its page. The pages are prefabs of their own, included here.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { MasterView } from '#game/play/master/MasterView'
import { Area, Effect, Image, press, Screen, TabPages, Tabs } from '#kit'
import { padlock } from '../../city/padlock'
import attributes from '../../master/attributes'
import { leaderFoot } from '../../master/foot'
import hallows from '../../master/hallows'
import halos from '../../master/halos'
import vehicles from '../../master/vehicles'

/**
 * Labels, guides, dot types, marks and included pages are matched by position, so moving or adding
 * a tab means changing them together. An undefined entry keeps the place of a tab that has none:
 * the first tab has no padlock, while the second has a guide name. The shadow precedes the model
 * so that it lies under the feet, and both hang in nodeRole, which is raised from leaderFoot to
 * stay in line with the floor.
 */
export default prefab(MasterView, view => (
  <Screen topBar bottomBar>
    {/* The floor stays under the leader's feet, however tall the phone is. */}
    <Image ref={view.bg} url="img/master/beijing1" backdrop width={2160} height={2800} bottom={-674} centerX={0} />
    <Area node={view.nodeRole} bottom={leaderFoot + 40} centerX={0}>
      <Image node={view.shadow} url="img/city/atlas/shade" width={420} height={92} />
      <Effect
        ref={view.model}
        scale={1.08}
        width={360}
        height={620}
        anchorY={0}
        add={[press(undefined, 1.02, 'none')]}
      />
    </Area>
    <Tabs
      ref={view.tab}
      labels={['主角', '圣器', '光环', '载具']}
      width={936}
      guides={[undefined, 'zj_shengqi']}
      dotTypes={[[DotType.MasterAttrEnter], [DotType.HallowEnter], [DotType.HaloEnter]]}
      marks={[undefined, padlock(FuncId.hallow), padlock(FuncId.halo), padlock(FuncId.vehicle)]}
      top={16}
      centerX={0}
    />
    <TabPages tab={view.tab} left={0} right={0} top={112} bottom={0}>
      <Include prefab={attributes} />
      <Include prefab={hallows} />
      <Include prefab={halos} />
      <Include prefab={vehicles} />
    </TabPages>
  </Screen>
))
