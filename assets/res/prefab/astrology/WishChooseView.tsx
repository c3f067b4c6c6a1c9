/*
 * Lays out an item picker: a camp filter bar above a grid of items, then a confirm button. The
 * popup view owns the filter, the list and the confirmation, while a cell view controls one item
 * and its selection mark.
 */
import { prefab } from '#engine'
import { WishChooseView } from '#game/play/astrology/choose/WishChooseView'
import { WishListCell } from '#game/play/astrology/choose/WishListCell'
import { Area, Button, Frame, ItemSpot, List, ListBox, Popup, Text } from '#kit'
import { HeroCampFilterBar } from '../../hero/filter'

/**
 * Four cells fit across: the list is 832 wide, less 20 padding on either side is 792, and four
 * cells with three gaps of 12 take 780. The mark follows the item so that it draws on top.
 */
const cell = prefab(WishListCell, view => (
  <Area width={186} height={186}>
    <ItemSpot node={view.bornPos} size={172} />
    <Area node={view.mark}>
      <Frame frame="veil" width={160} height={160} opacity={120} />
      <Frame frame="tick" scale={1.5} />
    </Area>
  </Area>
))

export default prefab(WishChooseView, view => (
  <Popup title="选择道具" close={view.close} width={1000} gap={16}>
    <HeroCampFilterBar ref={view.heroCampFilter} />
    <ListBox width={848} height={760} flow="free">
      <List ref={view.list} cell={cell} gap={12} pad={[16, 20]} left={8} right={8} top={8} bottom={8} />
    </ListBox>
    <Text look="note">长按可查看详情</Text>
    <Button node={view.determine}>确定</Button>
  </Popup>
))
