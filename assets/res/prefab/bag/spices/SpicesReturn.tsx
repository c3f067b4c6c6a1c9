/*
 * Asks for confirmation when the material holds more experience than can be used, and lists the
 * items given back.
 */
import { prefab } from '#engine'
import { SpicesReturnView } from '#game/play/bag/spices/SpicesReturnView'
import { Button, FullList, namedItemCell, Popup, Row, Text } from '#kit'

const WIDTH = 736

/**
 * The items wrap in a centred grid as wide as the text above.
 */
export default prefab(SpicesReturnView, view => (
  <Popup title="提示" width={WIDTH + 112}>
    <Text width={WIDTH}>吞噬材料有溢出经验，将以增味香精道具进行返还，若有洗练香料，将返还对应的风味萃取剂</Text>
    <FullList ref={view.lay} cell={namedItemCell} flow="grid" width={WIDTH} gap={8} align="center" />
    <Row gap={40}>
      <Button node={view.no} kind="quiet">
        取消
      </Button>
      <Button node={view.yes}>确定</Button>
    </Row>
  </Popup>
))
