/*
 * Shows two small readouts, for frame rate and cache, on a half-transparent panel in the bottom
 * left corner that StatsView fills.
 */
import { prefab } from '#engine'
import { StatsView } from '#game/play/stats/StatsView'
import { Area, Text, Veil } from '#kit'

export default prefab(StatsView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Veil node={view.panel} flow="column" cross="start" left={8} bottom={8} opacity={200}>
      <Text ref={view.labFps} look="onDark" size={22} />
      <Text ref={view.labCache} look="onDark" size={22} />
    </Veil>
  </Area>
))
