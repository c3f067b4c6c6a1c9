import type { Fields, LayoutNode } from '#engine'
import type { TaskCell } from '#game/play/task/TaskCell'
import { Area, Button, ItemSpot, ListRow, Progress, Text } from '#kit'

interface TaskRowProps {
  view: Fields<TaskCell>
  width: number
  height: number
  /** What stands there once the reward is claimed. */
  done?: string
}

/** A task with its reward, how far it is, and the way there. */
export const TaskRow = ({ view, width, height, done = '已领取' }: TaskRowProps): LayoutNode => (
  <ListRow width={width} height={height} frame="row">
    <ItemSpot node={view.ctn} size={116} left={28} centerY={2} />
    <Text ref={view.labDesc} width={width - 416} fit left={172} top={36} />
    <Progress ref={view.bar} label={view.labProgress} width={width - 440} left={172} bottom={40} />
    <Area width={184} height={84} right={28} centerY={2}>
      <Button node={view.btnGo} size="small" kind="quiet">
        前往
      </Button>
      <Button node={view.btnGet} size="small">
        领取
      </Button>
      <Text node={view.got} look="note">
        {done}
      </Text>
    </Area>
  </ListRow>
)
