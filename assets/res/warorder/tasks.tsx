/*
 * Lays out the war order's tasks: a pair of tabs chooses between daily and per-period tasks, and
 * the list beneath shows them as rows. The view gets hold of both through its fields and does the
 * filling.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { WarorderTaskCell } from '#game/play/warorder/tasks/WarorderTaskCell'
import { WarorderTaskPanel } from '#game/play/warorder/tasks/WarorderTaskPanel'
import { Area, List, Tabs } from '#kit'
import { TaskRow } from '../task/row'
import { HEAD } from './head'

/**
 * Shares the common task row; only size and finished wording are set here.
 */
const task = prefab(WarorderTaskCell, view => <TaskRow view={view} width={1008} height={168} done="已完成" />)

export default prefab(WarorderTaskPanel, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Tabs
      ref={view.tab}
      labels={['每日任务', '每期任务']}
      dotTypes={[[DotType.WarorderTaskDaily], [DotType.WarorderTaskWeek]]}
      width={640}
      top={HEAD + 20}
      centerX={0}
    />
    <List ref={view.list} cell={task} left={24} right={24} top={HEAD + 116} bottom={26} gap={8} pad={[4, 0, 8, 12]} />
  </Area>
))
