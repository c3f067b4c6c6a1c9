/*
 * Lays out a popup that lists the bond tiers of the halos under a line for the total. A tier row
 * shows its level on the left and its attributes on the right.
 */
import { prefab } from '#engine'
import { AttrCell } from '#game/base/util/cell/AttrCell'
import { MasterHaloYokeCell, MasterHaloYokeView } from '#game/play/master/halo/MasterHaloYokeView'
import { CloseHint, FullList, List, ListBox, ListRow, Popup, Text } from '#kit'

/**
 * Width of the box. A tier row is 32 narrower, 704, which equals what the list has left after its
 * insets of 16 at both sides.
 */
const WIDTH = 736

/**
 * A bare text in place of the kit's framed attribute cells, so that several fit side by side in
 * one tier row.
 */
const attrText = prefab(AttrCell, view => <Text ref={view.labTypeValue} size={28} />)

const tierCell = prefab(MasterHaloYokeCell, view => (
  <ListRow width={WIDTH - 32} height={112} frame="row">
    <Text ref={view.labLevel} look="heading" left={32} centerY={4} />
    <FullList ref={view.attrs} cell={attrText} gap={32} right={32} centerY={4} />
  </ListRow>
))

export default prefab(MasterHaloYokeView, view => (
  <Popup title="光环羁绊" width={WIDTH + 112}>
    <Text ref={view.labTotal} look="heading" />
    <ListBox width={WIDTH} height={560} flow="free">
      <List ref={view.list} cell={tierCell} gap={8} pad={[8, 0]} left={16} right={16} top={8} bottom={8} />
    </ListBox>
    <Text look="note">加成对所有光环属性有效</Text>
    <CloseHint />
  </Popup>
))
