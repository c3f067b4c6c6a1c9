import type { LayoutNode, Node, Sink } from '#engine'
import { Button, type Caption, CloseHint, Popup, Row, Text } from '#kit'

/** Asks in which channel something is to be shown. */
export const shareChannels = (title: Caption, view: { btnWorld: Sink<Node>; btnCross: Sink<Node> }): LayoutNode => (
  <Popup title={title} width={860} gap={32}>
    {/* One line for each channel. */}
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
)
