/*
 * Lays out the upgrade popup, which sets the current level beside the next one and lists what
 * changes for each resource. Cost, buttons and the message for the top level are all present from
 * the start, each with its own ref.
 */
import { prefab } from '#engine'
import { ManorHallLevelUpView, ManorLevelUpCell } from '#game/play/manor/hall/ManorHallLevelUpView'
import { Area, Button, Cell, costCell, Frame, FullList, itemNameCell, Popup, Row, skin, Text } from '#kit'

/**
 * Fixed offsets line the columns up from row to row: the present value starts at 430 and the arrow
 * covers 550 to 590. The background is a node of its own, so it can be switched without touching
 * the text.
 */
const stepCell = prefab(ManorLevelUpCell, view => (
  <Area width={760} height={72}>
    <Area node={view.bg} width={760} height={72} add={[skin('row')]} />
    <Cell of={itemNameCell} ref={view.resource} left={32} centerY={2} />
    <Text ref={view.now} left={430} centerY={2} />
    <Frame node={view.arrow} frame="arrow" width={40} height={42} left={550} centerY={2} />
    <Text ref={view.next} look="good" right={40} centerY={2} />
  </Area>
))

export default prefab(ManorHallLevelUpView, view => (
  <Popup title="庄园升级" width={880}>
    <Row gap={24}>
      <Text ref={view.labNow} look="number" />
      <Frame node={view.arrow} frame="arrow" width={52} height={54} />
      <Text ref={view.labNext} look="number" />
    </Row>
    <FullList ref={view.list} cell={stepCell} flow="column" />
    <Cell of={costCell} ref={view.cost} />
    <Text node={view.full} look="good">
      已满级
    </Text>
    <Row gap={32}>
      <Button node={view.btnNo} kind="quiet">
        取消
      </Button>
      <Button node={view.btnUp} dot={view.dot}>
        升级
      </Button>
    </Row>
  </Popup>
))
