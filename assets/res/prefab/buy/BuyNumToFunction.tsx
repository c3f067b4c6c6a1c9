/*
 * Asks for a yes or a no under a rich text that the view supplies.
 */
import { prefab } from '#engine'
import { BuyNumToFunctionView } from '#game/play/buyNumToFunction/BuyNumToFunctionView'
import { Button, CloseHint, ItemRich, Popup, Row } from '#kit'

/**
 * The pads leave 848 - 112 = 736, enough for the text's 704 and for the buttons' 288 + 48 + 288 =
 * 624.
 */
export default prefab(BuyNumToFunctionView, view => (
  <Popup title="提示" width={848} gap={48} pad={[112, 56, 64, 56]}>
    <ItemRich items={view.tip} size={34} align="center" width={704} />
    <Row gap={48}>
      <Button ref={view.no} kind="quiet" width={288}>
        取消
      </Button>
      <Button ref={view.yes} width={288}>
        确定
      </Button>
    </Row>
    <CloseHint />
  </Popup>
))
