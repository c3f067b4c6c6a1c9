/*
 * Adds a points label to the shared Defeat layout, which receives the same view.
 */
import { prefab } from '#engine'
import { PointLoseView } from '#game/play/sports/point/PointLoseView'
import { Text } from '#kit'
import { Defeat } from '../../battle/defeat'

export default prefab(PointLoseView, view => (
  <Defeat view={view}>
    <Text ref={view.labPoints} look="onDark" y={-590} />
  </Defeat>
))
