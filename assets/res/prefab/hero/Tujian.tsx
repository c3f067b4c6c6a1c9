import { prefab } from '#engine'
import { TujianView } from '#game/play/hero/tujian/TujianView'
import { Area, Empty } from '#kit'

/** A page of the hero window. */
export default prefab(TujianView, () => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Empty centerX={0} centerY={0}>
      图鉴还在装订，墨没干，先别翻
    </Empty>
  </Area>
))
