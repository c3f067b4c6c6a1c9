/*
 * Lists the spice suits in a popup, each row with a heading, a second text below it and the skill
 * on the right.
 */
import { prefab } from '#engine'
import { SpicesSuitCell, SpicesSuitView } from '#game/play/bag/spices/SpicesSuitView'
import { Area, CloseHint, List, ListBox, Popup, skin, Text } from '#kit'

const WIDTH = 848

const suit = prefab(SpicesSuitCell, view => (
  <Area width={WIDTH - 32} height={128} add={[skin('row')]}>
    <Text ref={view.st} look="heading" size={30} left={28} top={20} />
    <Text ref={view.num} size={26} left={28} bottom={24} />
    <Text ref={view.skill} size={26} right={28} centerY={2} />
  </Area>
))

/**
 * A row of 128 and its gap of 8 make 136, so the height of 816 shows six rows.
 */
export default prefab(SpicesSuitView, view => (
  <Popup title="套装激活" width={WIDTH + 112}>
    <ListBox>
      <List ref={view.list} cell={suit} width={WIDTH - 32} height={6 * 136} gap={8} />
    </ListBox>
    <CloseHint />
  </Popup>
))
