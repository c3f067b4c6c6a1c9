import { prefab } from '#engine'
import { HeroShareView } from '#game/play/hero/upLevel/HeroShareView'
import { Button, CloseHint, Popup, Row, Text } from '#kit'

export default prefab(HeroShareView, view => (
  <Popup title="分享食灵" width={860}>
    <Text width={370} align="center">
      世界频道让本服玩家看到，跨服频道让跨服玩家看到。
    </Text>
    <Row gap={32}>
      <Button node={view.btnWorld}>世界频道</Button>
      <Button node={view.btnCross} kind="quiet">
        跨服频道
      </Button>
    </Row>
    <CloseHint />
  </Popup>
))
