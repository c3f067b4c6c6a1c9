/*
 * Lays out a popup for choosing two skills for a badge. The badge on offer is at the top, two
 * slots for the chosen skills come next, and the selectable skills fill the list below. The cell
 * view handles the list entries, while the popup view holds the slots and the confirm button.
 */
import { prefab, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { PropBadgeZxCell } from '#game/play/bag/prop/PropBadgeZxCell'
import { PropBadgeZxView } from '#game/play/bag/prop/PropBadgeZxView'
import { Button, Cell, CloseHint, Column, ItemSpot, List, ListBox, ListRow, Popup, Row, Text } from '#kit'
import { skillRow } from '../../bag/badge'
import { ChosenMark, SLOT } from '../../bag/choose'

const WIDTH = 848

/**
 * Hold detection sits on the whole row, so a long press works on the name as well as the icon. The
 * chosen mark comes after the icon and draws over it.
 */
const skill = prefab(PropBadgeZxCell, view => (
  <ListRow {...SLOT} add={[use(HoldDownClick)]}>
    <ItemSpot node={view.icon} top={4} centerX={0} />
    <ChosenMark node={view.mask} />
    <Text ref={view.labName} look="note" width={168} fit align="center" bottom={8} centerX={0} />
  </ListRow>
))

/**
 * One row prefab serves both slots; each Cell makes its own instance and hands it to its slot
 * handle.
 */
const chosen = skillRow(WIDTH, 112)

/**
 * The list height covers two rows and the 28 gap between them; further skills are reached by
 * scrolling.
 */
export default prefab(PropBadgeZxView, view => (
  <Popup title={view.labTitle} help={view.btnTip} width={WIDTH + 112} gap={16}>
    <Row gap={32}>
      <Text look="note">【可获得徽章】</Text>
      <ItemSpot node={view.ctn} size={128} />
    </Row>
    <Text look="note">【技能自选】</Text>
    <Column gap={4}>
      <Cell of={chosen} ref={view.slots[0]!} />
      <Cell of={chosen} ref={view.slots[1]!} />
    </Column>
    <Text look="note">请选择两个不重复的技能</Text>
    <ListBox pad={[12, 8]}>
      <List ref={view.list} cell={skill} width={WIDTH - 16} height={2 * SLOT.height + 28} gap={28} pad={[0, 12]} />
    </ListBox>
    <Button ref={view.btnSure}>确定</Button>
    <CloseHint />
  </Popup>
))
