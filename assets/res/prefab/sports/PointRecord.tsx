/*
 * Lays out the fight record popup: a summary above a scrolling list of fights and a share button.
 * The list and button sit in view.own, so hiding that node leaves just the summary.
 */
import { prefab } from '#engine'
import { PointRecordCell, PointRecordView } from '#game/play/sports/point/PointRecordView'
import { Area, Button, Cell, Empty, List, ListBox, ListRow, Popup, Row, Text } from '#kit'
import { playerHead } from '../../player/head'

/**
 * The width is the 848 box less the list's 16 on either side.
 */
const ROW = { width: 816, height: 148 }

/**
 * The won and lost labels share one position and would overlap if shown together, so a row should
 * display one of them.
 */
const fightCell = prefab(PointRecordCell, view => (
  <ListRow {...ROW} frame="row">
    <Cell of={playerHead} ref={view.head} scale={0.8} left={16} centerY={4} />
    <Text ref={view.labName} width={200} fit left={160} top={28} />
    <Text ref={view.labTime} look="note" left={160} bottom={32} />
    <Text ref={view.labWin} look="good" left={376} centerY={2} />
    <Text ref={view.labLost} look="bad" left={376} centerY={2} />
    <Row gap={8} right={20} centerY={2}>
      <Button node={view.btnStat} kind="quiet" size="small" width={132}>
        统计
      </Button>
      <Button node={view.btnPlay} size="small" width={132}>
        回放
      </Button>
    </Row>
  </ListRow>
))

export default prefab(PointRecordView, view => (
  <Popup title={view.labTitle} close={view.btnClose}>
    <Text ref={view.labSummary} />
    <Area node={view.own} width={848} height={960}>
      <ListBox flow="free" left={0} right={0} top={0} bottom={128}>
        <List ref={view.list} cell={fightCell} left={16} right={16} top={12} bottom={12} gap={8} pad={[4, 0]} />
        <Empty node={view.none}>还没上过台</Empty>
      </ListBox>
      <Button node={view.btnShare} bottom={0} centerX={0}>
        分享战绩
      </Button>
    </Area>
  </Popup>
))
