import { prefab } from '#engine'
import { ZhuXianHangShowCell } from '#game/play/zhuXian/ZhuXianHangShowCell'
import { ItemSpot, ListRow, Tag } from '#kit'

/** Something that waiting may bring. */
export const dropCell = prefab(ZhuXianHangShowCell, view => (
  <ListRow width={128} height={136}>
    <ItemSpot node={view.ctn} size={120} bottom={0} centerX={0} />
    <Tag node={view.tagNew} left={-4} top={-2}>
      新
    </Tag>
  </ListRow>
))
