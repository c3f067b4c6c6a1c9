/*
 * Lays out a popup that pairs heroes with the price cell of what they yield, narrowed by the
 * shared camp filter above the list.
 */
import { prefab } from '#engine'
import { HeroAtlasCell, HeroAtlasView } from '#game/play/resonateTree/blessing/HeroAtlasView'
import { Area, Cell, CloseHint, Frame, ItemSpot, List, ListBox, Popup, priceCell, skin, Text } from '#kit'
import { HeroCampFilterBar } from '../../hero/filter'

/**
 * Two cells fit side by side: 402 + 8 + 402 is 812, within the 816 left inside the list. The veil
 * is a separate node over the portrait, so the view can dim a hero without touching its price.
 */
const cell = prefab(HeroAtlasCell, view => (
  <Area width={402} height={164} add={[skin('row')]}>
    <Area left={20} centerY={2} width={132} height={132}>
      <ItemSpot node={view.ctn} size={132} />
      <Frame frame="veil" node={view.mask} width={126} height={126} opacity={150} />
    </Area>
    <Cell of={priceCell} ref={view.cost} x={84} y={2} />
  </Area>
))

export default prefab(HeroAtlasView, view => (
  <Popup title="食灵星级图鉴">
    <HeroCampFilterBar ref={view.filter} />
    <ListBox width={848} height={860} flow="free">
      <List ref={view.list} cell={cell} gap={8} pad={[12, 8]} left={8} right={8} top={8} bottom={8} />
    </ListBox>
    <Text look="note">每个传说英雄升星后可获得涓流之息</Text>
    <CloseHint />
  </Popup>
))
