import { type Fields, type LayoutNode, local, prefab, use } from '#engine'
import type { FullList as FullListPart } from '#game/base/ui/comp/FullList'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { TaskCell } from '#game/play/task/TaskCell'
import type { TaskPeriodView } from '#game/play/task/TaskPeriodView'
import { TaskPrizeTip } from '#game/play/task/TaskPrizeTip'
import {
  Area,
  Bubble,
  Button,
  Column,
  FullList,
  ItemSpot,
  itemCell,
  List,
  ListBox,
  Milestones,
  Progress,
  Row,
  skin,
  Text,
} from '#kit'

export const TASK_WIDTH = 848
const ROW = { width: TASK_WIDTH - 32, height: 168 }

const taskRow = prefab(TaskCell, view => (
  <Area {...ROW}>
    <Area name="appear" {...ROW} add={[skin('row')]}>
      <ItemSpot node={view.ctn} size={116} left={28} centerY={2} />
      <Text ref={view.labDesc} width={400} fit left={172} top={36} />
      <Progress ref={view.bar} label={view.labProgress} width={376} left={172} bottom={40} />
      <Area width={184} height={84} right={28} centerY={2}>
        <Button node={view.btnGo} size="small" kind="quiet">
          前往
        </Button>
        <Button node={view.btnGet} size="small">
          领取
        </Button>
        <Text node={view.got} look="note">
          已领取
        </Text>
      </Area>
    </Area>
  </Area>
))

/** What a period's page shows: its boxes above its tasks. `when` says when all begins anew. */
export function PeriodPage({ view, when }: { view: Fields<TaskPeriodView>; when: string }): LayoutNode {
  const list = local<FullListPart<CellItem | null>>()
  return (
    <Column width={TASK_WIDTH} height={1136} gap={16}>
      <Row width={TASK_WIDTH} pad={[0, 16]} align="between">
        <Row gap={12}>
          <Text look="note">活跃度</Text>
          <Text ref={view.labActive} look="number" />
        </Row>
        <Text look="note">{when}</Text>
      </Row>
      <Area node={view.jindudi} width={TASK_WIDTH} height={140}>
        <Milestones ref={view.bar} width={680} steps={[25, 50, 75, 100]} boxes={view.boxes} />
      </Area>
      <ListBox>
        <List ref={view.list} cell={taskRow} width={ROW.width} height={880} gap={4} />
      </ListBox>
      <Bubble arrow="up" flow="row" active={false} top={216} add={[use(TaskPrizeTip, { list }, view.prizeTip)]}>
        <FullList ref={list} cell={itemCell} gap={12} />
      </Bubble>
    </Column>
  )
}
