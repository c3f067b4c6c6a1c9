import { prefab } from '#engine'
import { MainTaskView } from '#game/play/city/MainTaskView'
import { Area, guideKey, ItemSpot, press, Row, skin, Text } from '#kit'
import { slideIn } from '../../city/parts'

/** The next order of the story, on a slip. */
export default prefab(MainTaskView, view => (
  <Area width={520} height={140} add={[slideIn(), guideKey('zx_renwu')]}>
    <Area node={view.back} width={520} height={140} add={[skin('img/city/atlas/slip'), press(undefined, 1.04)]}>
      <ItemSpot node={view.item} size={92} left={28} top={28} />
      <Row left={136} top={30} gap={8}>
        <Text ref={view.labName} look="heading" size={30} />
        <Text ref={view.labVal} look="note" size={24} />
        <Text node={view.nodeKlj} look="good" size={24}>
          (可领奖)
        </Text>
      </Row>
      <Text ref={view.labDesc} look="note" size={24} width={360} fit left={136} top={78} />
    </Area>
  </Area>
))
