/*
 * Shows a waiting notice while data is being initialised: a skeleton loaded by its path, with a
 * line of text below that InitDataMaskView can reach.
 */
import { prefab, use } from '#engine'
import { InitDataMaskView } from '#game/play/city/initDataMask/InitDataMaskView'
import { Area, Text } from '#kit'
import { ResourceSkeleton } from '../../../../src/launcher/resources'

export default prefab(InitDataMaskView, view => (
  <Area width={800} height={400}>
    <Area y={-20} add={[use(ResourceSkeleton, { path: 'spine/ui' })]} />
    <Text ref={view.lab} look="onDark" y={-90}>
      初始化数据中，请稍后...
    </Text>
  </Area>
))
