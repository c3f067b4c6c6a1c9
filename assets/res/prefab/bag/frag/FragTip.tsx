/*
 * Adds preview and merge actions to the shared item tip. The guide key on the merge button must
 * match whatever looks it up.
 */
import { prefab } from '#engine'
import { FragTipView } from '#game/play/bag/frag/FragTipView'
import { Button, guideKey, ItemTip, TipActions } from '#kit'

export default prefab(FragTipView, view => (
  <ItemTip view={view}>
    <TipActions node={view.actions}>
      <Button ref={view.btnPreview} kind="quiet">
        内容预览
      </Button>
      <Button ref={view.btnMerge} add={[guideKey('hc_hecheng')]}>
        合成
      </Button>
    </TipActions>
  </ItemTip>
))
