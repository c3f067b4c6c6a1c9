import { prefab } from '#engine'
import { CPAddView } from '#game/play/cp/CPAddView'
import { Area, Row, skin, Text } from '#kit'

export default prefab(CPAddView, view => (
  <Area>
    <Row width={900} height={108} y={300} gap={20} align="center" add={[skin('toast')]}>
      <Text ref={view.lab} look="title" size={48}>
        战力
      </Text>
      <Text ref={view.labCur} look="title" size={64} color="#ffe08a" />
      <Text ref={view.labAdd} look="count" size={44} anchorX={0} color="#a8f06a" />
    </Row>
  </Area>
))
