/*
 * Lays out the announcement of a newly gained hallow skill, with its icon over a light and its
 * name and description in a panel below.
 */
import { prefab } from '#engine'
import { MasterUnlockHallowView } from '#game/play/master/hallow/MasterUnlockHallowView'
import { Area, CloseHint, Effect, Image, Panel, Rich, SuccessTitle, Text } from '#kit'

/**
 * Light and icon share a y of 130 so that they stay centred on each other; move them together.
 */
export default prefab(MasterUnlockHallowView, view => (
  <Area width={900} height={860}>
    <Effect ref={view.light} y={130} />
    <SuccessTitle title="获得新圣技" top={0} centerX={0} />
    <Image ref={view.icon} width={220} height={220} y={130} />
    <Panel width={760} bottom={0} centerX={0} pad={[32, 40, 40, 40]}>
      <Text ref={view.labName} look="heading" size={40} />
      <Rich ref={view.labDesc} width={680} align="center" />
    </Panel>
    <CloseHint />
  </Area>
))
