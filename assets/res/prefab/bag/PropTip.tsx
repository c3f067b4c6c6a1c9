/*
 * Lays out the item tip with a countdown, an expiry line and up to three actions. The expiry row
 * and the action bar have their own handles, so the view can control them as groups.
 */
import { prefab } from '#engine'
import { PropTipView } from '#game/play/bag/prop/PropTipView'
import { Button, CountDown, guideKey, ItemTip, Row, Text, TipActions } from '#kit'

/**
 * Three buttons take 600 of the 650 wide action bar, leaving 50 for spacing.
 */
const action = { width: 200, height: 104 }

export default prefab(PropTipView, view => (
  <ItemTip view={view}>
    <CountDown ref={view.labCD} />
    <Row node={view.expiry} gap={8}>
      <Text look="note">有效期至:</Text>
      <Text ref={view.labExpiry} look="note" />
    </Row>
    <TipActions node={view.actions} width={650}>
      <Button ref={view.btnSell} kind="quiet" {...action}>
        出售
      </Button>
      <Button ref={view.btnPreview} kind="quiet" {...action}>
        内容预览
      </Button>
      <Button ref={view.btnUse} {...action} add={[guideKey('dj_shiyong')]}>
        使用
      </Button>
    </TipActions>
  </ItemTip>
))
