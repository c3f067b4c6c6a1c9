/*
 * Asks before a hero who already lives in another room is moved here, since the two rooms then
 * swap tenants.
 */
import { prefab } from '#engine'
import { RemindView } from '#game/play/heroRoom/selectTenants/RemindView'
import { Area, Button, Frame, ItemSpot, Popup, Row, Text } from '#kit'

/**
 * The leaving hero and the plus frame share one 144 square, the plus serving a place with nobody
 * to show.
 */
export default prefab(RemindView, view => (
  <Popup title="入住提醒" width={848}>
    <Row gap={32}>
      <ItemSpot node={view.comes} />
      <Frame frame="arrow" />
      <Area width={144} height={144}>
        <ItemSpot node={view.leaves} />
        <Frame node={view.plus} frame="plus" />
      </Area>
    </Row>
    <Text width={680} align="center">
      该食灵已入住其他房间，是否替换为当前房间，替换之后互换入住房间
    </Text>
    <Row gap={40}>
      <Button node={view.noBtn} kind="quiet">
        取消
      </Button>
      <Button node={view.yesBtn}>确定</Button>
    </Row>
  </Popup>
))
