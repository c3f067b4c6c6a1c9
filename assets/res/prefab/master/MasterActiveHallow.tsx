/*
 * Lays out the announcement of a newly gained hallow, with its model and name in front of turning
 * rays.
 */
import { prefab } from '#engine'
import { MasterActiveHallowView } from '#game/play/master/hallow/MasterActiveHallowView'
import { Area, CloseHint, Effect, SuccessTitle, Text } from '#kit'

/**
 * The model's offset of -170 is relative to iconNode, so moving that node carries the model along.
 */
export default prefab(MasterActiveHallowView, view => (
  <Area width={900} height={900}>
    <Effect url="ui/common/rays" />
    <SuccessTitle title="获得新圣器" top={0} centerX={0} />
    <Area node={view.iconNode}>
      <Effect ref={view.model} y={-170} scale={1.1} />
    </Area>
    <Text ref={view.labName} look="title" size={56} bottom={80} centerX={0} />
    <CloseHint />
  </Area>
))
