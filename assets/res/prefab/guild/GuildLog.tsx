/*
 * Shows the guild log as a popup with one list, whose rows are built from the cell prefab declared
 * here.
 */
import { prefab } from '#engine'
import { GuildLogCell, GuildLogView } from '#game/play/guild/GuildLogView'
import { Area, List, ListBox, Popup, skin, Text } from '#kit'

/**
 * Shared by the row and the list so their widths stay equal; 816 inside the 848 wide box leaves 16
 * on each side.
 */
const ROW = { width: 816, height: 92 }

const entry = prefab(GuildLogCell, view => (
  <Area {...ROW} add={[skin('row')]}>
    <Text ref={view.labText} left={28} centerY={2} width={600} fit />
    <Text ref={view.labTime} look="note" right={28} centerY={2} />
  </Area>
))

export default prefab(GuildLogView, view => (
  <Popup title="协会日志" close={view.btnClose}>
    <ListBox flow="free" width={848} height={1100}>
      <List ref={view.list} cell={entry} width={ROW.width} gap={4} top={16} bottom={16} centerX={0} />
    </ListBox>
  </Popup>
))
