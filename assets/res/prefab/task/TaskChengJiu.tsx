/*
 * Lays out the achievement page: overall progress on top and a scrolling list of achievements
 * below, each with its rewards and either progress or a claim button.
 */
import { prefab } from '#engine'
import { TaskChengJiuCell } from '#game/play/task/TaskChengJiuCell'
import { TaskChengJiuView } from '#game/play/task/TaskChengJiuView'
import { Area, Button, Column, FullList, List, ListBox, ListRow, Progress, Row, rewardCell, Text } from '#kit'
import { TASK_WIDTH } from '../../task/period'

/**
 * Cell and list share this width, so the rows fill the list exactly and form a single column.
 */
const ROW = { width: TASK_WIDTH - 32, height: 244 }

/**
 * The progress bar and the claim button overlap in the lower right corner, so the cell class must
 * show one at a time.
 */
const achievement = prefab(TaskChengJiuCell, view => (
  <ListRow {...ROW} frame="row">
    <Text ref={view.labName} look="heading" width={520} fit left={32} top={20} />
    <Text ref={view.labDesc} look="note" width={520} fit left={32} top={68} />
    <FullList ref={view.rewards} cell={rewardCell} gap={12} left={28} bottom={24} />
    <Area node={view.progress} width={264} height={40} right={28} bottom={64}>
      <Progress ref={view.bar} label={view.labProgress} width={264} />
    </Area>
    <Button node={view.btnGet} size="small" right={40} bottom={44}>
      领取
    </Button>
  </ListRow>
))

/**
 * The 16 of side padding on the header gives the same TASK_WIDTH - 32 as the rows. Three rows with
 * their gaps take 744 of the 968 high list, so most of a fourth row shows.
 */
export default prefab(TaskChengJiuView, view => (
  <Column width={TASK_WIDTH} height={1136} gap={16}>
    <Column width={TASK_WIDTH} pad={[8, 16]} gap={12}>
      <Row width={TASK_WIDTH - 32} align="between">
        <Text look="note">成就进度</Text>
        <Text ref={view.labPercent} look="number" />
      </Row>
      <Progress ref={view.bar} width={TASK_WIDTH - 32} />
    </Column>
    <ListBox>
      <List ref={view.list} cell={achievement} width={ROW.width} height={968} gap={4} />
    </ListBox>
  </Column>
))
