/*
 * Lays out the page for one period of tasks: the activity points, a bar with prize boxes, the task
 * list and a bubble that shows what a box holds. The caller gives the fields of its view and the
 * text on when things start over, so one layout can serve several periods.
 */
import { type Fields, type LayoutNode, local, prefab, use } from '#engine'
import type { FullList as FullListPart } from '#game/base/ui/comp/FullList'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { TaskCell } from '#game/play/task/TaskCell'
import type { TaskPeriodView } from '#game/play/task/TaskPeriodView'
import { TaskPrizeTip } from '#game/play/task/TaskPrizeTip'
import { Area, Bubble, Column, FullList, itemCell, List, ListBox, Milestones, Row, Text } from '#kit'
import { TaskRow } from './row'

export const TASK_WIDTH = 848
const ROW = { width: TASK_WIDTH - 32, height: 168 }

/**
 * Binds the common TaskRow to this page's size, 16 narrower than the page on either side.
 */
const taskRow = prefab(TaskCell, view => <TaskRow view={view} {...ROW} />)

/** What a period's page shows: its boxes above its tasks. `when` says when all begins anew. */
export function PeriodPage({ view, when }: { view: Fields<TaskPeriodView>; when: string }): LayoutNode {
  // Links two parts of this layout that the view needn't know of: the inner list fills it, and
  // TaskPrizeTip gets it as a prop. It is made anew in every call, so pages don't share it.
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
