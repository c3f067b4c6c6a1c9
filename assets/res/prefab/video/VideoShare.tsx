import { prefab } from '#engine'
import { VideoShareView } from '#game/play/video/VideoShareView'
import { Button, CloseHint, Popup, Row, Text } from '#kit'

export default prefab(VideoShareView, view => (
  <Popup title="分享录像" width={800} gap={48}>
    {/* One line for each channel. */}
    <Text width={372} align="center">
      世界频道让本服玩家看到，跨服频道让跨服玩家看到。
    </Text>
    <Row gap={48}>
      <Button node={view.btnWorld}>世界频道</Button>
      <Button node={view.btnCross} kind="quiet">
        跨服频道
      </Button>
    </Row>
    <CloseHint />
  </Popup>
))
