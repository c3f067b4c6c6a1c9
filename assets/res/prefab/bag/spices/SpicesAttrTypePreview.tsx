/*
 * Lists the ranges of the random spice attributes in a popup, each row with one text on the left
 * and one on the right.
 */
import { prefab } from '#engine'
import { SpicesAttrTypePreviewCell, SpicesAttrTypePreviewView } from '#game/play/bag/spices/SpicesAttrTypePreviewView'
import { Area, CloseHint, List, ListBox, Popup, skin, Text } from '#kit'

const WIDTH = 688

/**
 * The background is a child node instead of a skin on the row, so it can be hidden without the
 * texts.
 */
const row = prefab(SpicesAttrTypePreviewCell, view => (
  <Area width={WIDTH} height={72}>
    <Area node={view.bg} width={WIDTH} height={72} add={[skin('row')]} />
    <Text ref={view.st} left={28} centerY={2} />
    <Text ref={view.st1} look="good" right={28} centerY={2} />
  </Area>
))

/**
 * Six rows of 72 are visible at once, 432 in all.
 */
export default prefab(SpicesAttrTypePreviewView, view => (
  <Popup title="随机属性范围预览" width={WIDTH + 144}>
    <ListBox>
      <List ref={view.list} cell={row} width={WIDTH} height={6 * 72} />
    </ListBox>
    <CloseHint />
  </Popup>
))
