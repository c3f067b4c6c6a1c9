/*
 * Shows rich text in a bubble; the outer area fills its parent while the view handles the bubble
 * through view.bg.
 */
import { prefab } from '#engine'
import { TipPanelView } from '#game/play/notice/TipPanelView'
import { Area, Rich, skin } from '#kit'

export default prefab(TipPanelView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Area node={view.bg} width={760} height={100} add={[skin('bubble')]}>
      <Rich ref={view.richText} width={700} y={3} />
    </Area>
  </Area>
))
