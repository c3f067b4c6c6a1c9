/*
 * Lays out the popup in which the player picks a hero for the offer: a camp filter on top, a grid
 * of heroes in the middle and a confirm button below.
 */
import { prefab, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { STOHeroCheapChooseCell } from '#game/play/store/herocheap/STOHeroCheapChooseCell'
import { STOHeroCheapChooseView } from '#game/play/store/herocheap/STOHeroCheapChooseView'
import { Area, Button, ItemSpot, List, ListBox, Popup } from '#kit'
import { ChosenMark } from '../../bag/choose'
import { HeroCampFilterBar } from '../../hero/filter'

/**
 * Four cells of 176 with gaps of 24 make 776, leaving 32 on each side of the 840 wide list, which
 * is its left padding. Changing the cell width means reworking that padding.
 */
const hero = prefab(STOHeroCheapChooseCell, view => (
  <Area width={176} height={184} add={[use(HoldDownClick)]}>
    <ItemSpot node={view.ctx} size={152} />
    <ChosenMark node={view.mark} top={20} />
  </Area>
))

export default prefab(STOHeroCheapChooseView, view => (
  <Popup title="选择食灵" close={view.btnClose} width={968}>
    <HeroCampFilterBar ref={view.heroCampFilter} />
    <ListBox flow="free" width={856} height={800}>
      <List ref={view.list} cell={hero} width={840} height={776} gap={24} pad={[16, 0, 16, 32]} />
    </ListBox>
    <Button node={view.btnConfirm}>确定</Button>
  </Popup>
))
