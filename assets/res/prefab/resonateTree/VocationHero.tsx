/*
 * Lays out a popup of hero portraits for one title supplied by the view, with a notice for an
 * empty list.
 */
import { prefab } from '#engine'
import { VocationHeroCell, VocationHeroView } from '#game/play/resonateTree/blessing/VocationHeroView'
import { Area, CloseHint, Empty, Frame, ItemSpot, List, ListBox, Popup } from '#kit'

/**
 * Five portraits fit a line: 5 * 152 + 4 * 12 is 808 of the 816 inside the list. The veil is a
 * little smaller than the portrait so that the edge stays visible.
 */
const cell = prefab(VocationHeroCell, view => (
  <Area width={152} height={152}>
    <ItemSpot node={view.ctn} size={152} />
    <Frame frame="veil" node={view.mask} width={144} height={144} opacity={150} />
  </Area>
))

export default prefab(VocationHeroView, view => (
  <Popup title={view.title}>
    <ListBox width={848} height={900} flow="free">
      <List ref={view.list} cell={cell} gap={12} pad={[16, 8]} left={8} right={8} top={8} bottom={8} />
      <Empty node={view.Nothing}>什么都没有</Empty>
    </ListBox>
    <CloseHint />
  </Popup>
))
