/*
 * Lays out the manor hall: its level and a rename button on top, a list of buildings in the
 * middle, and the upgrade cost and button at the bottom. Each row binds to ManorHallCell, which
 * gets its own two buttons, while the view keeps those that concern the whole manor.
 */
import { prefab } from '#engine'
import { ManorHallCell } from '#game/play/manor/hall/ManorHallCell'
import { ManorHallView } from '#game/play/manor/hall/ManorHallView'
import {
  Button,
  Cell,
  Column,
  costCell,
  Empty,
  Image,
  itemNameCell,
  List,
  ListRow,
  Rich,
  Row,
  Screen,
  Text,
} from '#kit'

/**
 * The list below takes its width from here, so the two change together.
 */
const CELL = { width: 1016, height: 292 }

/**
 * The resource, the output and the fixed "/m" read as one line, so the output has to be filled in
 * without a unit.
 */
const buildingCell = prefab(ManorHallCell, view => (
  <ListRow {...CELL} frame="row">
    <Image ref={view.img} width={240} height={248} left={12} centerY={6} />
    <Column left={268} top={28} gap={10} cross="start">
      <Text ref={view.labName} look="heading" />
      <Row gap={2}>
        <Cell of={itemNameCell} ref={view.resource} />
        <Rich ref={view.output} />
        <Text>/m</Text>
      </Row>
      <Text ref={view.cap} look="note" />
      <Text ref={view.total} size={28} />
      <Text ref={view.max} look="note" />
    </Column>
    <Column right={28} centerY={4} gap={16}>
      <Button node={view.btnUp} dot={view.dot} size="small">
        提升加成
      </Button>
      <Button node={view.btnGo} size="small" kind="quiet">
        前往
      </Button>
    </Column>
  </ListRow>
))

/**
 * The list is pinned at top and bottom, so its height follows the screen and leaves 104 and 176
 * for the rows around it. The cost, the button and the message for the top level share one row,
 * each with its own ref, so the view can show them separately.
 */
export default prefab(ManorHallView, view => (
  <Screen topBar title={view.labName} back={view.btnClose} help={view.btnTip}>
    <Row top={4} centerX={0} gap={16}>
      <Text ref={view.labLv} look="number" />
      <Button node={view.btnName} size="small" kind="quiet">
        改名
      </Button>
    </Row>
    <List ref={view.list} cell={buildingCell} width={CELL.width} top={104} bottom={176} centerX={0} gap={8} pad={8} />
    <Empty node={view.empty}>开放会客厅、茶楼或研究院，这里就会热闹起来</Empty>
    <Row bottom={32} centerX={0} gap={32}>
      <Cell of={costCell} ref={view.cost} />
      <Button node={view.btnLevelUp} dot={view.dotLevelUp} size="large">
        升级
      </Button>
      <Text node={view.full} look="good">
        庄园已满级
      </Text>
    </Row>
  </Screen>
))
