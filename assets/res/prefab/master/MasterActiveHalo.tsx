/*
 * Lays out the announcement of a newly activated halo: its icon, name and description over a light
 * effect.
 */
import { prefab } from '#engine'
import { MasterActiveHaloView } from '#game/play/master/halo/MasterActiveHaloView'
import { Area, CloseHint, Effect, Image, SuccessTitle, Text } from '#kit'

/**
 * The light is given no url here, so the view has to supply it. It comes first to stay behind the
 * icon.
 */
export default prefab(MasterActiveHaloView, view => (
  <Area width={900} height={820}>
    <Effect ref={view.light} />
    <SuccessTitle title="激活新光环" top={0} centerX={0} />
    <Image ref={view.icon} width={300} height={300} />
    <Text ref={view.labName} look="title" size={56} bottom={120} centerX={0} />
    <Text ref={view.labDesc} look="onDark" bottom={64} centerX={0} />
    <CloseHint />
  </Area>
))
