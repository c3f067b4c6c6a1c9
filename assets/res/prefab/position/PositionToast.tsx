/*
 * Announces a formation bond: the Leaves figure above a line of text on a toast background.
 */
import { prefab } from '#engine'
import { PositionToastView } from '#game/play/position/bindings/PositionToastView'
import { Area, skin, Text } from '#kit'
import { Leaves } from '../../position/leaves'

/**
 * Offsets count from the centre of the 150 high background, so 32 and -30 put the figure and the
 * text in opposite halves.
 */
export default prefab(PositionToastView, view => (
  <Area width={1080} height={200}>
    <Area node={view.bg} width={600} height={150} add={[skin('toast')]}>
      <Leaves ref={view.bindCell} y={32} />
      <Text ref={view.lab} look="onDark" y={-30} />
    </Area>
  </Area>
))
