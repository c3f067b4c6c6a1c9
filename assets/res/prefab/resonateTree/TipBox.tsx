/*
 * Lays out a general confirm box with rich text, an optional list of returned materials and a
 * countdown on the confirm button.
 */
import { prefab } from '#engine'
import { TipBoxView } from '#game/play/resonateTree/TipBoxView'
import { Area, Button, Cell, CountDown, ItemRich, ListBox, Popup, priceCell, Row, Text } from '#kit'

/**
 * The caption and the returned items share rePanel, so one switch hides both. The countdown is a
 * sibling of the button in an area of the button's size, which keeps it on the button's right
 * edge.
 */
export default prefab(TipBoxView, view => (
  <Popup title="提示">
    <ItemRich items={view.text} width={760} align="center" />
    <ListBox node={view.rePanel} width={640} gap={12} pad={24}>
      <Text look="note">返回升级材料</Text>
      <Cell of={priceCell} ref={view.reText} />
    </ListBox>
    <Row gap={40}>
      <Button node={view.close} kind="quiet">
        取消
      </Button>
      <Area width={264} height={104}>
        <Button node={view.agree}>确定</Button>
        <CountDown ref={view.countDownTimeL} look="count" size={30} right={20} centerY={4} />
      </Area>
    </Row>
  </Popup>
))
