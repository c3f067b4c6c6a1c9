/*
 * Lays out a popup with a scrolling list of rich-text records and a placeholder for when there are
 * none. The view gets handles to both and decides what they show.
 */
import { prefab } from '#engine'
import { AstrologyLogCell, AstrologyLogView } from '#game/play/astrology/LogView/AstrologyLogView'
import { Area, Empty, List, ListBox, Popup, Rich, skin } from '#kit'

/**
 * The width follows from the list: 848 less 8 on either side is 832, less 10 padding on either
 * side is 812.
 */
const cell = prefab(AstrologyLogCell, view => (
  <Area width={812} height={76} add={[skin('row')]}>
    <Rich ref={view.st} size={28} left={24} centerY={2} />
  </Area>
))

export default prefab(AstrologyLogView, view => (
  <Popup title="占星记录" close={view.btnClose}>
    <ListBox width={848} height={900} flow="free">
      <List ref={view.myList} cell={cell} gap={8} pad={[12, 10]} left={8} right={8} top={8} bottom={8} />
      <Empty node={view.none}>星星还没开口，先占一次吧</Empty>
    </ListBox>
  </Popup>
))
