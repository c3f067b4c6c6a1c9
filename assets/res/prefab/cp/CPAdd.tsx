/*
 * Shows a change in combat power as a strip near the top of the screen. CPAddView gets separate
 * labels for caption, current value and gain; the gain is anchored at its left edge.
 */
import { prefab } from '#engine'
import { CPAddView } from '#game/play/cp/CPAddView'
import { Area, Row, skin, Text } from '#kit'

/** Across the window's name: the faces of heroes are further down. */
const TOP = 232

export default prefab(CPAddView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Row width={900} height={108} top={TOP} centerX={0} gap={20} align="center" add={[skin('toast')]}>
      <Text ref={view.lab} look="title" size={48}>
        战力
      </Text>
      <Text ref={view.labCur} look="title" size={64} color="#ffe08a" />
      <Text ref={view.labAdd} look="count" size={44} anchorX={0} color="#a8f06a" />
    </Row>
  </Area>
))
